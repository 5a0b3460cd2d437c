namespace Wumbles.Playground;

/// <summary>Things to carry, tools and outlines.</summary>
internal static class PlaceKitDragging
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
