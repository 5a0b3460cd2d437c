namespace Activities.SortingWorld;

/// <summary>How much larger than usual the small and the big ones are.</summary>
public sealed record SortSizesDataset(float Small, float Big)
{
    public static SortSizesDataset Items { get; } = new(0.72f, 1.3f);

    /// <summary>A big toy is wider than the small one's mouth.</summary>
    public static SortSizesDataset Boxes { get; } = new(0.78f, 1.3f);

    public float GetScaleMultiplier(SortSizeName size) => size switch
    {
        SortSizeName.Small => Small,
        SortSizeName.Big => Big,
        _ => 1,
    };
}
