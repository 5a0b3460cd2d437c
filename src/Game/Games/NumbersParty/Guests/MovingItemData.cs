/*
 * Derives the start of a way from its target node and an edge. Target and rotation are read from
 * the node at each access, while the start is computed once by InitializePositions.
 */
namespace Activities.NumbersParty;

/// <summary>A way in: from beyond an edge of the screen to a marked place.</summary>
/// <param name="startDirection">The edge.</param>
public sealed class MovingItemData(Node? targetTransform, Direction startDirection)
{
    public Direction StartDirection => startDirection;

    /// <summary>
    /// Zero until InitializePositions has run.
    /// </summary>
    public Vector3 StartPosition { get; private set; }

    public Vector3 TargetPosition => targetTransform?.WorldPosition ?? default;

    public Vector3 StartRotation => targetTransform?.Angles ?? default;

    public void InitializePositions(Vector3 targetOffset, Vector2 startOffset)
    {
        if (targetTransform != null)
            targetTransform.WorldPosition += targetOffset;
        // Comes after the target was moved, so that both line up: a target at (6, 2) with an upper
        // start of 9 begins at (6, 9).
        StartPosition = startDirection switch
        {
            Direction.Left or Direction.Right => TargetPosition with { X = startOffset.X },
            Direction.Up or Direction.Down => TargetPosition with { Y = startOffset.Y },
            _ => TargetPosition,
        };
    }
}
