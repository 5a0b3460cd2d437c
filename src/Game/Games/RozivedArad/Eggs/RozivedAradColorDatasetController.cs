/*
 * Picks random colours from the dataset, for eggs from a pool without the excluded ones. The pool
 * is built at the first request and kept, and GetRandomColor passes it by.
 */
namespace Activities.RozivedArad;

/// <summary>Draws the colours in which letters are painted on small eggs.</summary>
public sealed class RozivedAradColorDatasetController
{
    private IReadOnlyList<RozivedAradColorData> cachedPoolWithoutDefaults = [];

    /// <summary>Nobody could read yellow on a cream egg.</summary>
    public IReadOnlyList<RozivedAradColorName> ExcludedColors { get; init; } = [RozivedAradColorName.Yellow];

    public Color GetRandomColorForEggs()
    {
        if (cachedPoolWithoutDefaults.Count == 0)
            BuildDefaultPool();
        return Session.Current.Random.Pick(cachedPoolWithoutDefaults).ColorValue;
    }

    public Color GetRandomColor() => Session.Current.Random.Pick(RozivedAradColorDataset.ColorDataList).ColorValue;

    public void BuildDefaultPool()
    {
        // Should the exclusions leave nothing, the whole dataset becomes the pool, so excluded
        // colours can then turn up on eggs.
        cachedPoolWithoutDefaults = [.. RozivedAradColorDataset.ColorDataList.Where(data => !ExcludedColors.Contains(data.ColorName))];
        if (cachedPoolWithoutDefaults.Count > 0)
            return;
        Log.Warning("RozivedAradColorDatasetController: all colors are excluded in excludedColors, using full set instead.");
        cachedPoolWithoutDefaults = RozivedAradColorDataset.ColorDataList;
    }
}
