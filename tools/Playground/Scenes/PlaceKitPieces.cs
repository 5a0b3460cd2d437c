namespace Wumbles.Playground;

/// <summary>Small movements that others are made of.</summary>
internal static class PlaceKitPieces
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
