namespace Activities.Products;

/// <summary>A product of the shop, eaten or drunk or neither.</summary>
/// <param name="Foot">How far below its middle it ends, in world units.</param>
public sealed record StoreItemData(StoreItemType Type, DrawingName Picture, bool IsEdible, bool IsDrinkable, float Foot)
{
    /// <summary>Its members look nearly the same: the name without its last word, the colour or taste.</summary>
    public string Family
    {
        get
        {
            var words = $"{Type}".SeparateWords(" ");
            return words.LastIndexOf(' ') is var end and > 0 ? words[..end] : words;
        }
    }
}
