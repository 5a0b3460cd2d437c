/*
 * Moves the object onto one edge of the camera's view, at creation, on each step or when Align is
 * called. Only the axis that belongs to the edge is written, so the object can still be moved
 * freely along it.
 */
namespace Utility;

public enum AlignType
{
    Bottom = 0,
    Top = 1,
    Left = 2,
    Right = 3,
}

/// <summary>Pins its object to an edge of what the camera sees.</summary>
public sealed class AlignWithCameraBounds : Component
{
    public Camera? MainCamera { get; set; }

    public AlignType AlignType { get; set; }

    public bool AlignOnAwake { get; init; } = true;

    public bool AlignOnUpdate { get; init; } = true;

    protected override void OnCreated()
    {
        if (AlignOnAwake)
            Align();
    }

    protected override void OnStep()
    {
        if (AlignOnUpdate)
            Align();
    }

    public void Align()
    {
        // Looked up only while none is set, so a camera given beforehand is kept.
        MainCamera ??= Session.MainCamera;
        if (!MainCamera.Exists())
            return;
        var view = MainCamera.View;
        var place = Node.WorldPosition;
        Node.WorldPosition = AlignType switch
        {
            AlignType.Bottom => place with { Y = view.Y },
            AlignType.Top => place with { Y = view.Top },
            AlignType.Left => place with { X = view.X },
            _ => place with { X = view.Right },
        };
    }
}
