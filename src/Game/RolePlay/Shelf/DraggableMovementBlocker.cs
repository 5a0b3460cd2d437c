namespace Zudadezadar.Gameplay.Shared;

/// <summary>Keeps a draggable thing within bounds, also on a line. They count from where it lies at first; left out, there are none.</summary>
public sealed class DraggableMovementBlocker : DraggableMovementBlockerBase
{
    private Vector2 initialPosition;

    public float Left { get; init; } = float.PositiveInfinity;

    public float Right { get; init; } = float.PositiveInfinity;

    public float Down { get; init; } = float.PositiveInfinity;

    public float Up { get; init; } = float.PositiveInfinity;

    protected override void OnStarted() => initialPosition = Node.WorldPosition.XY();

    protected override void DraggableMoved(float movementDelta)
    {
        var place = Node.WorldPosition;
        Node.WorldPosition = new(
            Math.Clamp(place.X, initialPosition.X - Left, initialPosition.X + Right),
            Math.Clamp(place.Y, initialPosition.Y - Down, initialPosition.Y + Up),
            place.Z);
    }
}
