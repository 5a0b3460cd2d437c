using Activities.Products;
using static Activities.Products.StoreItemType;
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>A row of shelves in a new order each time, and all that stands on them.</summary>
public sealed class StoreShelvesManager : Component
{
    public const float ShelfStep = 7.14f;

    private const float FirstShelfX = -6;
    private const float ShelfY = 0.16f;
    private const int ShelfOrder = 1;
    private const int KindsOnShelf = 6; // each stands there twice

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

    public float Width => ShelvesCount * ShelfStep;

    public static StoreShelvesManager Add(Node scene, int count)
    {
        var manager = scene.Add("Shelves").Add(new StoreShelvesManager { ShelvesCount = count });
        var x = FirstShelfX;
        foreach (var (picture, from, to) in kinds.Shuffled().Take(count))
        {
            var shelf = manager.Node.Add($"{picture}", new(x, 0, 0));
            shelf.Add("Board", new(0, ShelfY, 0)).Add(new SpriteRenderer { Sprite = picture, Order = ShelfOrder });
            var goods = StoreItemsDataset.ItemsData.Where(item => IsOn(item.Type, from, to)).Shuffled().Take(KindsOnShelf).ToArray();
            var places = columns.SelectMany(column => rows.Select(row => new Vector2(column, row))).Shuffled();
            for (var i = 0; i < places.Count; i++)
                manager.items.Add(StoreItem.Add(shelf, goods[i % goods.Length], places[i]));
            x += ShelfStep;
        }
        return manager;
    }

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
