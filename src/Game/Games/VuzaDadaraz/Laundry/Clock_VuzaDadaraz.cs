using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Time flies while a machine runs. Its own point is its foot, by which a paw holds it up.</summary>
public sealed class Clock_VuzaDadaraz : Component
{
    public const int Order = 40;

    private const float Scale = 0.58f;
    private const float FadeSeconds = 0.5f;
    private const float Dark = 0.2f;

    public required Node Pivot { get; init; }

    public required Node ShortHand { get; init; }

    public required Node LongHand { get; init; }

    /// <summary>It grows darker, so that the machine alone is bright.</summary>
    public required SpriteRenderer Wall { get; init; }

    public static Clock_VuzaDadaraz Add(Node room, SpriteRenderer wall)
    {
        var node = room.Add("Clock");
        var pivot = node.Add("Pivot");
        pivot.Add("Face", new(0, 1.9f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.VuzaDadaraz.Clock, Order = Order });
        pivot.Scale = Vector3.Zero;
        return node.Add(new Clock_VuzaDadaraz { Pivot = pivot, Wall = wall, ShortHand = AddHand(ClockHandShort), LongHand = AddHand(ClockHandLong) });

        Node AddHand(DrawingName drawing)
        {
            var hand = pivot.Add("Hand", new(0, 1.7f, 0));
            hand.Add("Picture", new(0, 0.5f, 0)).Add(new SpriteRenderer { Sprite = drawing, Order = Order });
            return hand;
        }
    }

    public IEnumerator<Wait?> Turn(float seconds)
    {
        LongHand.Angle = ShortHand.Angle = 0; // it rings for the dryer, too
        var ticking = SoundData_VuzaDadaraz.Play("ClockTicking", loop: true);
        FadeWallTo(Color.Lerp(Color.White, Palette.NightShade, Dark));
        Pivot.ScaleTo(Scale, FadeSeconds, Ease.OutBack).Play();
        yield return Wait.Seconds(FadeSeconds);
        LongHand.TurnTo(-1080, seconds, Ease.InOutSine).Play();
        ShortHand.TurnTo(-90, seconds, Ease.InOutSine).Play();
        yield return Wait.Seconds(seconds);
        ticking?.StopSound();
    }

    public IEnumerator<Wait?> Ring()
    {
        Pivot.ScaleTo(Scale * 1.3f, 0.1f, Ease.OutSine).Play();
        Pivot.PunchPosition(new(0, 0.2f, 0), 0.6f, 5).Play();
        Pivot.PunchAngles(new(0, 0, 9), 0.6f, 12, fades: false).Play();
        yield return Wait.Seconds(0.65f);
        FadeWallTo(Color.White);
        Pivot.ScaleTo(0, FadeSeconds, Ease.InBack).Play();
        yield return Wait.Seconds(FadeSeconds);
    }

    private void FadeWallTo(Color color) => NodeMotions.Between(Wall, FadeSeconds, Ease.InOutSine, () => Wall.Color, color, value => Wall.Color = value).Play();
}
