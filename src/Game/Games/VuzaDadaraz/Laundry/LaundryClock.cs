/*
 * Darkens the room and shows a clock whose hands race, all within one routine. A caller waits for
 * Turn, which lasts longer than the seconds it is given, as fading in, ringing and fading out are
 * added. It can be run again, since it sets the hands back first and hides the clock at the end.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Time flies: the room goes dark, and the hands turn.</summary>
public sealed class LaundryClock : Component
{
    private const float FadeSeconds = 0.5f;
    private const float Dark = 0.45f;

    public required Node Pivot { get; init; }

    public required Node ShortHand { get; init; }

    public required Node LongHand { get; init; }

    public required UiImage Background { get; init; }

    public static LaundryClock Add(Node room)
    {
        var canvas = room.AddCanvas("Clock", order: 3, showsSurroundings: true);
        // The margin carries the dark far beyond the canvas, and touches pass through it.
        var dark = canvas.AddUiFill("Dark", margin: -2000).Add(new UiImage { Color = Color.Hex("#3F2E80"), CatchesTouches = false });
        dark.Alpha = 0;
        var pivot = canvas.AddUi("Pivot", new(400));
        pivot.Add(new UiImage { Sprite = Wumbles.Art.Games.VuzaDadaraz.Clock, CatchesTouches = false });
        pivot.Scale = Vector3.Zero;
        return canvas.Add(new LaundryClock { Pivot = pivot, Background = dark, ShortHand = AddHand(ClockHandShort), LongHand = AddHand(ClockHandLong) });

        Node AddHand(DrawingName drawing)
        {
            // The hand has no size of its own. It is the point about which its picture, set
            // higher, swings.
            var hand = pivot.AddUi("Hand", Vector2.Zero, at: new(0, -20));
            hand.AddUi("Picture", new(60, 160), at: new(0, 50)).Add(new UiImage { Sprite = drawing, CatchesTouches = false });
            return hand;
        }
    }

    /// <summary>
    /// Takes 0.5 + seconds + 0.6 + 0.5; for 1.75 that is 3.35 seconds.
    /// </summary>
    public IEnumerator<Wait?> Turn(float seconds)
    {
        LongHand.Angle = ShortHand.Angle = 0; // it rings for the dryer, too
        var ticking = LaundrySounds.Play("ClockTicking", loop: true);
        Background.FadeTo(Dark, FadeSeconds, Ease.OutSine).Play();
        Pivot.ScaleTo(1, FadeSeconds, Ease.OutBack).Play();
        yield return Wait.Seconds(FadeSeconds);
        LongHand.TurnTo(-1080, seconds, Ease.InOutSine).Play();
        ShortHand.TurnTo(-90, seconds, Ease.InOutSine).Play();
        yield return Wait.Seconds(seconds);
        // The ticking loops, so it has to be stopped by hand before the clock rings.
        ticking?.StopSound();
        Pivot.ScaleTo(1.3f, 0.1f, Ease.OutSine).Play();
        Pivot.PunchAngles(new(0, 0, 9), 0.6f, 12, fades: false).Play();
        yield return Wait.Seconds(0.6f);
        Background.FadeTo(0, FadeSeconds, Ease.InSine).Play();
        Pivot.ScaleTo(0, FadeSeconds, Ease.InBack).Play();
        yield return Wait.Seconds(FadeSeconds);
    }
}
