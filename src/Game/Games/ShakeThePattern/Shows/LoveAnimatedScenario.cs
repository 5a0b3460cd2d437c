/*
 * Runs the love show around a large heart that can be tapped. Add builds everything hidden, the
 * preparation brings on butterflies, then flowers and rising hearts, then the large heart with its
 * circle, while Animate keeps the guest happy. Each tap goes through Beat, which sends out a fan
 * of small hearts, and the count of taps decides how the heart on the guest's fur grows and when
 * another butterfly comes. Those late butterflies are kept in a list so that Close can shrink them
 * with the rest.
 */
using static Zudadezadar.Gameplay.Shared.Props;
using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>A large heart beats, small ones rise, and butterflies come to see it.</summary>
public sealed class LoveAnimatedScenario : SlushieScenario
{
    private static readonly (float X, float Y, Color Color)[] visitors = [(351, 322, Color.Hex("#8FD5F8")), (1158, 293, Palette.Tangerine), (431, 633, Palette.Plum), (1129, 613, Palette.Lagoon)];

    private static readonly (float X, float Y, DrawingName Flower)[] meadow =
    [
        (120, 1000, Drawn.FlowerSunny), (350, 940, Drawn.FlowerRose), (440, 990, Drawn.FlowerPlum),
        (1090, 1010, Drawn.FlowerSunny), (1150, 940, Drawn.FlowerRose), (1235, 1005, Drawn.FlowerPlum),
    ];

    /// <summary>
    /// Must stay above 1, because Beat divides by one less to spread the hearts.
    /// </summary>
    private const int FanCount = 5;
    private const float FanSeconds = 0.8f;
    private const float FanDistance = 3;
    private const int MostBeatsOfBadge = 5;

    /// <summary>
    /// Butterflies called in by taps, in addition to the fixed four.
    /// </summary>
    private readonly List<Node> latecomers = [];
    private Tween beating;
    private Node? badge; // on the guest's fur
    /// <summary>
    /// Taps so far. The badge's size is taken from it before it goes up, the butterfly's turn
    /// after.
    /// </summary>
    private int beats;

    public required Node Circle { get; init; }

    public required Node HeartAnimator { get; init; }

    public required IReadOnlyList<Node> Butterflies { get; init; }

    public required IReadOnlyList<Node> Flowers { get; init; }

    public required ParticleSystem ParticleHeartSystems { get; init; }

    public LoveAnimatedScenario() => SetScenarioType(AnimatedScenarioType.LoveScenario);

    public static LoveAnimatedScenario Add(Node parent)
    {
        var node = parent.Add("Love");
        var heart = node.AddThing(Drawn.LoveHeart, At(1240, 425), 0.62f, OnSand);
        // The steady beat sits on the parts, so the punch on the whole heart when tapped doesn't
        // get in its way. The lace follows the same rhythm, slightly shifted.
        heart.Part("heart").Add(new Swing { Beat = 0.06f, Seconds = 0.6f });
        heart.Part("lace").Add(new Swing { Beat = 0.03f, Seconds = 0.6f, Phase = -0.15f });
        LoveAnimatedScenario? show = null;
        return show = node.Add(new LoveAnimatedScenario
        {
            ActivitySoundtrack = SoundClip.Find("music/ShowLove"),
            Circle = Hidden(node.AddThing(Drawn.CircleLove, Middle, 1.02f, BehindSand)),
            HeartAnimator = Hidden(Toy(heart, new(5, 4.6f), answer: () => show!.Beat())),
            Butterflies = [.. visitors.Select(visitor => Hidden(Butterfly.Add(node, At(visitor.X, visitor.Y), visitor.Color).Node))],
            Flowers = [.. meadow.Select(place => Hidden(Toy(node.AddThing(place.Flower, At(place.X, place.Y), 0.38f, InFront), new(3))))],
            ParticleHeartSystems = node.Add("Hearts", At(760, 800)).Add(new ParticleSystem { Effect = Hearts, Order = OnSand + 1, PlaysOnStart = false }),
        });
    }

