namespace Activities.DozoViZeza;

/// <summary>The guest's thought: a picture for each piece, or for each food with its amount where there are many.</summary>
public sealed class WishBubble : Component
{
    private const int MostSingleItems = 6;
    private const float RowStep = 146;
    private const float AmountSlot = 150;
    private const float AmountStep = 276; // there is room for the number beside each food
    private const float BubbleAppearDuration = 0.4f;
    private const float SlotsAppearDelay = 0.15f;

    public static Sprite[] Pictures => [Art.Ui.Thought3, Art.Ui.Thought6];

    private readonly List<ItemSlot> slots = [];
    private Tween scaleTween;
    private Node? cloud;

    public static WishBubble Add(Node scene)
    {
        var node = scene.AddCanvas("Wish", order: 4).AddUi("Bubble", Vector2.Zero, at: new(600, 215));
        node.AddUi("Dots", new(112 * 0.8f, 132 * 0.8f), at: new(-296, -163)).Add(new UiImage { Sprite = Art.Ui.ThoughtDots, CatchesTouches = false });
        node.Scale = Vector3.Zero;
        return node.Add(new WishBubble());
    }

    public void Show(Wish wish)
    {
        cloud?.Destroy();
        slots.Clear();
        var hasAmounts = wish.Pieces.Count > MostSingleItems;
        var shown = hasAmounts ? wish.Pieces.Distinct().ToList() : [.. wish.Pieces];
        var rows = shown.Count > (hasAmounts ? 2 : 3) ? 2 : 1;
        var columns = (shown.Count + rows - 1) / rows;
        var (picture, size) = rows == 1 ? (Art.Ui.Thought3, new Vector2(630, 296)) : (Art.Ui.Thought6, new Vector2(630, 442));
        var (slotSize, step) = rows == 1 ? (164f, 188f) : (140f, 164f);
        if (hasAmounts)
            (slotSize, step) = (AmountSlot, AmountStep);
        cloud = Node.AddUi("Cloud", size);
        cloud.Add(new UiImage { Sprite = picture, CatchesTouches = false });
        for (var i = 0; i < shown.Count; i++)
        {
            var inRow = i / columns == rows - 1 ? shown.Count - columns * (rows - 1) : columns;
            var at = new Vector2((i % columns - (inRow - 1) / 2f) * step, ((rows - 1) / 2f - i / columns) * RowStep);
            slots.Add(ItemSlot.Add(cloud, shown[i], hasAmounts ? wish.StillNeeded(shown[i]) : 0, slotSize, at));
        }
        for (var i = 0; i < slots.Count; i++)
            slots[i].Node.ScaleTo(1, 0.25f, Ease.OutBack).Play(BubbleAppearDuration + i * SlotsAppearDelay);
        Node.ScaleTo(1, BubbleAppearDuration, Ease.OutBack).Play(ref scaleTween);
    }

    public void ResetAndHide() => Node.ScaleTo(0, BubbleAppearDuration, Ease.InBack).Play(ref scaleTween);

    public void SetItemAsAdded(Food food) => slots.Find(slot => slot.Food == food && !slot.IsDone)?.RemoveIngredientData();
}
