using Activities.Products;
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>What the customer wants: one wish at a time in a bubble, or all of it on cards.</summary>
public sealed class ShoppingList : Component
{
    private const float MoveDurationSeconds = 0.3f;
    private const float CardStep = 220;
    private const float Border = 24;
    private const float Height = 292;
    private const float VisibleHeight = 268;
    private const float FoldedHeight = 24;
    private const float WidestPanel = 928; // beside the cart

    private readonly List<(StoreItemData Item, int Wanted)> entries = [];
    private readonly List<ShoppingListRow> rows = [];
    private ShoppingListBubble? bubble;
    private Tween moveTween;
    private bool isExpanded = true;
    private int itemsNeededForCompletion;
    private int itemsAdded;

    public event Action<float>? OnShoppingListProgressUpdated;

    public event Action? OnShoppingListCompleted;

    /// <param name="onShelves">How many there are of each: nobody is asked for more.</param>
    public static ShoppingList Add(Node scene, ShoppingListDifficultyData level, IReadOnlyDictionary<StoreItemData, int> onShelves)
    {
        var canvas = scene.AddCanvas("ShoppingList", order: 4);
        var list = canvas.Add(new ShoppingList());
        var ofEach = scene.Session.Random.Next(1, level.ItemsNeededMax + 1);
        foreach (var (item, count) in onShelves.Shuffled().Take(level.ShoppingListLength))
            list.entries.Add((item, Math.Min(ofEach, count)));
        list.itemsNeededForCompletion = list.entries.Sum(entry => entry.Wanted);
        if (level.DifficultyRating <= DifficultyRating.Beginner)
        {
            list.bubble = ShoppingListBubble.Add(canvas);
            list.bubble.Show(list.entries[0].Item.Picture);
        }
        else
        {
            list.AddPanel(canvas);
        }
        return list;
    }

    public bool IsWanted(StoreItemType type) => bubble != null
        ? itemsAdded < entries.Count && entries[itemsAdded].Item.Type == type
        : entries.Exists(entry => entry.Item.Type == type && entry.Wanted > 0);

    public void MarkItem(StoreItemType type)
    {
        var index = entries.FindIndex(entry => entry.Item.Type == type);
        var (item, wanted) = entries[index];
        entries[index] = (item, wanted - 1);
        itemsAdded++;
        bubble?.Show(itemsAdded < entries.Count ? entries[itemsAdded].Item.Picture : Wumbles.Art.Ui.Tick);
        if (bubble == null)
            rows[index].UpdateItemsProgressVisuals(wanted - 1);
        OnShoppingListProgressUpdated?.Invoke((float)itemsAdded / itemsNeededForCompletion);
        if (itemsAdded == itemsNeededForCompletion)
            OnShoppingListCompleted?.Invoke();
    }

    public void Fold()
    {
        if (bubble == null && isExpanded)
            Toggle();
    }

    private Node Panel { get; set; } = null!;

    private Node Arrow { get; set; } = null!;

    private void AddPanel(Node canvas)
    {
        var width = CardStep * entries.Count + 2 * Border;
        var scale = MathF.Min(1, WidestPanel / width);
        Panel = canvas.AddUi("Panel", new(width, Height / scale), at: new(-28, VisibleHeight), anchor: new(1, 0), pivot: Vector2.One);
        Panel.Scale = new(scale);
        Panel.Add(new UiImage { Sprite = ListPanel });
        for (var i = 0; i < entries.Count; i++)
        {
            rows.Add(ShoppingListRow.Add(Panel, new(Border + 8 + ShoppingListRow.Size.X / 2 + i * CardStep, -34 - ShoppingListRow.Size.Y / 2), entries[i].Item.Picture, entries[i].Wanted));
            rows[i].Appear(0.5f + i * 0.15f);
        }
        var clip = Panel.AddUi("Clip", new(132, 90), at: new(0, 0), anchor: new(0.5f, 1));
        clip.Add(new UiImage { Sprite = ListClip });
        Arrow = clip;
        clip.Add(new AnimatableButton()).AddTriggerAction(Toggle);
    }

    private void Toggle()
    {
        isExpanded = !isExpanded;
        NodeMotions.Between(Panel, MoveDurationSeconds, Ease.OutQuart, () => Panel.Rect!.Offset.Y, isExpanded ? VisibleHeight : FoldedHeight, y => Panel.Rect!.Offset = Panel.Rect.Offset with { Y = y }).Play(ref moveTween);
    }
}
