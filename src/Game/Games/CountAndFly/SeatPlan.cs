namespace Activities.CountAndFly;

/// <summary>A Wumble's place on something, where its feet are.</summary>
/// <param name="Row">0 is in front.</param>
public readonly record struct Seat(Vector2 Place, float Scale, int Row);

/// <summary>How Wumbles stand on something: side by side, and behind each other if they are many.</summary>
/// <param name="Feet">The middle of the front row, in pixels of the drawing.</param>
/// <param name="Spacing">In virtual pixels, as all that follows.</param>
public sealed record SeatPlan(Vector2 Feet, float Spacing, float RowRise, float WumbleScale, int PerRow)
{
    private const int Crowd = 6;
    private const float CrowdScale = 0.8f;

    /// <param name="count">How many there will be in the end.</param>
    /// <returns>From <see cref="Feet"/>, in world units.</returns>
    public Seat SeatOf(int index, int count)
    {
        var (perRow, scale) = count > Crowd ? (PerRow + 1, CrowdScale) : (PerRow, 1);
        var row = index / perRow;
        var inRow = Math.Min(perRow, count - row * perRow);
        var aside = index % perRow - (inRow - 1) / 2f;
        if (row % 2 == 1 && inRow == perRow)
            aside += 0.35f; // to look out between those in front
        return new(new Vector2(aside * Spacing, row * RowRise) * scale / 100, WumbleScale * scale, row);
    }
}
