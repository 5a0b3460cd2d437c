namespace Activities.ColorCups;

/// <summary>Fills the glasses: every colour fills one glass, and one glass's worth of room is spread over all.</summary>
public static class CupsDealer
{
    private const double EmptyColorSpawnChance = 0.5;
    private const int MaxShuffleAttempts = 5;

    /// <summary>One to which the hand knows a way.</summary>
    public static Cups Deal(ColorCupsDifficultyData level, Random random)
    {
        Cups cups;
        do
            cups = new(level.ColorsCount, [.. CreateInitialCups(level, ShuffleColors(level.ColorsCount), random), .. CreateEmptyCups(level)]);
        while (Enumerable.Range(0, cups.Glasses.Count).Any(cups.IsFinished) || CupsSolver.Solve(cups) == null); // one that begins with its lid on is nobody's work
        return cups;
    }

    /// <summary>Each colour as often as a glass has layers, and hardly ever twice running.</summary>
    private static Queue<byte> ShuffleColors(int count)
    {
        var pool = Enumerable.Range(0, count * count).Select(i => (byte)(1 + i / count)).ToList();
        for (var i = 0; i < MaxShuffleAttempts; i++)
        {
            pool.ShuffleNoRepeats();
            if (TryValidateRepeatingColors(pool, count))
                return new(pool);
        }
        Log.Warning("Failed to shuffle colors successfully!");
        return new(pool);
    }

    /// <summary>No glass's worth of them is of one colour.</summary>
    private static bool TryValidateRepeatingColors(IEnumerable<byte> pool, int count) => pool.Chunk(count).All(static layers => layers.Distinct().Count() > 1);

    private static List<byte>[] CreateInitialCups(ColorCupsDifficultyData level, Queue<byte> pool, Random random)
    {
        var emptyLeft = level.ColorsCount;
        var glasses = new List<byte>[level.GlassesCount];
        for (var g = 0; g < glasses.Length; g++)
        {
            // Room is at the top, so it is dealt first. The last one takes what is left of it.
            var empty = 0;
            while (emptyLeft > 0 && empty < level.ColorsCount && (g == glasses.Length - 1 || random.NextDouble() < EmptyColorSpawnChance))
                (empty, emptyLeft) = (empty + 1, emptyLeft - 1);
            glasses[g] = [];
            for (var i = empty; i < level.ColorsCount; i++)
                glasses[g].Add(pool.Dequeue());
        }
        return glasses;
    }

    private static IEnumerable<List<byte>> CreateEmptyCups(ColorCupsDifficultyData level) =>
        Enumerable.Range(0, level.AdditionalEmptyGlassesCount).Select(static _ => new List<byte>());
}
