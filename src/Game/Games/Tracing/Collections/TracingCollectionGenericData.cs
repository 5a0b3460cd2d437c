namespace Activities.Tracing;

/// <summary>What is traced in one go: a letter, or a number with all its digits.</summary>
/// <param name="CollectionName">Its key in saved progress and reports.</param>
/// <param name="Text">The characters, in the order of writing.</param>
public abstract record TracingCollectionGenericData(string CollectionName, string Text)
{
    /// <summary>The strokes of its characters, read when they are first wanted.</summary>
    public IReadOnlyList<TracingPartPresentationData> TracingParts => field ??= TracingPartPresentationData.Write(Text);

    /// <summary>Its card in the collection.</summary>
    public abstract TracingScrollMenuItemData ScrollMenuItemData { get; }

    public sealed override string ToString() => CollectionName; // its card knows it, too, and both would name each other for ever
}
