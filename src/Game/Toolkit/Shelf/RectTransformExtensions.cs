namespace Utility;

/// <summary>Where a frame of the user interface lies.</summary>
public static class RectTransformExtensions
{
    /// <summary>Its middle, in the units of the object above.</summary>
    public static Vector3 GetCenteredLocalPosition(this UiRect? rect)
    {
        if (rect == null)
            return default;
        var center = rect.Node.ToWorld(rect.Local.Center.WithZ(0));
        return rect.Node.Parent?.ToLocal(center) ?? center;
    }

    /// <summary>Its middle on the virtual screen.</summary>
    public static Vector2 GetRectPositionInPixels(this UiRect? rect)
    {
        if (rect == null)
            return default;
        var center = rect.Node.ToWorld(rect.Local.Center.WithZ(0));
        switch (rect.Node.GetAbove<Canvas>())
        {
            case null:
                Log.Error($"{rect.Node.Path} has no canvas above it");
                return default;
            case { IsOnScreen: true }:
                return center.XY();
            default:
                return rect.Node.Session.MainCamera?.WorldToScreen(center) ?? default;
        }
    }

    /// <summary>The same as <see cref="GetRectPositionInPixels"/>; both names are in use.</summary>
    public static Vector2 GetRectWorldPosition(this UiRect? rect) => rect.GetRectPositionInPixels();
}
