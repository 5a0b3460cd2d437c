namespace Zudadezadar.Gameplay.Shared;

/// <summary>Keeps an object as far from the finger as it was when that took it.</summary>
public sealed class DraggingFunctionality(Node objectTransform)
{
    private const int NoTouch = -1;

    private Vector2 offset;

    public bool IsDragging => ActiveTouchId != NoTouch;

    public int ActiveTouchId { get; private set; } = NoTouch;

    /// <summary>Also when it has left.</summary>
    public Vector2 LastTouchPosition { get; private set; }

    /// <summary>After each move, with the length of the finger's way.</summary>
    public event Action<float>? OnDragMoved;

    public void TouchDownDetected(int touchId, Vector2 position)
    {
        if (IsDragging)
            ConsoleLogger.LogWarning($"Dragging is already in progress {objectTransform.Name}", objectTransform);
        (ActiveTouchId, LastTouchPosition) = (touchId, position);
        CalculateOffset(position);
    }

    /// <summary>From the finger to the object, as they are now.</summary>
    public void CalculateOffset(Vector2 position) => offset = objectTransform.WorldPosition.XY() - position;

    public void TouchDragDetected(int touchId, Vector2 position)
    {
        if (touchId != ActiveTouchId)
            return;
        objectTransform.WorldPosition = (position + offset).WithZ(objectTransform.WorldPosition.Z);
        var way = Vector2.Distance(position, LastTouchPosition);
        LastTouchPosition = position;
        OnDragMoved?.Invoke(way);
    }

    public void TouchUpDetected(int touchId)
    {
        if (touchId == ActiveTouchId)
            ActiveTouchId = NoTouch;
    }
}
