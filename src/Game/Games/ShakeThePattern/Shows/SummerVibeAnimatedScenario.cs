/*
 * Builds and plays the summer show: a sun with glasses, a circle behind the sand, two palm corners
 * and two butterflies. Add makes the nodes, hides them until their turn and returns the show. The
 * base class runs AnimateScenarioPreparation while the guest drinks, Animate once the cup is
 * thrown, and Close at the end. The guest's heart glasses exist twice, as a loose picture that
 * flies and as a part of its figure, and the two are swapped at landing and at take-off.
 */
using static Zudadezadar.Gameplay.Shared.Props;
using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>The sun laughs, and the Wumble puts on its best glasses.</summary>
public sealed class SummerVibeAnimatedScenario : SlushieScenario
{
    private const float GlassesHeight = 3.2f; // above the Wumble's feet
    private const float GlassesScale = 0.82f;
    private const float LiftedHeight = 0.84f;

    private Tween lifting;

    public required Node Circle { get; init; }

    public required Node SunTransform { get; init; }

    public required Node SunGlasses { get; init; }

    public required IReadOnlyList<Node> PalmLeaves { get; init; }

    public required IReadOnlyList<Node> Butterflies { get; init; }

    public required Node GlassesCopyTransform { get; init; }

    public SummerVibeAnimatedScenario() => SetScenarioType(AnimatedScenarioType.SummerScenario);

    public static SummerVibeAnimatedScenario Add(Node parent)
    {
        var node = parent.Add("Summer");
        var sun = node.AddThing(Drawn.Sun, At(1225, 415), 1, OnSand);
        sun.Part("rays").Add(new ZRotateAnimator { StartRotateOnStart = true, RotateLoop = true, RotateDurationSeconds = 14 });
        var face = sun.Part("face");
        face.Add(new Swing { Angle = 9, Seconds = 2.4f });
        sun.Part("glasses").SetParent(face);
        var glasses = node.Add("Glasses");
        glasses.Add(new SpriteRenderer { Sprite = Art.Costumes.HeartGlasses, Order = InFront });
        // Declared before the object exists so that the sun's answer can capture it. The lambda
        // reads it only at a touch, and by then the assignment below has been made.
        SummerVibeAnimatedScenario? show = null;
        return show = node.Add(new SummerVibeAnimatedScenario
        {
            ActivitySoundtrack = SoundClip.Find("music/ShowSummer"),
            Circle = Hidden(node.AddThing(Drawn.CircleSummer, Middle, 1.02f, BehindSand)),
            SunTransform = Hidden(Toy(sun, new(3.6f), answer: () => show!.Wink())),
            SunGlasses = face.Part("glasses"),
            PalmLeaves = [Corner(isRight: false), Corner(isRight: true)],
            Butterflies =
            [
                Hidden(Butterfly.Add(node, At(424, 327), Palette.Rose).Node),
                Hidden(Butterfly.Add(node, At(341, 553), Palette.Tangerine).Node),
            ],
            GlassesCopyTransform = Hidden(glasses),
        });

        Node Corner(bool isRight) => Hidden(Toy(FlowerCorner.Add(node, isRight, scale: 1, InFront), new(4, 4), new(1.4f, 1.6f)));
    }

    protected override IEnumerator<Wait?> AnimateScenarioPreparation()
    {
        Appear(Butterflies, 0.3f);
        yield return Wait.Seconds(2.5f);
        Appear(PalmLeaves, 0.2f);
        // The sun pops 0.3 seconds after the circle, so at about 2.8 seconds. The guest has thrown
        // its cup at about 3.15, and then Animate needs the sun as the place from which the
        // glasses fly.
        Appear([Circle, SunTransform], 0.3f);
    }

    protected override IEnumerator<Wait?> Animate()
    {
        // They fly in from the sun and are worn from then on.
        var wumble = SlushieWumbleAnimator!;
        var glasses = GlassesCopyTransform;
        glasses.Active = true;
        glasses.WorldPosition = SunTransform.WorldPosition;
        glasses.Scale = new(0.2f);
        Motion.Together(
            glasses.HopTo(() => wumble.WorldPosition + new Vector3(0, GlassesHeight, 0), 1, 0.5f, Ease.InOutSine),
            glasses.ScaleTo(GlassesScale, 0.5f, Ease.OutBack)).Play();
        yield return Wait.Seconds(0.5f);
        // The loose pair goes and the figure's own appears in the same step, so that the guest is
        // not seen with two pairs or none.
        glasses.Active = false;
        wumble.WumbleSpineController.SetGlassesActivity(true);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Sparkles01);
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, glasses.WorldPosition);
        SunTransform.PunchScale(new(0.12f, 0.12f, 0), 1, 4).Play();
        // Play returns the length of one round, so this one runs twice before the dance. With
        // loop: true it also becomes the pastime to which a tickled guest returns.
        yield return Wait.Seconds(2 * Play(WumbleSpineAnimationName.HappyMix02, loop: true));
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.Dance01, loop: true));
    }

    /// <summary>They were only lent.</summary>
    private void TakeOffGlasses()
    {
        var wumble = SlushieWumbleAnimator!;
        wumble.WumbleSpineController.SetGlassesActivity(false);
        // The loose pair comes back where it landed, still at GlassesScale from its flight, and
        // shrinks from there.
        GlassesCopyTransform.Active = true;
        GlassesCopyTransform.WorldPosition = wumble.WorldPosition + new Vector3(0, GlassesHeight, 0);
        GlassesCopyTransform.Shrink();
    }

    /// <summary>The sun lifts its glasses for a moment. Who would have thought that of it?</summary>
    private void Wink()
    {
        // Ends a wink still under way, so that Y is back at rest before it is read. Otherwise a
        // touch in mid-wink would take the lifted height for the worn one, and the glasses would
        // climb by up to 0.84.
        lifting.Complete();
        var worn = SunGlasses.Y;
        lifting = Motion.Sequence(
            SunGlasses.MoveYTo(worn + LiftedHeight, 0.3f, Ease.OutBack),
            Motion.Pause(1.2f),
            SunGlasses.MoveYTo(worn, 0.4f, Ease.OutBounce)).Play();
        SunTransform.PunchScale(new(0.1f, 0.1f, 0), 0.6f, 3).Play();
        AudioController.TryPlaySound(SoundClip.Find("voice/Wumble/Oh"));
        Answer(WumbleSpineAnimationName.Surprised);
    }

    protected override void Close()
    {
        TakeOffGlasses();
        foreach (var thing in PalmLeaves.Concat(Butterflies).Append(SunTransform).Append(Circle))
            thing.Shrink();
    }
}
