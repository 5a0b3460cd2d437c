namespace Activities.LogicLink;

/// <summary>Brings both boxes of a magnet to their slots, and from one slot to the next.</summary>
public sealed class MagnetBoxesController(MagnetBox top, MagnetBox bottom)
{
    private const float BoundsPadding = 6;

    public MagnetBox Top => top;

    public MagnetBox Bottom => bottom;

    /// <summary>Outside the view, for a box that comes from there to its slot.</summary>
    public static Vector2 GetStartPositionForDirection(Direction spawnDirection, Vector2 slotPosition, Rect view) => spawnDirection switch
    {
        Direction.Left => slotPosition with { X = slotPosition.X + view.X - BoundsPadding },
        Direction.Right => slotPosition with { X = slotPosition.X + view.Right + BoundsPadding },
        Direction.Up => slotPosition with { Y = view.Top + BoundsPadding },
        Direction.Down => slotPosition with { Y = view.Y - BoundsPadding },
        _ => slotPosition,
    };

    public void SetStartPositions((Direction Top, Direction Bottom) spawnDirections, (MagnetBoxSlot Top, MagnetBoxSlot Bottom) slots, Rect view)
    {
        top.Node.Position = GetStartPositionForDirection(spawnDirections.Top, slots.Top.WorldPosition, view).WithZ(0);
        bottom.Node.Position = GetStartPositionForDirection(spawnDirections.Bottom, slots.Bottom.WorldPosition, view).WithZ(0);
    }

    public void MoveBoxesToSlots((MagnetBoxSlot Top, MagnetBoxSlot Bottom) slots, Action onComplete)
    {
        var arrived = 0;
        top.MoveBoxToTargetPosition(slots.Top.WorldPosition, Count);
        bottom.MoveBoxToTargetPosition(slots.Bottom.WorldPosition, Count);

        void Count()
        {
            if (++arrived == 2)
                onComplete();
        }
    }

    public void EvictBoxToNewSlot(Direction row, MagnetBoxSlot newSlot, Action onComplete)
    {
        var box = row == Direction.Up ? top : bottom;
        box.MoveBoxToTargetPosition(newSlot.WorldPosition, () =>
        {
            onComplete();
            box.HopPicture();
        });
    }

    /// <summary>The one that stays where it is while a box of the other row, be it of another magnet, is pulled to it.</summary>
    public MagnetBox TryGetAnchoredBox(MagnetBox dragged) => dragged.RowDirection == Direction.Up ? bottom : top;
}
