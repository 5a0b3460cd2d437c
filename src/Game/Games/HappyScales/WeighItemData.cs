namespace Activities.HappyScales;

/// <summary>A thing to weigh.</summary>
/// <param name="Size">Of its picture, or the height of one that lives.</param>
public sealed record WeighItemData(int Weight, float Size) : BaseItemData<WeighItemName>
{
    /// <summary>The look of one that lives.</summary>
    public string SkinPath { get; init; } = "";
}
