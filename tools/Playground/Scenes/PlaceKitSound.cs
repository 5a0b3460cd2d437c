namespace Wumbles.Playground;

/// <summary>Sounds, songs and the narrator.</summary>
internal static class PlaceKitSound
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
