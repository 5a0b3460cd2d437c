namespace Activities.SortingWorld;

/// <summary>How much larger than usual the small and the big ones are.</summary>
public sealed record SortSizesDataset(float Small, float Big)
{
    public float GetScaleMultiplier(SortSizeName size) => size switch
    {
        SortSizeName.Small => Small,
        SortSizeName.Big => Big,
        _ => 1,
    };
}
