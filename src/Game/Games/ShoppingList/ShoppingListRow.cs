/*
 * Builds one card and plays its changes. Add lays out the card with its bar, badge and hidden
 * tick; AnimateRow lets product and bar appear, and UpdateItemsProgressVisuals follows each find
 * until none is left and the tick takes the badge's place. Both use imageTween, so that a find can
 * finish the appearing before the product pulses. The row keeps no running count: the caller
 * passes what is left, and ItemsNeeded turns it into the bar's share.
 */
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>A product on the list, how many are left, and a tick.</summary>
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

    private static readonly Vector2 badgeAt = new(54, -26);

    private Tween imageTween;
    private Tween fillTween;

    /// <summary>
    /// The bar's share is divided by it, so it must be above zero.
    /// </summary>
    public required int ItemsNeeded { get; init; }

    /// <summary>Behind it, seen while its product is in the child's hand.</summary>
    public required UiImage Frame { get; init; }

    public required UiImage ItemImage { get; init; }

    /// <summary>Lies over its ground when all are bought.</summary>
    public required UiImage Done { get; init; }

    public required UiImage ProgressImage { get; init; }

    public required Label ItemsLeftText { get; init; }

    public required UiImage CheckmarkImage { get; init; }

    public static ShoppingListRow Add(Node panel, Vector2 at, Sprite picture, int itemsNeeded)
    {
        // Added to the panel before the card, so it lies behind it and, being 14 larger, shows as
        // a rim of 7.
        var frame = panel.AddUi("Frame", CardSize + new Vector2(14), at, anchor: new(0, 1)).Add(new UiImage { Color = Palette.Sunny, Radius = 40, CatchesTouches = false, Alpha = 0 });
        var node = panel.AddUi("Card", CardSize, at, anchor: new(0, 1));
        node.Add(new UiImage { Sprite = ListCard, CatchesTouches = false });
        var done = node.AddUiFill("Done").Add(new UiImage { Sprite = ListCardDone, CatchesTouches = false, Alpha = 0 });
        var image = node.AddUi("Product", new(146), new(-36, 28)).Add(new UiImage { Sprite = picture, KeepsProportions = true, CatchesTouches = false });
        var bar = node.AddUi("Bar", new(168, 30), at: new(0, -76));
        bar.Add(new UiImage { Sprite = ListBar, CatchesTouches = false });
        var fill = bar.AddUiFill("Fill").Add(new UiImage { Sprite = ListBarFill, CatchesTouches = false, Fill = 0 });
        var badge = node.AddUi("Left", new(BadgeHeight), badgeAt);
        badge.Add(new UiImage { Color = Color.White, Radius = BadgeHeight / 2, CatchesTouches = false });
        var text = badge.AddUiFill("Number").Add(new Label { Text = ItemsLeftPrefix + itemsNeeded, Size = 58, Weight = 180, Color = Color.Hex("#5A409F") });
        // Fitted to the first number only; later ones keep this width.
        badge.Rect!.SizeDelta = new(text.PreferredSize.X + BadgeMargin, BadgeHeight);
        var tick = node.AddUi("Tick", new(72), badgeAt).Add(new UiImage { Sprite = Wumbles.Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false, Alpha = 0 });
        tick.Node.Scale = Vector3.Zero;
        return node.Add(new ShoppingListRow { ItemsNeeded = itemsNeeded, Frame = frame, ItemImage = image, Done = done, ProgressImage = fill, ItemsLeftText = text, CheckmarkImage = tick });
    }

    /// <summary>The product pops up on its card, then its bar.</summary>
    public void AnimateRow(float delay)
    {
        // Done at once, since the tweens wait for their delay and the parts would be seen until
        // then.
        ResetAnimatedValues();
        imageTween = ItemImage.Node.ScaleTo(1, ScaleDurationSeconds, Ease.OutBack).Play(delay);
        // The fill's parent is the bar, which follows the product by 0.42 seconds.
        ProgressImage.Node.Parent!.ScaleTo(1, ScaleDurationSeconds, Ease.OutBack).Play(delay + AnimateDelay);
    }

    public void UpdateItemsProgressVisuals(int itemsLeft)
    {
        // Turns what is left into what is found: with 2 needed and 1 left it passes 1, and the bar
        // fills to 1 / 2.
        UpdateProgressBar(ItemsNeeded - itemsLeft);
        ItemsLeftText.Text = ItemsLeftPrefix + itemsLeft;
        // The pulse returns to the scale at which it starts, so an appearing or a pulse still
        // running must reach its end first; otherwise the product would keep a wrong size.
        imageTween.Complete();
        imageTween = ItemImage.Node.ScaleTo(ScaleMultiplier, PulsateDurationSeconds, Ease.OutQuad).Play(0, 2, Cycle.Yoyo);
        if (itemsLeft > 0)
            return;
        // The number's parent is the badge. It makes room for the tick, which sits at the same
        // badgeAt.
        ItemsLeftText.Node.Parent!.Active = false;
        Done.FadeTo(1, DefaultDurationSeconds, Ease.OutSine).Play();
        Motion.Together(CheckmarkImage.Node.ScaleTo(1, DefaultDurationSeconds, Ease.InQuart), CheckmarkImage.FadeTo(1, DefaultDurationSeconds, Ease.InQuart)).Play();
    }

    private void ResetAnimatedValues()
    {
        ItemImage.Node.Scale = Vector3.Zero;
        ProgressImage.Node.Parent!.Scale = Vector3.Zero;
    }

    /// <summary>
    /// Starts from what the bar shows now, so a second find during the first one's movement goes on
    /// without a jump.
    /// </summary>
    private void UpdateProgressBar(int itemsCollected) =>
        NodeMotions.Between(Node, DefaultDurationSeconds, Ease.OutSine, () => ProgressImage.Fill, (float)itemsCollected / ItemsNeeded, fill => ProgressImage.Fill = fill).Play(ref fillTween);
}
