namespace Activities.HappyScales;

/// <summary>A thing to weigh.</summary>
/// <param name="Size">Of its picture, or the height of one that lives.</param>
public sealed record WeighItemData(int Weight, float Size) : BaseItemData<WeighItemName>
{
    public const float UsualFoot = 248;

    /// <summary>The look of one that lives.</summary>
    public string SkinPath { get; init; } = "";

    /// <summary>The row of the drawing on which it stands.</summary>
    public float Foot { get; init; } = UsualFoot;

    /// <summary>It rolls.</summary>
    public bool IsRound { get; init; }

    /// <summary>How much wider one that lives is than it was drawn.</summary>
    public float Roundness => 0.89f + 0.052f * Weight;

    public float Width => Size * (ItemType.IsSpineItem() ? 0.68f * Roundness : 1.95f);
}
