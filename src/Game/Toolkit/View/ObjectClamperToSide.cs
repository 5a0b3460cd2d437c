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

    public Camera? TargetCamera { get; set; }

    public ScreenAnchor Anchor { get; set; } = ScreenAnchor.TopRight;

    /// <summary>World units from the anchor.</summary>
    public Vector2 WorldOffset { get; set; }

    /// <summary>Otherwise only after the view has changed.</summary>
    public bool ClampEveryFrame { get; init; }

    public bool ClampOnEnable { get; init; } = true;

    public (Vector2 Min, Vector2 Max) GetCurrentBounds() => TargetCamera is { } camera ? (camera.View.Min, camera.View.Max) : default;

    public void ClampNow()
    {
        if (!TargetCamera.Exists())
            return;
        var view = TargetCamera.View;
        var x = Anchor switch
        {
            ScreenAnchor.Left or ScreenAnchor.TopLeft or ScreenAnchor.BottomLeft => view.X,
            ScreenAnchor.Top or ScreenAnchor.Bottom or ScreenAnchor.Center => view.Center.X,
            _ => view.Right,
        };
        var y = Anchor switch
        {
            ScreenAnchor.Bottom or ScreenAnchor.BottomLeft or ScreenAnchor.BottomRight => view.Y,
            ScreenAnchor.Left or ScreenAnchor.Right or ScreenAnchor.Center => view.Center.Y,
            _ => view.Top,
        };
        Node.WorldPosition = Node.WorldPosition.WithXY(new Vector2(x, y) + WorldOffset);
    }

    protected override void OnEnabled()
    {
        TargetCamera ??= Session.MainCamera;
        lastView = TargetCamera?.View ?? default;
        if (ClampOnEnable)
            ClampNow();
    }

    protected override void OnLateStep()
    {
        if (!TargetCamera.Exists())
            return;
        var view = TargetCamera.View;
        if (!ClampEveryFrame && view == lastView)
            return;
        lastView = view;
        ClampNow();
    }
}
