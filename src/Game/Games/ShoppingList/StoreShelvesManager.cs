using Activities.Products;
using static Activities.Products.StoreItemType;
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>A row of shelves in a new order each time. What happens to any of their goods is told here.</summary>
public sealed class StoreShelvesManager : Component
{
    private const int MostLargeShelves = 2;
    private const float LargeScale = 0.94f;
    private const float SmallerScale = 0.865f; // three stand whole in the picture, with some wall beside them
    private const float FloorY = -2.33f; // the customer's head is lower than all goods
    private const float FloorBehindCartY = -2.07f; // a cart with many things is higher
    private const int KindsOnShelf = 6; // each stands there twice
    private const int FamiliesOnShelf = 2; // where all looks alike

    private static readonly (DrawingName Picture, StoreItemType From, StoreItemType To)[] kinds =
    [
        (ShelfFruit, AppleRed, Watermelon),
        (ShelfBakery, BaguetteBrown, MeatPie),
        (ShelfMilk, MilkBanana, MilkStrawberry),
        (ShelfDrinks, SodaBottleOrange, SodaCanPurple),
        (ShelfFish, FishBlue, EggsYellow),
        (ShelfHouse, CleanerGreen, ToothpasteGreen),
    ];

    private readonly List<StoreShelf> shelves = [];
    private readonly List<StoreItem> items = [];

    /// <summary>Of all shelves.</summary>
    public IReadOnlyList<StoreItem> Items => items;

    public int ShelvesCount => shelves.Count;

    /// <summary>How many there are of each.</summary>
    public IReadOnlyDictionary<StoreItemData, int> InitializedItemTypes { get; private set; } = new Dictionary<StoreItemData, int>();

    /// <summary>From the first shelf's left edge to the last one's right. One begins in their middle.</summary>
    public float Width => shelves.Sum(static shelf => shelf.FullBounds.X);

    /// <summary>Where they stand.</summary>
    public required float Floor { get; init; }

    /// <summary>A finger has come to one of them, or gone.</summary>
    public event Action<bool>? OnShelfItemTouched;

    public event Action<StoreItem>? OnShelfItemClick;

    public event Action<StoreItem>? OnShelfItemDragStart;

    public event Action? OnShelfItemDragEnd;

    /// <param name="alikeEvery">On every such shelf stands only what looks alike.</param>
    public static StoreShelvesManager Add(Node scene, int count, int alikeEvery)
    {
        var manager = scene.Add("Shelves").Add(new StoreShelvesManager { Floor = count > MostLargeShelves ? FloorBehindCartY : FloorY });
        manager.TryInitializeShelves(count, alikeEvery);
        manager.TryPopulateInitializedItemTypes();
        manager.TryPositionShelves();
        return manager;
    }

    private void TryInitializeShelves(int count, int alikeEvery)
    {
        var scale = count > MostLargeShelves ? SmallerScale : LargeScale;
        var alikeCount = alikeEvery == 0 ? 0 : (count + alikeEvery - 1) / alikeEvery;
        var alike = kinds.Shuffled().Where(kind => Families(kind.From, kind.To).Count >= FamiliesOnShelf).Take(alikeCount).ToList();
        var mixed = new Queue<(DrawingName Picture, StoreItemType From, StoreItemType To)>(kinds.Shuffled().Except(alike));
        for (var i = 0; i < count; i++)
        {
            var isAlike = alikeEvery > 0 && i % alikeEvery == 0;
            var (picture, from, to) = isAlike ? alike[i / alikeEvery] : mixed.Dequeue();
            var shelf = StoreShelf.Add(Node, picture, Floor, scale, isAlike ? Alike(from, to) : Mixed(from, to));
            shelves.Add(shelf);
            items.AddRange(shelf.ShelfItems);
        }
        foreach (var item in items)
        {
            item.OnTouched += isTouched => OnShelfItemTouched?.Invoke(isTouched);
            item.OnItemClick += NotifyShelfItemClick;
            item.OnDragStart += _ => NotifyShelfItemDragStart(item);
            item.OnDragEnd += _ => NotifyShelfItemDragEnd();
        }
    }

    private void TryPopulateInitializedItemTypes() => InitializedItemTypes = items.CountBy(static item => item.Data).ToDictionary();

    /// <summary>Side by side.</summary>
    private void TryPositionShelves()
    {
        var left = -Width / 2;
        foreach (var shelf in shelves.Shuffled())
        {
            shelf.Node.X = left + shelf.FullBounds.X / 2;
            left += shelf.FullBounds.X;
        }
    }

    private void NotifyShelfItemClick(StoreItem item) => OnShelfItemClick?.Invoke(item);

    private void NotifyShelfItemDragStart(StoreItem item) => OnShelfItemDragStart?.Invoke(item);

    private void NotifyShelfItemDragEnd() => OnShelfItemDragEnd?.Invoke();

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
        AppleRed => type >= from && type <= to && type != TomatoGreen, // like green apples, some children can't tell it from a red one
        _ => type >= from && type <= to,
    };
}
