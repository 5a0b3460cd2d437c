namespace Utility;

public enum ScreenAnchor
{
    Left = 0,
    Right = 1,
    Top = 2,
    Bottom = 3,
    TopLeft = 4,
    TopRight = 5,
    BottomLeft = 6,
    BottomRight = 7,
    Center = 8,
}

/// <summary>Pins its object to an edge, a corner or the middle of what the camera sees.</summary>
public sealed class ObjectClamperToSide : Component
{
    private Rect lastView;

    /// <summary>The corners of what a camera sees, in world units.</summary>
    public readonly record struct Bounds2D(Vector2 Min, Vector2 Max);

    public Camera? TargetCamera { get; set; }

    public ScreenAnchor Anchor { get; set; } = ScreenAnchor.TopRight;

    /// <summary>World units from the anchor.</summary>
    public Vector2 WorldOffset { get; set; }

    /// <summary>Otherwise only after the view has changed.</summary>
    public bool ClampEveryFrame { get; init; }

    public bool ClampOnEnable { get; init; } = true;

    public (Vector2 Min, Vector2 Max) GetCurrentBounds()
    {
        var (min, max) = GetCameraWorldBoundsAtDepth();
        return (min, max);
    }

    /// <summary>The same at every depth: no camera of the engine has a perspective.</summary>
    public Bounds2D GetCameraWorldBoundsAtDepth() => TargetCamera.Exists() ? new(TargetCamera.View.Min, TargetCamera.View.Max) : default;

    public void ClampNow()
    {
        if (!TargetCamera.Exists())
            return;
        var (min, max) = GetCameraWorldBoundsAtDepth();
        var center = (min + max) / 2;
        var x = Anchor switch
        {
            ScreenAnchor.Left or ScreenAnchor.TopLeft or ScreenAnchor.BottomLeft => min.X,
            ScreenAnchor.Top or ScreenAnchor.Bottom or ScreenAnchor.Center => center.X,
            _ => max.X,
        };
        var y = Anchor switch
        {
            ScreenAnchor.Bottom or ScreenAnchor.BottomLeft or ScreenAnchor.BottomRight => min.Y,
            ScreenAnchor.Left or ScreenAnchor.Right or ScreenAnchor.Center => center.Y,
            _ => max.Y,
        };
        Node.WorldPosition = Node.WorldPosition.WithXY(new Vector2(x, y) + WorldOffset);
    }

    protected override void OnEnabled()
    {
        TargetCamera ??= Session.MainCamera;
        CacheScreenAndCamera();
        if (ClampOnEnable)
            ClampNow();
    }

    protected override void OnLateStep()
    {
        if (!ClampEveryFrame && !HasScreenOrCameraChanged())
            return;
        CacheScreenAndCamera();
        ClampNow();
    }

    private bool HasScreenOrCameraChanged() => TargetCamera.Exists() && TargetCamera.View != lastView;

    private void CacheScreenAndCamera() => lastView = TargetCamera.Exists() ? TargetCamera.View : default;
}
