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

    public static (Vector2 LowerLeft, Vector2 UpperRight) GetMainCameraBounds()
    {
        var extents = GetMainCameraExtents();
        var middle = MainCameraWorldPosition.XY();
        return (middle - extents, middle + extents);
    }

    /// <summary>Its place is the camera's middle, not the view's corner: callers reckon with that.</summary>
    public static Rect GetMainCameraRect()
    {
        var size = GetMainCameraExtents() * 2;
        var middle = MainCameraWorldPosition;
        return new(middle.X, middle.Y, size.X, size.Y);
    }
}