    /// <summary>
    /// Each heart swells from a fifth to its full size in the first fifth of its life, then shrinks
    /// to 0.8. They rise within 20 degrees of straight up, and loop until Close stops them.
    /// </summary>
    private static ParticleEffect Hearts => new()
    {
        Sprites = [Art.Particles.Heart],
        Colors = [Palette.Rose, Palette.Tomato, Palette.RoseLight],
        Loops = true,
        Rate = 7,
        Life = (2, 3),
        Speed = (1.5f, 2.5f),
        Direction = (70, 110),
        Size = (0.25f, 0.55f),
        Angle = (-20, 20),
        SizeOverLife = new(new(0, 0.2f), new(0.2f, 1), new(1, 0.8f)),
        Shape = EmitterShape.Box,
        EmitterSize = new(9, 1),
    };

    protected override IEnumerator<Wait?> AnimateScenarioPreparation()
    {
        Appear(Butterflies, 0.2f);
        yield return Wait.Seconds(BarGoneSeconds);
        Appear(Flowers, 0.12f);
        ParticleHeartSystems.Play();
        // Takes off the wait already done, so the large heart comes 3 seconds in whatever
        // BarGoneSeconds is, as long as that is no more than 3.
        yield return Wait.Seconds(3 - BarGoneSeconds);
        Appear([Circle, HeartAnimator], 0.4f);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Sparkles02);
    }

    protected override IEnumerator<Wait?> Animate()
    {
        yield return Wait.Seconds(2 * Play(WumbleSpineAnimationName.HappyMix01, loop: true));
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.HappyMix02, loop: true));
    }

    /// <summary>The heart gives way, and small ones fly out. One stays on the guest's fur, and grows.</summary>
    private void Beat()
    {
        // Ends a punch still under way, so that the scale read on the next line is the resting
        // one. Otherwise quick taps would build on a half-squeezed heart and change its size for
        // good.
        beating.Complete();
        beating = HeartAnimator.PunchScale(HeartAnimator.Scale * new Vector3(0.05f, -0.1f, 0), 0.5f, 3).Play();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop02);
        Answer(WumbleSpineAnimationName.HappyMix01);
        var middle = HeartAnimator.WorldPosition;
        for (var i = 0; i < FanCount; i++)
        {
            // Spreads the hearts evenly over the upper half circle: 18, 54, 90, 126 and 162
            // degrees for five.
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.1f + 0.8f * i / (FanCount - 1)));
            var heart = AddHeart(Node, 0.9f, InFront);
            heart.WorldPosition = middle;
            Motion.Sequence(
                heart.MoveWorldTo(middle + FanDistance * new Vector3(cos, sin, 0), FanSeconds, Ease.OutCubic),
                heart.ScaleTo(0, 0.3f, Ease.InBack)).Play(heart.Destroy);
        }
        if (badge == null)
        {
            // Hung on the guest's lap, so it goes along with the guest's movements. It is first
            // set at the large heart in world terms, then glides to its place on the lap in local
            // ones.
            badge = AddHeart(SlushieWumbleAnimator!.WumbleSpineController.Lap, 1, OnSand + 30);
            badge.WorldPosition = middle;
            badge.MoveTo(new(0, 0.35f, 0), FanSeconds, Ease.InOutSine).Play();
        }
        else if (beats < MostBeatsOfBadge)
        {
            // The second tap gives 1.15, the fifth 1.6; from the sixth on the badge stays as it
            // is.
            badge.ScaleTo(1 + 0.15f * beats, 0.4f, Ease.OutBack).Play();
        }
        // Every second tap brings a butterfly, on alternate sides: tap 2 puts it 3 units to the
        // left of the heart, tap 4 to the right.
        if (++beats % 2 == 0)
        {
            latecomers.Add(Butterfly.Add(Node, middle + new Vector3(beats % 4 == 0 ? 3 : -3, 1, 0), Palette.Sunny).Node);
            latecomers[^1].Wake();
        }

        static Node AddHeart(Node parent, float size, int order)
        {
            var heart = parent.Add("Heart");
            heart.Add(new SpriteRenderer { Sprite = Art.Particles.Heart, Size = new(size), Color = Palette.Tomato, Order = order });
            heart.Wake();
            return heart;
        }
    }

    protected override void Close()
    {
        ParticleHeartSystems.Stop();
        // Joins the lists without changing them; the badge isn't among them, as it hangs on the
        // guest and not on this show's node.
        foreach (var thing in Butterflies.Concat(latecomers).Concat(Flowers).Append(HeartAnimator).Append(Circle))
            thing.Shrink();
    }
}
