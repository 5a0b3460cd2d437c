namespace Wumbles.Playground;

/// <summary>How things move, fade and shake.</summary>
internal static class PlaceKitThings
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
