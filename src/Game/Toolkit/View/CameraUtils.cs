namespace Utility;

/// <summary>What the main camera sees.</summary>
public static class CameraUtils
{
    public static Camera? MainCamera => Session.Current.MainCamera;

    public static Vector3 MainCameraWorldPosition => MainCamera?.Node.WorldPosition ?? default;

    public static float MainCameraOrthographicSize => MainCamera?.Size ?? 0;

    /// <summary>All cameras of the engine are.</summary>
    public static bool IsMainCameraOrthographic => MainCamera != null;

    /// <summary>Half the width and half the height.</summary>
    public static Vector2 GetMainCameraExtents()
    {
        if (MainCamera is { } camera)
            return new(camera.Size * camera.Aspect, camera.Size);
        Log.Error("Main camera isn't orthographic!");
        return default;
    }

    /// <summary>The corners of all that the window shows.</summary>
    public static (Vector2 LowerLeft, Vector2 UpperRight) GetMainCameraBounds()
    {
        var view = MainCamera?.WideView ?? default;
        return (view.Min, view.Max);
    }

    /// <summary>Where something waits that is about to come into view: its middle's x, or y above and below.</summary>
    /// <param name="width">How large it is in that direction.</param>
    public static float Outside(this Camera camera, Direction side, float width)
    {
        var view = camera.WideView;
        return side switch
        {
            Direction.Left => view.X - width / 2,
            Direction.Right => view.Right + width / 2,
            Direction.Up => view.Top + width / 2,
            Direction.Down => view.Y - width / 2,
            _ => throw new ArgumentOutOfRangeException(nameof(side), side, "The view has no such side."),
        };
    }

    /// <summary>Its place is the camera's middle, not the view's corner: callers reckon with that.</summary>
    public static Rect GetMainCameraRect()
    {
        var size = GetMainCameraExtents() * 2;
        var middle = MainCameraWorldPosition;
        return new(middle.X, middle.Y, size.X, size.Y);
    }
}
