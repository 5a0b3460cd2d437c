using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>A product on the list, how many are left, and a tick: as a card on the large list or a disc on the small one.</summary>
public sealed class ShoppingListRow : Component
{
    private const float ScaleDurationSeconds = 1;
    private const float ScaleMultiplier = 1.35f;
    private const float PulsateDurationSeconds = 0.15f;
    private const float DefaultDurationSeconds = 0.4f;
    private const float AnimateDelay = 0.42f;
    private const string ItemsLeftPrefix = "x";
    private const float BadgeHeight = 64;
    private const float BadgeMargin = 26;

    public static readonly Vector2 CardSize = new(204, 222);
    public static readonly Vector2 DiscSize = new(88);

    private Tween imageTween;
    private Tween fillTween;

    public required int ItemsNeeded { get; init; }

    /// <summary>Behind it, seen while its product is in the child's hand.</summary>
    public required UiImage Frame { get; init; }

    public required UiImage ItemImage { get; init; }

    /// <summary>Lies over its ground when all are bought.</summary>
    public required UiImage Done { get; init; }

    /// <summary>Discs have no room for a bar.</summary>
    public UiImage? ProgressImage { get; init; }

    public required Label ItemsLeftText { get; init; }

    public required UiImage CheckmarkImage { get; init; }

    public static ShoppingListRow AddCard(Node panel, Vector2 at, Sprite picture, int itemsNeeded)
    {
        var frame = AddFrame(panel, CardSize, 40, at);
        var node = panel.AddUi("Card", CardSize, at, anchor: new(0, 1));
        node.Add(new UiImage { Sprite = ListCard, CatchesTouches = false });
        var done = node.AddUiFill("Done").Add(new UiImage { Sprite = ListCardDone, CatchesTouches = false, Alpha = 0 });
        var image = AddPicture(node, 146, new(-36, 28), picture);
        var bar = node.AddUi("Bar", new(168, 30), at: new(0, -76));
        bar.Add(new UiImage { Sprite = ListBar, CatchesTouches = false });
        var fill = bar.AddUiFill("Fill").Add(new UiImage { Sprite = ListBarFill, CatchesTouches = false, Fill = 0 });
        return Add(frame, node, image, done, fill, itemsNeeded, new(54, -26), 1);
    }

    public static ShoppingListRow AddDisc(Node panel, Vector2 at, Sprite picture, int itemsNeeded)
    {
        var frame = AddFrame(panel, DiscSize, DiscSize.X, at);
        var node = panel.AddUi("Disc", DiscSize, at, anchor: new(0, 1));
        node.Add(new UiImage { Color = Color.Hex("#EBE2FA"), Radius = DiscSize.X / 2, CatchesTouches = false });
        var done = node.AddUiFill("Done").Add(new UiImage { Color = Color.Hex("#D9F2CF"), Radius = DiscSize.X / 2, CatchesTouches = false, Alpha = 0 });
        var row = Add(frame, node, AddPicture(node, 72, default, picture), done, null, itemsNeeded, new(32, -28), 0.54f);
        row.ItemsLeftText.Node.Parent!.Active = itemsNeeded > 1; // it would hide half of the picture
        return row;
    }

    /// <summary>The product pops up on its card, then its bar.</summary>
    public void AnimateRow(float delay)
    {
        ResetAnimatedValues();
        imageTween = ItemImage.Node.ScaleTo(1, ScaleDurationSeconds, Ease.OutBack).Play(delay);
        ProgressImage?.Node.Parent!.ScaleTo(1, ScaleDurationSeconds, Ease.OutBack).Play(delay + AnimateDelay);
    }

    public void UpdateItemsProgressVisuals(int itemsLeft)
    {
        UpdateProgressBar(ItemsNeeded - itemsLeft);
        ItemsLeftText.Text = ItemsLeftPrefix + itemsLeft;
        imageTween.Complete();
        imageTween = ItemImage.Node.ScaleTo(ScaleMultiplier, PulsateDurationSeconds, Ease.OutQuad).Play(0, 2, Cycle.Yoyo);
        if (itemsLeft > 0)
            return;
        ItemsLeftText.Node.Parent!.Active = false;
        Done.FadeTo(1, DefaultDurationSeconds, Ease.OutSine).Play();
        Motion.Together(CheckmarkImage.Node.ScaleTo(1, DefaultDurationSeconds, Ease.InQuart), CheckmarkImage.FadeTo(1, DefaultDurationSeconds, Ease.InQuart)).Play();
    }

    private void ResetAnimatedValues()
    {
        ItemImage.Node.Scale = Vector3.Zero;
        if (ProgressImage != null)
            ProgressImage.Node.Parent!.Scale = Vector3.Zero;
    }

    private void UpdateProgressBar(int itemsCollected)
    {
        if (ProgressImage is { } bar)
            NodeMotions.Between(Node, DefaultDurationSeconds, Ease.OutSine, () => bar.Fill, (float)itemsCollected / ItemsNeeded, fill => bar.Fill = fill).Play(ref fillTween);
    }

    private static UiImage AddFrame(Node panel, Vector2 size, float radius, Vector2 at) =>
        panel.AddUi("Frame", size + new Vector2(14), at, anchor: new(0, 1)).Add(new UiImage { Color = Palette.Sunny, Radius = radius, CatchesTouches = false, Alpha = 0 });

    private static UiImage AddPicture(Node node, float size, Vector2 at, Sprite picture) =>
        node.AddUi("Product", new(size), at).Add(new UiImage { Sprite = picture, KeepsProportions = true, CatchesTouches = false });

    private static ShoppingListRow Add(UiImage frame, Node node, UiImage image, UiImage done, UiImage? fill, int itemsNeeded, Vector2 badgeAt, float badgeScale)
    {
        var badge = node.AddUi("Left", new(BadgeHeight * badgeScale), badgeAt);
        badge.Add(new UiImage { Color = Color.White, Radius = BadgeHeight / 2 * badgeScale, CatchesTouches = false });
        var text = badge.AddUiFill("Number").Add(new Label { Text = ItemsLeftPrefix + itemsNeeded, Size = 58 * badgeScale, Weight = 180, Color = Color.Hex("#5A409F") });
        badge.Rect!.SizeDelta = new(text.PreferredSize.X + BadgeMargin * badgeScale, BadgeHeight * badgeScale);
        var tick = node.AddUi("Tick", new(72 * badgeScale), badgeAt).Add(new UiImage { Sprite = Wumbles.Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false, Alpha = 0 });
        tick.Node.Scale = Vector3.Zero;
        return node.Add(new ShoppingListRow { ItemsNeeded = itemsNeeded, Frame = frame, ItemImage = image, Done = done, ProgressImage = fill, ItemsLeftText = text, CheckmarkImage = tick });
    }
}
