namespace Activities.HappyScales;

/// <summary>What a thing can stand on: the table, and the plates of the scale before it.</summary>
public sealed record WeighingPlace(IReadOnlyList<ScalePlate> Plates)
{
    private const float FingersWidth = 0.5f;

    /// <summary>The part of the table that is free: not under the Wumble nor behind the crates.</summary>
    public static readonly Rect Table = new(-5.3f, -4.95f, 11.2f, 1.5f);

    /// <summary>The plate above which a thing is let go, also for a finger that misses a little.</summary>
    public ScalePlate? PlateBelow(Vector2 foot, float tolerance = FingersWidth)
    {
        foreach (var plate in Plates)
        {
            var way = foot - plate.Floor;
            if (MathF.Abs(way.X) <= plate.HalfWidth + tolerance && way.Y > -1.5f * tolerance - 0.3f)
                return plate;
        }
        return null;
    }
}
