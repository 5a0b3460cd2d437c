/*
 * Holds a draggable thing within limits on chosen sides, measured from its world position at the
 * start. After each move the place is corrected limit by limit and then written back once. Sides
 * that aren't listed stay free.
 */
using DirectionToBlock = Zudadezadar.Gameplay.Shared.CameraBorder;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>No further to these sides than so far from where it lies at first.</summary>
public sealed class DraggableMovementDirectionsBlocker : DraggableMovementBlockerBase
{
    private Vector2 initialPosition;

    public required IReadOnlyList<(DirectionToBlock Direction, float Distance)> DirectionsToBlock { get; init; }

    protected override void OnStarted() => initialPosition = Node.WorldPosition.XY();

    protected override void DraggableMoved(float movementDelta)
    {
        var place = Node.WorldPosition;
        // If a side is listed twice, the smaller distance wins, as each limit works on the result
        // of the one before.
        for (var i = 0; i < DirectionsToBlock.Count; i++)
        {
            var (direction, distance) = DirectionsToBlock[i];
            // Starting at X 2 with 3 allowed to the left, the least X is -1, so a drag to -4 ends
            // at -1.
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
