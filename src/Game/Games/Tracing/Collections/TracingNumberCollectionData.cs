namespace Activities.Tracing;

/// <param name="Theme">Where it dances.</param>
public sealed record TracingNumberCollectionData(NumberName NumberName, TracingNumberTheme Theme)
    : TracingCollectionGenericData(NumberName.ToString(), $"{(int)NumberName}")
{
    /// <summary>Its own dance.</summary>
    public TracingNumberSpineAnimationName ActiveAnimation => (TracingNumberSpineAnimationName)NumberName;

    public override TracingScrollMenuItemData ScrollMenuItemData => new(this, TracingScrollMenuItemStyleDataset.GetColor((int)NumberName - 1));
}
