namespace Wumbles.Playground;

/// <summary>Roads, runners and their bar.</summary>
internal static class PlaceKitRunning
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
