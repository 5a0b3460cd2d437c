using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>Three boards with room for four things each.</summary>
public sealed class StoreShelf : Component
{
    private const float BoardY = 0.16f;
    private const float FootY = -2.7f; // of its drawing
    private const int Order = 1;

    /// <summary>With the gap to its neighbour.</summary>
    public static readonly Vector2 Size = new(7.14f, 8);

    private static readonly Vector2 priceSize = new(1.5f, 0.6f); // with some room, in a thing's units

    private static readonly float[] columns = [-2.28f, -0.76f, 0.76f, 2.28f];
    private static readonly float[] rows = [1.42f, -0.34f, -2.1f];

    public IReadOnlyList<StoreItem> ShelfItems { get; private set; } = [];

    /// <summary>The room that it takes in the aisle.</summary>
    public Vector2 FullBounds => Size * Node.Scale.XY();

    public static StoreShelf Add(Node aisle, DrawingName picture, float floor, float scale, IReadOnlyList<StoreItemData> goods)
    {
        var node = aisle.Add($"{picture}", new(0, floor - FootY * scale, 0));
        node.Scale = new(scale);
        node.Add("Board", new(0, BoardY, 0)).Add(new SpriteRenderer { Sprite = picture, Order = Order });
        var shelf = node.Add(new StoreShelf());
        shelf.InitializeShelfItems(goods);
        return shelf;
    }

    private void InitializeShelfItems(IReadOnlyList<StoreItemData> goods) =>
        ShelfItems = [.. goods.Select((item, place) => AddItem(Node, item, new(columns[place % columns.Length], rows[place / columns.Length])))];

    /// <summary>Its price belongs to it. Beside that, the board can still be pulled to see more of the aisle.</summary>
    private static StoreItem AddItem(Node shelf, StoreItemData data, Vector2 foot)
    {
        var item = StoreItem.Add(shelf, data, foot);
        item.Node.Add(new BoxCollider { Size = priceSize, Offset = new(0, -data.Foot - priceSize.Y / 2) });
        return item;
    }
}
