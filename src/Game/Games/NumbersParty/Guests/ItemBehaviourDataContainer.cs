/*
 * Holds the sway curves and the ways in, grouped by screen side, and fits the ways to the camera's
 * view. OffsetTransformPositionsByAspectRatio has to run before an item is given a way, because
 * only then does each way know its start.
 */
namespace Activities.NumbersParty;

/// <summary>How floating items sway and where moving ones come in.</summary>
public sealed class ItemBehaviourDataContainer : Component
{
    private const float PositionOffset = 3;
    private const float AspectReference = 4 / 3f;
    private const float DeltaXCap = 2;

    public IReadOnlyList<Curve> FloatingMovementCurves { get; init; } = [];

    public IReadOnlyList<SidedMovingItemData> SidedMovingItemsData { get; init; } = [];

    /// <summary>Spreads the places over wide screens and finds where each way begins. Once for a scene: each call moves them.</summary>
    public void OffsetTransformPositionsByAspectRatio()
    {
        var extents = CameraUtils.GetMainCameraExtents();
        // With extents of 9 by 6 the result is 9 - 8 = 1; 12 by 6 would give 4 and is capped at 2.
        // A view narrower than 4:3 gives a negative value, which pulls the places inwards.
        var wider = MathF.Min(extents.X - extents.Y * AspectReference, DeltaXCap);
        foreach (var side in SidedMovingItemsData)
        {
            foreach (var item in side.ItemData)
                item.InitializePositions(GetTargetPositionOffset(side.Side, wider), GetStartPositionOffset(item.StartDirection));
        }
    }

    public List<MovingItemData> GetAllMovingItemData() => [.. SidedMovingItemsData.SelectMany(side => side.ItemData)];

    private static Vector3 GetTargetPositionOffset(Direction side, float deltaX) => side switch
    {
        Direction.Right => new(deltaX, 0, 0),
        Direction.Left => new(-deltaX, 0, 0),
        _ => default,
    };

    /// <summary>
    /// Only the axis that crosses the chosen edge is filled, 3 units beyond it; the other
    /// coordinate comes from the target.
    /// </summary>
    private static Vector2 GetStartPositionOffset(Direction direction)
    {
        var (lowerLeft, upperRight) = CameraUtils.GetMainCameraBounds();
        return direction switch
        {
            Direction.Left => new(lowerLeft.X - PositionOffset, 0),
            Direction.Right => new(upperRight.X + PositionOffset, 0),
            Direction.Up => new(0, upperRight.Y + PositionOffset),
            Direction.Down => new(0, lowerLeft.Y - PositionOffset),
            _ => default,
        };
    }
}
