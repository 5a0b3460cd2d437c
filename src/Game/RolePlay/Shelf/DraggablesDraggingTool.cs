namespace Zudadezadar.Gameplay.Shared;

/// <summary>A net or a hand that picks up what it touches and carries it where it belongs.</summary>
public sealed class DraggablesDraggingTool : DraggableObject
{
    private readonly List<DraggableToTargetObject> carried = [];

    public bool AllowMultipleObjectsDragging { get; init; }

    /// <summary>What it can carry. These are for the tool alone if fingers can't reach them.</summary>
    public required IReadOnlyList<DraggableToTargetObject> ObjectsToDragToTarget { get; init; }

    /// <summary>The part that picks up; all of the tool if left out.</summary>
    public Collider? ObjectsDetectionCollider { get; init; }

    public override void TouchDragDetected(int touchId, Vector2 position)
    {
        base.TouchDragDetected(touchId, position);
        if (touchId != CurrentTouchId)
            return;
        if (AllowMultipleObjectsDragging || carried.Count == 0)
            PickUp(touchId, position);
        foreach (var thing in carried)
            thing.TouchDragDetected(touchId, position);
        carried.RemoveAll(static thing => !thing.IsDragging); // it has found its place on the way
    }

    public override void TouchUpDetected(int touchId, Vector2 position)
    {
        base.TouchUpDetected(touchId, position);
        if (IsDragging)
            return;
        foreach (var thing in carried.ToArray())
            thing.TouchUpDetected(touchId, position);
        carried.Clear();
    }

    private void PickUp(int touchId, Vector2 position)
    {
        var area = ObjectsDetectionCollider ?? ObjectCollider!;
        foreach (var thing in ObjectsToDragToTarget)
        {
            if (thing.IsDraggedToTarget || carried.Contains(thing) || !thing.Node.ActiveInTree || thing.ObjectCollider?.Overlaps(area) != true)
                continue;
            thing.TouchDownDetected(touchId, position);
            if (thing.IsDragging)
                carried.Add(thing);
        }
    }
}
