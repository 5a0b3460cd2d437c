using Activities.Products;
using static Activities.Products.StoreItemType;
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>A row of shelves in a new order each time, and all that stands on them.</summary>
public sealed class StoreShelvesManager : Component
{
    private const float ShelfStep = 7.14f;
    private const int MostLargeShelves = 2;
    private const float LargeScale = 0.94f;
    private const float SmallerScale = 0.865f; // three stand whole in the picture, with some wall beside them
    private const float FootY = -2.7f; // of a shelf's drawing
    private const float FloorY = -2.33f; // the customer's head is lower than all goods
    private const float FloorBehindCartY = -2.07f; // a cart with many things is higher
    private const float ShelfY = 0.16f;
    private const int ShelfOrder = 1;
    private const int KindsOnShelf = 6; // each stands there twice
    private const int FamiliesOnShelf = 2; // where all looks alike

    private static readonly float[] columns = [-2.28f, -0.76f, 0.76f, 2.28f];
    private static readonly float[] rows = [1.42f, -0.34f, -2.1f];

    private static readonly (DrawingName Picture, StoreItemType From, StoreItemType To)[] kinds =
    [
        (ShelfFruit, AppleGreen, Watermelon),
        (ShelfBakery, BaguetteBrown, MeatPie),
        (ShelfMilk, MilkBanana, MilkStrawberry),
        (ShelfDrinks, SodaBottleOrange, SodaCanPurple),
        (ShelfFish, FishBlue, EggsYellow),
        (ShelfHouse, CleanerGreen, ToothpasteGreen),
    ];

    private readonly List<StoreItem> items = [];

    public IReadOnlyList<StoreItem> Items => items;

    public int ShelvesCount { get; private set; }

    /// <summary>How many there are of each.</summary>
    public IReadOnlyDictionary<StoreItemData, int> InitializedItemTypes => items.CountBy(item => item.Data).ToDictionary();

    /// <summary>From the first shelf's left edge to the last one's right. One begins in their middle.</summary>
    public float Width => ShelvesCount * ShelfStep * ScaleOf(ShelvesCount);

    /// <summary>Where they stand.</summary>
    public float Floor => ShelvesCount > MostLargeShelves ? FloorBehindCartY : FloorY;

    /// <param name="alikeEvery">On every such shelf stands only what looks alike.</param>
    public static StoreShelvesManager Add(Node scene, int count, int alikeEvery)
    {
        var manager = scene.Add("Shelves").Add(new StoreShelvesManager { ShelvesCount = count });
        var alikeCount = alikeEvery == 0 ? 0 : (count + alikeEvery - 1) / alikeEvery;
        var alike = kinds.Shuffled().Where(kind => Families(kind.From, kind.To).Count >= FamiliesOnShelf).Take(alikeCount).ToList();
        var mixed = new Queue<(DrawingName Picture, StoreItemType From, StoreItemType To)>(kinds.Shuffled().Except(alike));
        var scale = ScaleOf(count);
        for (var i = 0; i < count; i++)
        {
            var isAlike = alikeEvery > 0 && i % alikeEvery == 0;
            var (picture, from, to) = isAlike ? alike[i / alikeEvery] : mixed.Dequeue();
            var shelf = manager.Node.Add($"{picture}", new((i - (count - 1) / 2f) * ShelfStep * scale, manager.Floor - FootY * scale, 0));
            shelf.Scale = new(scale);
            shelf.Add("Board", new(0, ShelfY, 0)).Add(new SpriteRenderer { Sprite = picture, Order = ShelfOrder });
            var goods = isAlike ? Alike(from, to) : Mixed(from, to);
            for (var place = 0; place < goods.Count; place++)
                manager.items.Add(StoreItem.Add(shelf, goods[place], new(columns[place % columns.Length], rows[place / columns.Length])));
        }
        return manager;
    }

    private static float ScaleOf(int count) => count > MostLargeShelves ? SmallerScale : LargeScale;

    private static List<StoreItemData> Mixed(StoreItemType from, StoreItemType to)
    {
        var goods = StoreItemsDataset.ItemsData.Where(item => IsOn(item.Type, from, to)).Shuffled().Take(KindsOnShelf).ToArray();
        return goods.Concat(goods).Shuffled();
    }

    /// <summary>Neighbours have the same shape and another picture.</summary>
    private static IReadOnlyList<StoreItemData> Alike(StoreItemType from, StoreItemType to) =>
    [
        .. Families(from, to).Shuffled().Take(FamiliesOnShelf).SelectMany(family =>
        {
            var goods = family.Shuffled().Take(KindsOnShelf / FamiliesOnShelf).ToArray();
            return goods.Concat(goods).Shuffled();
        }),
    ];

    private static List<IGrouping<string, StoreItemData>> Families(StoreItemType from, StoreItemType to) =>
        [.. StoreItemsDataset.ItemsData.Where(item => IsOn(item.Type, from, to)).GroupBy(item => item.Family).Where(family => family.Count() >= KindsOnShelf / FamiliesOnShelf)];

    // Eggs lie with the fish, cheese and yogurt with the milk, juice and jam where there is room.
    private static bool IsOn(StoreItemType type, StoreItemType from, StoreItemType to) => from switch
    {
        FishBlue => type is >= FishBlue and <= Sushi or EggsBrown or EggsYellow,
        MilkBanana => type is >= MilkBanana and <= MilkStrawberry or >= CheeseOrange and <= CheeseWheel or >= PuddingBrown and <= YogurtYellow,
        SodaBottleOrange => type is >= JuiceGreen and <= JuiceYellow || (type >= from && type <= to),
        BaguetteBrown => type is >= JamApple and <= JamRaspberry || (type >= from && type <= to),
        _ => type >= from && type <= to,
    };
}
