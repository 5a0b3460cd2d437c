namespace Wumbles.Playground;

/// <summary>Things that come out to be hit.</summary>
internal static class PlaceKitHammering
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
