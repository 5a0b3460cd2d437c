namespace Activities.Tracing;

/// <summary>A card of the collection, and what it stands for.</summary>
public sealed record TracingScrollMenuItemData(TracingCollectionGenericData Collection, TracingScrollMenuItemBackgroundColor BackgroundColor)
    : CircularScrollMenuItemDataBase(Collection.CollectionName);
