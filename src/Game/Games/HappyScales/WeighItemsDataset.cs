/*
 * Holds one fixed list of things to weigh, built once for each instance: store goods with weights
 * set by hand, numbers and dotted blocks from 1 to 10, and living things that differ by kind and
 * skin. Three small factory methods fill in what each group needs, a picture for goods and marked
 * things, a skin path for living ones.
 */
namespace Activities.HappyScales;

/// <summary>All that can be weighed. The heavier, the bigger.</summary>
public sealed class WeighItemsDataset
{
    private static readonly string[] blobColors = ["Tomato", "Sunny", "Leaf", "Lagoon", "Plum", "Rose"];

    /// <summary>
    /// Their enum names become the skin paths through ToString, so renaming a member changes which
    /// skin is asked for.
    /// </summary>
    private static readonly WumbleSkins[] wumbles =
        [WumbleSkins.OrangeFluff, WumbleSkins.CloverFluff, WumbleSkins.BubbleFluff, WumbleSkins.BeeFluff, WumbleSkins.PinkyHeart, WumbleSkins.FrostFluff];

    public IReadOnlyList<WeighItemData> ItemsData { get; } =
    [
        Good(1, 0.62f, Art.Foods.Strawberry), Good(2, 0.66f, Art.Foods.Lemon), Good(2, 0.72f, Art.Foods.Apple), Good(2, 0.7f, Art.Foods.Orange),
        Good(2, 0.72f, Art.Foods.Banana), Good(3, 0.76f, Art.Foods.Pear), Good(4, 0.86f, Art.Foods.Grapes), Good(4, 0.9f, Art.Foods.Pineapple),
        Good(4, 0.78f, Art.Games.HappyScales.ItemHoney), Good(5, 0.84f, Art.Games.HappyScales.ItemPumpkin),
        Good(6, 0.92f, Art.Games.HappyScales.ItemWatermelon), Good(8, 1, Art.Games.HappyScales.ItemFlour),
        .. Enumerable.Range(1, 10).Select(weight => Marked(WeighItemName.Number, "weight", weight)),
        .. Enumerable.Range(1, 10).Select(weight => Marked(WeighItemName.DottedBlock, "block", weight)),
        .. wumbles.Select(skin => Living(WeighItemName.Wumble, 2.2f, skin.ToString())),
        .. blobColors.Select(color => Living(WeighItemName.WumbleBlob, 2.2f, color)),
        .. blobColors.Select(color => Living(WeighItemName.WumbleBlobEgg, 2.4f, color)),
    ];

    private static WeighItemData Good(int weight, float size, DrawingName picture) => new(weight, size) { ItemType = WeighItemName.StoreItem, ItemSprite = picture };

    /// <summary>
    /// Size rises from 0.85 at weight 1 to 0.94 at 10. The picture's path is built from the weight,
    /// as in "block-7", so a wider range needs drawings named that way.
    /// </summary>
    private static WeighItemData Marked(WeighItemName kind, string drawing, int weight) =>
        new(weight, 0.84f + 0.01f * weight) { ItemType = kind, ItemSprite = new DrawingName($"games/HappyScales/{drawing}-{weight}") };

    /// <summary>
    /// Each one weighs 1, however tall it is.
    /// </summary>
    private static WeighItemData Living(WeighItemName kind, float height, string skin) => new(1, height) { ItemType = kind, SkinPath = skin };
}
