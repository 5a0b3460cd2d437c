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
        var free = (row == Direction.Up ? topSlots : bottomSlots).Where(static slot => slot.IsFree).ToList();
        var half = topSlots.Length / 2;
        var apart = partner == null ? free : free.FindAll(slot => slot.ColumnIndex / half != partner.ColumnIndex / half);
        return random.Pick(apart.Count > 0 ? apart : free);
    }

    /// <param name="abandonedSlot">From where the dragged box came.</param>
    /// <param name="anchoredSlotColumnIndex">Where its partner stood, and now the robot.</param>
    public void RegisterConnection(MagnetBoxSlot abandonedSlot, int anchoredSlotColumnIndex)
    {
        abandonedSlot.ClearOccupant();
        EvictBoxToFreeSlot(anchoredSlotColumnIndex, topSlots, Direction.Up);
        EvictBoxToFreeSlot(anchoredSlotColumnIndex, bottomSlots, Direction.Down);
        topSlots[anchoredSlotColumnIndex].LockSlot();
        bottomSlots[anchoredSlotColumnIndex].LockSlot();
    }

    private static void EvictBoxToFreeSlot(int anchoredSlotColumnIndex, MagnetBoxSlot[] slots, Direction slotsDirection)
    {
        var free = FindNearestFreeColumnIndex(anchoredSlotColumnIndex, slots);
        if (free < 0)
            return;
        var chain = GetColumnsMovementChain(free, anchoredSlotColumnIndex, slots);
        for (var i = chain.Count - 1; i > 0; i--) // the one beside the gap goes first, so that each finds its new place empty
        {
            var (source, target) = (slots[chain[i - 1]], slots[chain[i]]);
            if (source.OccupyingMagnet is not { } magnet)
                continue;
            target.SetOccupant(magnet);
            magnet.EvictBoxToNewSlot(slotsDirection, target);
            source.ClearOccupant();
        }
    }

    /// <returns>-1 if there is none.</returns>
    private static int FindNearestFreeColumnIndex(int anchoredSlotColumnIndex, MagnetBoxSlot[] slots) =>
        slots.Where(slot => slot.ColumnIndex != anchoredSlotColumnIndex && slot is { IsFree: true, IsLocked: false })
            .MinBy(slot => Math.Abs(slot.ColumnIndex - anchoredSlotColumnIndex))?.ColumnIndex ?? -1;

    /// <summary>From the column that must be cleared to the gap, over columns in which a robot stands.</summary>
    private static List<int> GetColumnsMovementChain(int freeColumnIndex, int anchoredSlotColumnIndex, MagnetBoxSlot[] slots)
    {
        var chain = new List<int>();
        var step = Math.Sign(freeColumnIndex - anchoredSlotColumnIndex);
        for (var i = anchoredSlotColumnIndex; i != freeColumnIndex; i += step)
        {
            if (!slots[i].IsLocked)
                chain.Add(i);
        }
        chain.Add(freeColumnIndex);
        return chain;
    }
}
