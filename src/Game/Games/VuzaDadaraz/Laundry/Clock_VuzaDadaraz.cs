/*
 * Shows a clock whose hands race while a machine runs. AnimateActive brings it in or sends it
 * away, SetCountingState starts the hands and the ticking or ends the ticking, and
 * AnimateSizeIncrease makes it ring. None of them waits, so the caller has to time them, with
 * ClockAnimationDuration as the length of the count.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Time flies while a machine runs. Its own point is its foot, by which a paw holds it up.</summary>
public sealed class Clock_VuzaDadaraz : Component
{
    /// <summary>So long it counts.</summary>
    public const float ClockAnimationDuration = 1.75f;

    public const int Order = 40;

    private const float Scale = 0.58f;
    private const float DefaultAnimateSizeIncreaseDuration = 0.1f;
    private const float AnimateSizeIncreaseSizeMultiplier = 1.3f;

    private Tween scaleTween;
    private AudioObject? ticking;

    public required Node Pivot { get; init; }

    public required Node ShortHand { get; init; }

    public required Node LongHand { get; init; }

    public static Clock_VuzaDadaraz Add(Node room)
    {
        var node = room.Add("Clock");
        var pivot = node.Add("Pivot");
        pivot.Add("Face", new(0, 1.9f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.VuzaDadaraz.Clock, Order = Order });
        // Hidden by its size until AnimateActive lets it grow.
        pivot.Scale = Vector3.Zero;
        return node.Add(new Clock_VuzaDadaraz { Pivot = pivot, ShortHand = AddHand(ClockHandShort), LongHand = AddHand(ClockHandLong) });

        Node AddHand(DrawingName drawing)
        {
            // The picture sits above the hand's own point, so turning the hand swings it about its
            // lower part and not about its middle.
            var hand = pivot.Add("Hand", new(0, 1.7f, 0));
            hand.Add("Picture", new(0, 0.5f, 0)).Add(new SpriteRenderer { Sprite = drawing, Order = Order });
            return hand;
        }
    }

    public void AnimateActive(bool isActive, float duration)
    {
        if (isActive)
            LongHand.Angle = ShortHand.Angle = 0; // it comes for the dryer, too
        Pivot.ScaleTo(isActive ? Scale : 0, duration, isActive ? Ease.OutBack : Ease.InBack).Play(ref scaleTween);
    }

    public void SetCountingState(bool isCounting)
    {
        // Stops just the sound, which loops and would go on otherwise. The hands come to rest by
        // themselves after ClockAnimationDuration.
        if (!isCounting)
        {
            ticking?.StopSound();
            return;
        }
        // Three whole turns against a quarter turn of the short hand: three hours on both.
        LongHand.TurnTo(-1080, ClockAnimationDuration, Ease.InOutSine).Play();
        ShortHand.TurnTo(-90, ClockAnimationDuration, Ease.InOutSine).Play();
        ticking = SoundType_VuzaDadaraz.ClockTicking.PlayLoopingClip();
    }

    /// <summary>It rings.</summary>
    public void AnimateSizeIncrease(float duration = DefaultAnimateSizeIncreaseDuration)
    {
        // Grows to 0.58 * 1.3 = 0.754 and stays there until AnimateActive scales it again.
        Pivot.ScaleTo(Scale * AnimateSizeIncreaseSizeMultiplier, duration, Ease.OutSine).Play(ref scaleTween);
        Pivot.PunchPosition(new(0, 0.2f, 0), 0.6f, 5).Play();
        Pivot.PunchAngles(new(0, 0, 9), 0.6f, 12, fades: false).Play();
    }
}
