namespace Activities.VuzaDadaraz;

/// <summary>Where socks lie before they are paired, and in the drawer.</summary>
public static class SockPositionCalculatorUtil_VuzaDadaraz
{
    private const int MaxSocksPerColumn = 2;
    private const float XSpacing = 4;
    private const float YSpacing = 3;

    /// <summary>Column by column, from above.</summary>
    public static IReadOnlyList<Vector3> GetCenteredGridPositions(int sockCount, Vector3 center)
    {
        var columns = (sockCount + MaxSocksPerColumn - 1) / MaxSocksPerColumn;
        return [.. Enumerable.Range(0, sockCount).Select(i => center + new Vector3(
            (i / MaxSocksPerColumn - (columns - 1) / 2f) * XSpacing,
            ((MaxSocksPerColumn - 1) / 2f - i % MaxSocksPerColumn) * YSpacing,
            0))];
    }

    public static IReadOnlyList<Vector3> CalculateSockPositionsInDrawer(int count, Vector3 start, Vector3 end) =>
        [.. Enumerable.Range(0, count).Select(i => Vector3.Lerp(start, end, i / MathF.Max(count - 1, 1)))];
}
