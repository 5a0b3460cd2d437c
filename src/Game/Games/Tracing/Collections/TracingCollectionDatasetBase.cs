namespace Activities.Tracing;

/// <summary>All that one card of the menu lets children write.</summary>
public abstract class TracingCollectionDatasetBase
{
    /// <summary>In the order of the collection.</summary>
    public abstract IReadOnlyList<TracingCollectionGenericData> BaseDataCollections { get; }

    public IReadOnlyList<TracingScrollMenuItemData> GetScrollData() => [.. BaseDataCollections.Select(collection => collection.ScrollMenuItemData)];
}
