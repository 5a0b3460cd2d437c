namespace Activities.ShakeThePattern;

/// <summary>Finds the cup its place below a machine: the one that it covers most, or else the last one.</summary>
public sealed class CupSnap : Component
{
    public required IReadOnlyList<CupSlot> CupSlots { get; init; }

    public CupSlot CurrentSlot { get => field ?? CupSlots[0]; private set; }

    public void Reset() => CurrentSlot = CupSlots[0];

    public CupSlot SlotOf(SlotPositionType type) => CupSlots.First(slot => slot.CupSlotType == type);

    public void CheckSlotOverlaps()
    {
        if (GetSlotWithMostOverlap() is { } slot)
            CurrentSlot = slot;
    }

    public Motion SnapToSlot(float seconds, Ease ease) => Node.MoveWorldTo(CurrentSlot.SnapPoint, seconds, ease);

    private CupSlot? GetSlotWithMostOverlap()
    {
        var cup = Get<BoxCollider>()!.WorldBounds;
        CupSlot? best = null;
        var most = 0f;
        foreach (var slot in CupSlots)
        {
            var area = OverlapArea2D(cup, slot.BoxCollider.WorldBounds);
            if (area > most)
                (best, most) = (slot, area);
        }
        return best;
    }

    private static float OverlapArea2D(Rect a, Rect b) =>
        MathF.Max(0, MathF.Min(a.Right, b.Right) - MathF.Max(a.X, b.X)) * MathF.Max(0, MathF.Min(a.Top, b.Top) - MathF.Max(a.Y, b.Y));
}
