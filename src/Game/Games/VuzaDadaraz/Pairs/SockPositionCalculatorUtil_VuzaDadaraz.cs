namespace Activities.VuzaDadaraz;

/// <summary>Where socks lie before they are paired, and in the drawer.</summary>
public static class SockPositionCalculatorUtil_VuzaDadaraz
{
    private const int MaxSocksPerColumn = 2;
    private const float XSpacing = 4;
    private const float YSpacing = 3;
    private const int MostShuffles = 200;

    /// <summary>Column by column, from above.</summary>
    public static IReadOnlyList<Vector3> GetCenteredGridPositions(int sockCount, Vector3 center)
    {
        var columns = (sockCount + MaxSocksPerColumn - 1) / MaxSocksPerColumn;
        return [.. Enumerable.Range(0, sockCount).Select(i => center + new Vector3(
            (i / MaxSocksPerColumn - (columns - 1) / 2f) * XSpacing,
            ((MaxSocksPerColumn - 1) / 2f - i % MaxSocksPerColumn) * YSpacing,
            0))];
    }

    /// <summary>Two for each pair. Partners never lie side by side, or nobody would have to look.</summary>
    public static IReadOnlyList<Vector3> GetPositionsApart(int pairCount, Vector3 center)
    {
        var places = GetCenteredGridPositions(2 * pairCount, center).Shuffled();
        for (var i = 0; i < MostShuffles && places.Chunk(2).Any(static pair => Vector3.Distance(pair[0], pair[1]) < XSpacing + 0.1f); i++)
            places = places.Shuffled();
        return places;
    }

    public static IReadOnlyList<Vector3> CalculateSockPositionsInDrawer(int count, Vector3 start, Vector3 end) =>
        [.. Enumerable.Range(0, count).Select(i => Vector3.Lerp(start, end, i / MathF.Max(count - 1, 1)))];
}
