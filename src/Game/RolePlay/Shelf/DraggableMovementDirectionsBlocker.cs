using DirectionToBlock = Zudadezadar.Gameplay.Shared.CameraBorder;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Only up and down.</summary>
public sealed class DraggableMovementXBlocker : DraggableMovementBlockerBase
{
    private float initialPositionX;

    protected override void OnStarted() => initialPositionX = Node.WorldPosition.X;

    protected override void DraggableMoved(float movementDelta) => Node.WorldPosition = Node.WorldPosition with { X = initialPositionX };
}

/// <summary>Only to and fro.</summary>
public sealed class DraggableMovementYBlocker : DraggableMovementBlockerBase
{
    private float initialPositionY;

    protected override void OnStarted() => initialPositionY = Node.WorldPosition.Y;

    protected override void DraggableMoved(float movementDelta) => Node.WorldPosition = Node.WorldPosition with { Y = initialPositionY };
}

/// <summary>No further to these sides than so far from where it lies at first.</summary>
public sealed class DraggableMovementDirectionsBlocker : DraggableMovementBlockerBase
{
    private Vector2 initialPosition;

    public required IReadOnlyList<(DirectionToBlock Direction, float Distance)> DirectionsToBlock { get; init; }

    protected override void OnStarted() => initialPosition = Node.WorldPosition.XY();

    protected override void DraggableMoved(float movementDelta)
    {
        var place = Node.WorldPosition;
        for (var i = 0; i < DirectionsToBlock.Count; i++)
        {
            var (direction, distance) = DirectionsToBlock[i];
            place = direction switch
            {
                DirectionToBlock.Left => place with { X = MathF.Max(place.X, initialPosition.X - distance) },
                DirectionToBlock.Right => place with { X = MathF.Min(place.X, initialPosition.X + distance) },
                DirectionToBlock.Bottom => place with { Y = MathF.Max(place.Y, initialPosition.Y - distance) },
                _ => place with { Y = MathF.Min(place.Y, initialPosition.Y + distance) },
            };
        }
        Node.WorldPosition = place;
    }
}
