namespace Activities.HappyScales;

/// <summary>All that can be weighed. The heavier, the bigger.</summary>
public sealed class WeighItemsDataset
{
    private static readonly string[] blobColors = ["Tomato", "Sunny", "Leaf", "Lagoon", "Plum", "Rose"];

    private static readonly WumbleSkins[] wumbles =
        [WumbleSkins.OrangeFluff, WumbleSkins.CloverFluff, WumbleSkins.BubbleFluff, WumbleSkins.BeeFluff, WumbleSkins.PinkyHeart, WumbleSkins.FrostFluff];

    private const int HeaviestLiving = 6;

    public IReadOnlyList<WeighItemData> ItemsData { get; } =
    [
        Good(1, 0.62f, Art.Foods.Strawberry, foot: 244), Good(2, 0.66f, Art.Foods.Lemon, foot: 233, isRound: true),
        Good(2, 0.72f, Art.Foods.Apple, foot: 240, isRound: true), Good(2, 0.7f, Art.Foods.Orange, foot: 242, isRound: true),
        Good(2, 0.72f, Art.Foods.Banana, foot: 223), Good(3, 0.76f, Art.Foods.Pear, foot: 244), Good(4, 0.86f, Art.Foods.Grapes, foot: 238),
        Good(4, 0.9f, Art.Foods.Pineapple, foot: 246), Good(4, 0.78f, Art.Games.HappyScales.ItemHoney), Good(5, 0.84f, Art.Games.HappyScales.ItemPumpkin),
        Good(6, 0.92f, Art.Games.HappyScales.ItemWatermelon, isRound: true), Good(8, 1, Art.Games.HappyScales.ItemFlour),
        .. Enumerable.Range(1, 10).Select(weight => Marked(WeighItemName.Number, "weight", weight)),
        .. Enumerable.Range(1, 10).Select(weight => Marked(WeighItemName.DottedBlock, "block", weight)),
        .. wumbles.SelectMany(skin => Living(WeighItemName.Wumble, 1, skin.ToString())),
        .. blobColors.SelectMany(color => Living(WeighItemName.WumbleBlob, 1.22f, color)), // they fill less of their drawing
        .. blobColors.SelectMany(color => Living(WeighItemName.WumbleBlobEgg, 1, color)),
    ];

    private static WeighItemData Good(int weight, float size, DrawingName picture, float foot = WeighItemData.UsualFoot, bool isRound = false) =>
        new(weight, size) { ItemType = WeighItemName.StoreItem, ItemSprite = picture, Foot = foot, IsRound = isRound };

    private static WeighItemData Marked(WeighItemName kind, string drawing, int weight) =>
        new(weight, 0.84f + 0.01f * weight) { ItemType = kind, ItemSprite = new DrawingName($"games/HappyScales/{drawing}-{weight}") };

    /// <summary>Each can have any weight: the heavier, the taller and the rounder.</summary>
    private static IEnumerable<WeighItemData> Living(WeighItemName kind, float size, string skin) =>
        Enumerable.Range(1, HeaviestLiving).Select(weight => new WeighItemData(weight, (1.33f + 0.17f * weight) * size) { ItemType = kind, SkinPath = skin });
}
