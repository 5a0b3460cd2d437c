/*
 * Compares the node's world position with InitPosition at each dragging update and raises
 * OnNewSwipeDetected when the direction differs from the one last noted. Coming back within the
 * threshold counts as a change too, so listeners can receive Direction.None.
 */
namespace Utility;

/// <summary>Tells where it is pulled, once for each change of direction.</summary>
public sealed class SwipeDetector : DraggableWorldObject
{
    private Direction currentSwipeDirection;

    /// <summary>World units; less is no swipe.</summary>
    public float SwipeThreshold { get; init; } = 1;

    public event Action<Direction>? OnNewSwipeDetected;

    protected override void UpdateDraggingState()
    {
        base.UpdateDraggingState();
        var direction = DirectionOf((Node.WorldPosition - InitPosition).XY());
        if (direction == currentSwipeDirection)
            return;
        currentSwipeDirection = direction;
        OnNewSwipeDetected?.Invoke(direction);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnNewSwipeDetected = null;
    }

    private Direction DirectionOf(Vector2 way)
    {
        if (way.Length() < SwipeThreshold)
            return Direction.None;
        // The longer axis wins and a tie goes to the vertical: (3, -2) is Right, (2, 2) is Up.
        if (MathF.Abs(way.X) > MathF.Abs(way.Y))
            return way.X > 0 ? Direction.Right : Direction.Left;
        return way.Y switch { > 0 => Direction.Up, < 0 => Direction.Down, _ => Direction.None };
    }
}
