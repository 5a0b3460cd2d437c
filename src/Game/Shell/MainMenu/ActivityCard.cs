using Wumbles.Engine.Testing;

namespace Wumbles.Shell;

/// <summary>The picture card of one activity.</summary>
public sealed class ActivityCard : AnimatableButton, IOffersTouches
{
    /// <summary>In virtual pixels. Small fingers slide while they tap, and the row has come along by then.</summary>
    public const float MostSliding = 60;

    private const float FastestSliding = 150; // virtual pixels a second; more is a push at the row

    private double pressedAt;

    public UiImage? ActivityImage { get; init; }

    /// <summary>Lies over the card; clear unless something wants to colour it.</summary>
    public required UiImage TintImage { get; init; }

    /// <summary>Given by <see cref="UpdateCardWithData"/>.</summary>
    public BaseActivityData ActivityData { get; private set; } = null!;

    public event Action<ActivityCard>? OnCardClicked;

    /// <summary>The order of a shuffled row is remembered by the object's name.</summary>
    public static string NameOf(BaseActivityData data) => $"ActivityCard_{data.DisplayName}";

    /// <param name="picture">The activity's icon if left out.</param>
    public void UpdateCardWithData(BaseActivityData data, Sprite? picture = null)
    {
        ActivityData = data;
        Node.Name = NameOf(data);
        if (ActivityImage != null)
            ActivityImage.Sprite = picture ?? data.ActivityIcon;
        ButtonText = data.DisplayName;
        if (TextLabel is { } label)
            label.MinSize = null;
    }

    public void SetTintColor(Color color) => TintImage.Color = color;

    /// <summary>Only what can be seen on its own: the name on a card may be faded in.</summary>
    public void ShowText()
    {
        if (TextLabel is { } label)
            label.Color = label.Color.WithAlpha(1);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (IsInteractive)
            touches.Add(RobotTouch.Tap(Node));
    }

    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        pressedAt = Session.Clock.UnscaledNow;
    }

    public override void OnReleased(PointerEvent pointer)
    {
        base.OnReleased(pointer);
        // A drag brings no click.
        if (pointer.IsDragging && Vector2.Distance(pointer.Start, pointer.Position) < (Session.Clock.UnscaledNow - pressedAt) * FastestSliding)
            OnClicked(pointer);
    }

    public override void Click()
    {
        base.Click();
        OnCardClicked?.Invoke(this);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnCardClicked = null;
    }
}
