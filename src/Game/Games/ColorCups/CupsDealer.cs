namespace Activities.ColorCups;

/// <summary>Fills the glasses: every colour fills one glass, and one glass's worth of room is spread over all.</summary>
public static class CupsDealer
{
    private const double EmptyChance = 0.5;
    private const int Tries = 300;

    /// <summary>One that can be sorted within the pours that the level names, and not in less.</summary>
    public static Cups Deal(ColorCupsDifficultyData level, Random random)
    {
        for (var i = 0; i < Tries; i++)
        {
            var cups = ShuffleColors(level, random);
            if (level.AdditionalEmptyGlassesCount == 0 && cups.Glasses.Any(static glass => glass.Count == 0))
                continue; // to make room is the task there
            if (cups.FewestPours > level.Pours.End.Value || Enumerable.Range(0, cups.Glasses.Count).Any(cups.IsFinished))
                continue;
            if (CupsSolver.Solve(cups)?.Count is { } pours && IsWithin(level.Pours, pours) && IsWithin(level.Parked, pours - cups.FewestPours))
                return cups;
        }
        throw new InvalidOperationException($"No deal of {level.GlassesCount} glasses takes {level.Pours} pours, {level.Parked} of them to make room.");
    }

    private static bool IsWithin(Range range, int number) => number >= range.Start.Value && number <= range.End.Value;

    private static Cups ShuffleColors(ColorCupsDifficultyData level, Random random)
    {
        var count = level.ColorsCount;
        var pool = Enumerable.Range(0, count * count).Select(i => (byte)(1 + i / count)).ToList();
        pool.Shuffle(random);
        var next = 0;
        var emptyLeft = count;
        var glasses = new List<byte>[level.TotalGlassesCount];
        for (var g = 0; g < glasses.Length; g++)
        {
            glasses[g] = [];
            if (g >= level.GlassesCount)
                continue;
            // Room is at the top, so it is dealt first. The last one takes what is left of it.
            var empty = 0;
            while (emptyLeft > 0 && empty < count && (g == level.GlassesCount - 1 || random.NextDouble() < EmptyChance))
                (empty, emptyLeft) = (empty + 1, emptyLeft - 1);
            for (var i = empty; i < count; i++)
                glasses[g].Add(pool[next++]);
        }
        return new(count, glasses);
    }
}
