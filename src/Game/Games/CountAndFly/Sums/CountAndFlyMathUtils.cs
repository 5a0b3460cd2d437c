namespace Activities.CountAndFly;

public static class CountAndFlyMathUtils
{
    /// <returns>Fewer where there are not so many.</returns>
    public static IReadOnlyList<int> GetDistinctWrongAnswers(int required, int min, int max, int result) =>
        [.. Enumerable.Range(min, max - min + 1).Where(number => number != result).Shuffled().Take(required)];
}
