namespace Activities.LogicLink;

/// <summary>
/// The two rows of boxes. When a pair has become a robot, its column is cleared: boxes that stand there are pushed along
/// their row to where one is missing.
/// </summary>
public sealed class MagnetBoxSlotsManager
{
    private readonly MagnetBoxSlot[] topSlots;
    private readonly MagnetBoxSlot[] bottomSlots;

    /// <param name="columns">Their places, from left to right.</param>
    public MagnetBoxSlotsManager(IReadOnlyList<float> columns, float topY, float bottomY)
    {
        topSlots = [.. columns.Select((x, i) => new MagnetBoxSlot(i, new(x, topY)))];
        bottomSlots = [.. columns.Select((x, i) => new MagnetBoxSlot(i, new(x, bottomY)))];
    }

    /// <param name="partner">
    /// Far from it if possible, of four columns in the other half: opposite each other, partners are found without a thought, and
    /// boxes that make room for a robot would soon stand so.
    /// </param>
    public MagnetBoxSlot GetRandomFreeSlot(Direction row, Random random, MagnetBoxSlot? partner = null)
    {
        var free = Row(row).Where(slot => slot.IsFree).ToList();
        var half = topSlots.Length / 2;
        var apart = partner == null ? free : free.FindAll(slot => slot.ColumnIndex / half != partner.ColumnIndex / half);
        return random.Pick(apart.Count > 0 ? apart : free);
    }

    /// <param name="abandonedSlot">From where the dragged box came.</param>
    /// <param name="anchoredSlotColumnIndex">Where its partner stood, and now the robot.</param>
    public void RegisterConnection(MagnetBoxSlot abandonedSlot, int anchoredSlotColumnIndex)
    {
        abandonedSlot.OccupyingMagnet = null;
        EvictBoxToFreeSlot(anchoredSlotColumnIndex, Direction.Up);
        EvictBoxToFreeSlot(anchoredSlotColumnIndex, Direction.Down);
        topSlots[anchoredSlotColumnIndex].LockSlot();
        bottomSlots[anchoredSlotColumnIndex].LockSlot();
    }

    private MagnetBoxSlot[] Row(Direction row) => row == Direction.Up ? topSlots : bottomSlots;

    private void EvictBoxToFreeSlot(int column, Direction row)
    {
        var slots = Row(row);
        var free = slots.Where(slot => slot.ColumnIndex != column && slot is { IsFree: true, IsLocked: false }).MinBy(slot => Math.Abs(slot.ColumnIndex - column));
        if (free == null)
            return;
        // From the gap back to the column: each box moves one place on, over columns in which a robot stands.
        var target = free;
        var step = Math.Sign(column - free.ColumnIndex);
        for (var i = free.ColumnIndex + step; i != column + step; i += step)
        {
            if (slots[i].IsLocked)
                continue;
            target.OccupyingMagnet = slots[i].OccupyingMagnet;
            target.OccupyingMagnet?.EvictBoxToNewSlot(row, target);
            slots[i].OccupyingMagnet = null;
            target = slots[i];
        }
    }
}
