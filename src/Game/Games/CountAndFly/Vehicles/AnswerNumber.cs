/*
 * Puts a number in a circle on the board and passes a tap on to it. The board borrows it from the
 * factory, then calls Init, ChangeColor and LieAt, and later Pulse in turn with the others. A tap
 * goes through Click to ChoiceBoard.Choose, which calls Shrink and hears through onGone when the
 * number is out of sight. ResetObject makes it ready for the next loan.
 */
namespace Activities.CountAndFly;

/// <summary>A number on the board, to be tapped.</summary>
public sealed class AnswerNumber : AnimatableButton, ICountAndFlyPooledVisual
{
    private const float PulseSeconds = 0.3f;
    private const float ClickShrinkDuration = 0.2f;

    /// <summary>
    /// Set by Init, which must come before a tap can arrive.
    /// </summary>
    private ChoiceBoard board = null!;
    private Tween shrinking;
    private Tween lightTween;
    private (CountAndFlyObjectFactory Factory, EquationObjectType Type) owner;

    public required BoxCollider Area { get; init; }

    public required CountAndFlyEquationObject Circle { get; init; }

    /// <summary>Around it while it is its turn to pulse.</summary>
    public required SpriteRenderer Light { get; init; }

    public int CurrentNumber => Circle.CurrentNumber;

    public static AnswerNumber Add(Node parent)
    {
        var node = parent.Add("Choice");
        var area = node.Add(new BoxCollider());
        var light = node.Add("Light").Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Dot, Size = new(2.15f), Alpha = 0, Order = ChoiceBoard.Order + 1 });
        var circle = CountAndFlyEquationObject.Add(node, "Number", default, ChoiceBoard.Order + 2);
        return node.Add(new AnswerNumber
        {
            Area = area,
            Circle = circle,
            Light = light,
            ClickSound = GenericSoundName.None,
            PointerDownSound = GenericSoundName.Pop01,
            ClickCancelThreshPixels = AnimatableButton.SlidingTap,
        });
    }

    public void Init(ChoiceBoard board, int number)
    {
        this.board = board;
        Node.Name = $"Choice {number}";
        Circle.TryChangerNumberValue(number);
    }

    /// <param name="room">Of the board, which is meant for it, too. The helping hand points there and leaves the number free.</param>
    public void LieAt(Vector3 place, Vector2 room)
    {
        // The area fills the number's share of the board, not just its circle, so those of
        // neighbours meet without a gap.
        Area.Size = room;
        Node.Position = place;
    }

    public void ChangeColor(SimpleColorType color)
    {
        Circle.TryChangeBorder(color);
        // Starts dark whatever the last pulse left: ResetObject stops the fade but does not put
        // the alpha back.
        Light.Color = color.Tint().WithAlpha(0);
    }

    /// <summary>Among the others, in its turn.</summary>
    public void Pulse()
    {
        // Under a finger it sits out its turn, so the pulse does not disturb the press.
        if (IsPointerDown)
            return;
        Circle.PlayScaleTween(PulseSeconds);
        // 0.3 s up and 0.3 s down are over before the board's next turn, 0.8 s after this one.
        Motion.Sequence(Light.FadeTo(0.9f, PulseSeconds, Ease.OutSine), Light.FadeTo(0, PulseSeconds, Ease.InSine)).Play(ref lightTween);
    }

    public void Shrink(Action onGone)
    {
        CancelScaleTween();
        Node.ScaleTo(0, ClickShrinkDuration, Ease.InCubic).Play(ref shrinking, onGone);
    }

    public void SetFactory(CountAndFlyObjectFactory factory, EquationObjectType type) => owner = (factory, type);

    public void ReturnToFactory() => owner.Factory.ReturnObject(owner.Type, this);

    public void ResetObject()
    {
        shrinking.Stop();
        lightTween.Stop();
        CancelScaleTween();
        Circle.CancelTweens();
        // A chosen number comes back shrunk to 0.
        Node.Scale = Vector3.One;
    }

    public override void Click()
    {
        base.Click();
        board.Choose(this);
    }
}
