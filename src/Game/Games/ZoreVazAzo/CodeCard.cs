/*
 * Draws one key of the code with a front, a back, a light and a tick. Show lets it appear once,
 * Turn changes the side that is seen, and Mark tells it whether it is next and whether it is
 * right. The outer node carries the size, while hop and turn act on the Card node inside, so a key
 * can turn over while it breathes.
 */
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A key of the code as the Wumble thinks of it. It can be turned over.</summary>
public sealed class CodeCard : Component
{
    private const float KeySize = 256;
    private const float LightSize = 367;
    private const float NextScale = 1.2f;
    private const float BreathScale = 1.26f;
    private const float ShowSeconds = 0.25f;
    private const float TurnSeconds = 0.1f; // until one sees nothing but its edge
    private const float BreathSeconds = 0.6f;
    private const float HopHeight = 40;

    private Tween turnTween;
    private Tween lightTween;
    private Tween tickTween;
    private bool isNext;
    private bool isRight;

    public required Node Card { get; init; }

    public required Node Front { get; init; }

    public required Node Back { get; init; }

    public required UiImage Light { get; init; }

    public required Node Tick { get; init; }

    public bool IsShown { get; private set; }

    /// <summary>It was typed in its place, and needn't be remembered any more.</summary>
    public bool IsFound { get; set; }

    public static CodeCard Add(Node cloud, CardReaderHintData look, Vector2 at, float scale, Action onTouch)
    {
        // This node keeps the place and the scale in the row, so the one inside can count from 1.
        // In a row of scale 0.44, the next key at 1.2 is seen at 0.528.
        var place = cloud.AddUi($"{look.ButtonType}", new(KeySize), at);
        place.Scale = new(scale);
        var node = place.AddUi("Breath", new(KeySize));
        var light = node.AddUi("Next", new(LightSize)).Add(new UiImage { Sprite = CodeNext, CatchesTouches = false, Alpha = 0 });
        var card = node.AddUi("Card", new(KeySize));
        var front = card.AddUiFill("Front");
        front.Add(new UiImage { Sprite = look.ColorSprite });
        front.AddImage("Shape", look.ShapeSprite, new(0, CardReaderHintData.ShapeY)).CatchesTouches = false;
        var back = card.AddUi("Back", new(232, 245));
        back.Add(new UiImage { Sprite = CodeBack });
        back.Active = false;
        var tick = node.AddUi("Tick", new(112), at: new(88, -80));
        tick.Add(new UiImage { Color = Color.White, Radius = 56, CatchesTouches = false });
        tick.AddUiFill("Mark", margin: 12).Add(new UiImage { Sprite = Wumbles.Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
        tick.Scale = Vector3.Zero;
        node.Scale = Vector3.Zero;
        card.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop01 }).AddTriggerAction(onTouch);
        return node.Add(new CodeCard { Card = card, Front = front, Back = back, Light = light, Tick = tick });
    }

    public void Show(float delay = 0)
    {
        if (IsShown)
            return;
        // Set at the start and not after the growing, because CodeCloud.MarkRight calls Show again
        // with each change of the entry.
        IsShown = true;
        Node.ScaleTo(1, ShowSeconds, Ease.OutBack).Play(delay);
    }

    /// <summary>
    /// The card narrows to nothing, changes sides while only its edge is seen, and widens again,
    /// which takes 0.2 seconds after the delay.
    /// </summary>
    public void Turn(bool isOpen, float delay = 0) => Motion.Sequence(
        Motion.Pause(delay),
        Front.Parent!.ScaleTo(new Vector3(0, 1, 1), TurnSeconds, Ease.InSine),
        Motion.Call(() => (Front.Active, Back.Active) = (isOpen, !isOpen)),
        Front.Parent!.ScaleTo(1, TurnSeconds, Ease.OutSine)).Play(ref turnTween);

    public void Hop()
    {
        var foot = Card.Rect!.Offset.Y;
        // The term 4t(1 - t) is 0 at both ends and 1 in the middle, so the card rises by 40 and
        // comes down to where it stood. At t = 0.25 it is 30 up.
        Motion.Of(0.35f, Ease.Linear, t => Card.Rect.Offset = new(0, foot + 4 * HopHeight * t * (1 - t)), Card).Play();
    }

    /// <summary>Its turn has come, or is over.</summary>
    public void Mark(bool isNextNow, bool isRightNow)
    {
        // The cloud marks all its cards each time, so only a change may start a tween.
        if (isNextNow != isNext)
        {
            isNext = isNextNow;
            Light.FadeTo(isNext ? 1 : 0, 0.2f, Ease.OutQuad).Play();
            Motion.Sequence(
                Node.ScaleTo(isNext ? NextScale : 1, 0.2f, Ease.OutQuad),
                Motion.Call(Breathe)).Play(ref lightTween);
        }
        if (isRightNow == isRight)
            return;
        isRight = isRightNow;
        Tick.ScaleTo(isRight ? 1 : 0, ShowSeconds, isRight ? Ease.OutBack : Ease.InQuad).Play(ref tickTween);
    }

    /// <summary>It is still this one's turn.</summary>
    public void Blink()
    {
        if (isNext)
            Light.FadeTo(0.1f, 0.15f, Ease.InOutSine).Play(0, 4, Cycle.Yoyo);
    }

    private void Breathe()
    {
        // Asked again here because this runs after the 0.2 seconds of scaling, and a card whose
        // turn is over has to stay at size 1. The loop goes into the field that Mark plays
        // through.
        if (isNext)
            lightTween = Node.ScaleTo(BreathScale, BreathSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
