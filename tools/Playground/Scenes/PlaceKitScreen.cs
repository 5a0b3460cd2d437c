namespace Wumbles.Playground;

/// <summary>Covers, messages, buttons and what is loaded later.</summary>
internal static class PlaceKitScreen
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
