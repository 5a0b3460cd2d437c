namespace MVC_PortraitNavigation.Base;

public static class Reach
{
    /// <summary>Nothing lies over its middle, and nothing above it is switched off.</summary>
    public static bool CanBeTouched(this Node node) =>
        node.ActiveInTree && node.Rect is { } frame && node.Session.Pick(frame.OnScreen.Center) is { } found && found.IsBelow(node);
}
