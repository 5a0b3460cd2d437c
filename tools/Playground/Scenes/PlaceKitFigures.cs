namespace Wumbles.Playground;

/// <summary>What figures wear, do and feel.</summary>
internal static class PlaceKitFigures
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
