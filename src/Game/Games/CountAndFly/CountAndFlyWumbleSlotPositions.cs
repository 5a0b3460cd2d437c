namespace Activities.CountAndFly;

/// <summary>A Wumble's place on something, where its feet are.</summary>
/// <param name="Row">0 is in front.</param>
public readonly record struct CountAndFlyWumbleSlot(Vector2 Place, int Row);

/// <summary>How Wumbles stand on something: so that each face can be counted, in rows one above the other if they are many.</summary>
/// <param name="Spacing">From head to head, in virtual pixels, as all that follows.</param>
/// <param name="RowShift">Two rows move apart so far to the sides: each face is seen between two others.</param>
public sealed record CountAndFlyWumbleSlotPositions(float Spacing, float WumbleScale, int PerRow = 5, float RowRise = 0, float RowShift = 0)
{
    /// <summary>Those who wait to join: the more, the closer.</summary>
    public static CountAndFlyWumbleSlotPositions Waiting(int count) => count switch
    {
        1 => new(0, 0.36f),
        2 => new(132, 0.33f),
        3 => new(112, 0.28f),
        _ => new(88, 0.235f),
    };

    /// <param name="count">How many there will be in the end.</param>
    /// <returns>From the middle of the front row, in world units.</returns>
    public CountAndFlyWumbleSlot SeatOf(int index, int count)
    {
        var row = index / PerRow;
        var inRow = Math.Min(PerRow, count - row * PerRow);
        var shift = count <= PerRow ? 0 : row == 0 ? -RowShift : RowShift;
        return new(new Vector2((index % PerRow - (inRow - 1) / 2f) * Spacing + shift, row * RowRise) / 100, row);
    }
}
