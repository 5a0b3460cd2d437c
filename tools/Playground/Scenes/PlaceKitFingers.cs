namespace Wumbles.Playground;

/// <summary>Taps, drags and the hand that shows them.</summary>
internal static class PlaceKitFingers
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
    }
}
