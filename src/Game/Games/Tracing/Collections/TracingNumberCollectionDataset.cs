namespace Activities.Tracing;

/// <summary>Numbers that follow each other. Each has the next place, so that neighbours differ.</summary>
public sealed class TracingNumberCollectionDataset(int first, int last) : TracingCollectionDatasetBase
{
    private static readonly int themeCount = Enum.GetValues<TracingNumberTheme>().Length;

    public IReadOnlyList<TracingNumberCollectionData> NumberCollections { get; } =
        [.. Enumerable.Range(first, last - first + 1).Select(number => new TracingNumberCollectionData((NumberName)number, (TracingNumberTheme)((number - 1) % themeCount)))];

    public override IReadOnlyList<TracingCollectionGenericData> BaseDataCollections => NumberCollections;
}
