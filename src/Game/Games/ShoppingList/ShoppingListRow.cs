using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>A card of the list: one product, how many are left, and a tick.</summary>
public sealed class ShoppingListRow : Component
{
    private const float PictureSize = 150;
    private const float PulsateScale = 1.35f;
    private const float PulsateDurationSeconds = 0.15f;
    private const float DefaultDurationSeconds = 0.4f;

    public static readonly Vector2 Size = new(204, 222);

    private Tween pulseTween;
    private Tween fillTween;

    public required int ItemsNeeded { get; init; }

    public required UiImage ItemImage { get; init; }

    public required UiImage DoneCard { get; init; }

    public required UiImage ProgressImage { get; init; }

    public required Label ItemsLeftText { get; init; }

    public required Node Checkmark { get; init; }

    public static ShoppingListRow Add(Node panel, Vector2 at, Sprite picture, int itemsNeeded)
    {
        var node = panel.AddUi("Card", Size, at, anchor: new(0, 1));
        node.Add(new UiImage { Sprite = ListCard, CatchesTouches = false });
        var done = node.AddUiFill("Done").Add(new UiImage { Sprite = ListCardDone, CatchesTouches = false, Alpha = 0 });
        var image = node.AddUi("Product", new(PictureSize), at: new(-24, 24)).Add(new UiImage { Sprite = picture, KeepsProportions = true, CatchesTouches = false });
        var bar = node.AddUi("Bar", new(168, 30), at: new(0, -76));
        bar.Add(new UiImage { Sprite = ListBar, CatchesTouches = false });
        var fill = bar.AddUiFill("Fill").Add(new UiImage { Sprite = ListBarFill, CatchesTouches = false, Fill = 0 });
        var text = node.AddUi("Left", new(80, 50), at: new(62, -20)).Add(new Label { Text = $"x{itemsNeeded}", Size = 46, Weight = 180, Color = Color.Hex("#5A409F") });
        var tick = node.AddUi("Tick", new(64), at: new(62, -26));
        tick.Add(new UiImage { Sprite = Wumbles.Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
        tick.Scale = Vector3.Zero;
        node.Scale = Vector3.Zero;
        return node.Add(new ShoppingListRow { ItemsNeeded = itemsNeeded, ItemImage = image, DoneCard = done, ProgressImage = fill, ItemsLeftText = text, Checkmark = tick });
    }

    public void Appear(float delay) => Node.ScaleTo(1, DefaultDurationSeconds, Ease.OutBack).Play(delay);

    public void UpdateItemsProgressVisuals(int itemsLeft)
    {
        ItemsLeftText.Text = itemsLeft == 0 ? "" : $"x{itemsLeft}";
        NodeMotions.Between(Node, DefaultDurationSeconds, Ease.OutSine, () => ProgressImage.Fill, 1 - (float)itemsLeft / ItemsNeeded, fill => ProgressImage.Fill = fill).Play(ref fillTween);
        pulseTween.Complete();
        pulseTween = ItemImage.Node.ScaleTo(PulsateScale, PulsateDurationSeconds, Ease.OutQuad).Play(0, 2, Cycle.Yoyo);
        if (itemsLeft > 0)
            return;
        DoneCard.FadeTo(1, DefaultDurationSeconds, Ease.OutSine).Play();
        Checkmark.ScaleTo(1, DefaultDurationSeconds, Ease.OutBack).Play();
    }
}
