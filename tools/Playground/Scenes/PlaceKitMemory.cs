namespace Wumbles.Playground;

/// <summary>What stages hand on, and copies.</summary>
internal static class PlaceKitMemory
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
