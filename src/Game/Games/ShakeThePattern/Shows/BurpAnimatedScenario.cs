using static Activities.ShakeThePattern.BeachThings;
using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>That was cold, and quick. Nobody is more surprised than the Wumble itself.</summary>
public sealed class BurpAnimatedScenario : SlushieScenario
{
    private const float BurpMoment = 0.75f; // of the clip
    private const float CloudSeconds = 0.45f;

    private static readonly Vector3 mouth = At(775, 722);
    private static readonly Vector3 cloudPlace = At(945, 630); // beside its face, which has more to tell

    private static readonly (float X, float Y, DrawingName Flower)[] meadow =
    [
        (250, 960, Drawn.FlowerRose), (400, 1000, Drawn.FlowerSunny), (1000, 1000, Drawn.FlowerPlum),
        (1150, 960, Drawn.FlowerRose), (1280, 1000, Drawn.FlowerSunny), (150, 1010, Drawn.FlowerPlum),
    ];

    public required Node BurpAnimator { get; init; }

    /// <summary>From its mouth to the cloud.</summary>
    public required IReadOnlyList<Node> Trail { get; init; }

    public required IReadOnlyList<Node> Puffs { get; init; }

    public required IReadOnlyList<Node> Flowers { get; init; }

    public required ParticleSystem BurpBackgroundParticles { get; init; }

    public static BurpAnimatedScenario Add(Node parent)
    {
        var node = parent.Add("Burp");
        return node.Add(new BurpAnimatedScenario
        {
            ActivitySoundtrack = SoundClip.Find("music/ShowBurp"),
            BurpAnimator = Cloud(Drawn.BurpCloud, cloudPlace, 1.02f, InFront),
            Trail = [Cloud(Drawn.BurpCloud, At(806, 722), 0.07f, InFront), Cloud(Drawn.BurpCloud, At(846, 708), 0.11f, InFront), Cloud(Drawn.BurpCloud, At(898, 686), 0.17f, InFront)],
            Puffs = [Cloud(Drawn.BurpPuff, At(358, 395), 1, OnSand), Cloud(Drawn.BurpPuff, At(1380, 800), 0.9f, OnSand)],
            Flowers = [.. meadow.Select(place => Hidden(node.AddThing(place.Flower, At(place.X, place.Y), 0.38f, InFront)))],
            BurpBackgroundParticles = node.Add("Bubbles", At(760, 1000)).Add(new ParticleSystem { Effect = Bubbles, Order = InFront + 1, PlaysOnStart = false }),
        });

        // It hangs in the air and billows.
        Node Cloud(DrawingName drawing, Vector3 at, float scale, int order)
        {
            var cloud = Hidden(node.AddThing(drawing, at, scale, order));
            cloud.Children[0].Add(new Swing { Angle = 2, Beat = 0.05f, Seconds = 2.4f, Phase = at.X / 5 });
            return cloud;
        }
    }

    private static ParticleEffect Bubbles => new()
    {
        Sprites = [Art.Particles.Bubble],
        Colors = [Color.Hex("#B79BEA"), Color.Hex("#8FD98F"), Color.Hex("#FFE08A"), Color.Hex("#8FD5F8")],
        Loops = true,
        Rate = 8,
        Life = (2.5f, 4),
        Speed = (1.5f, 3),
        Direction = (75, 105),
        Size = (0.15f, 0.45f),
        Shape = EmitterShape.Box,
        EmitterSize = new(15, 1),
    };

    protected override IEnumerator<Wait?> AnimateScenarioPreparation()
    {
        yield return Wait.Seconds(BarGoneSeconds);
        BurpBackgroundParticles.Play(); // it fizzes
        Appear(Flowers, 0.15f);
    }

    protected override IEnumerator<Wait?> Animate()
    {
        var seconds = Play(WumbleSpineAnimationName.Burp);
        yield return Wait.Seconds(BurpMoment);
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/ShakeThePattern/Burp"), Node);
        BurpBackgroundParticles.Stop();
        BurpAnimator.Active = true;
        BurpAnimator.Pop(seconds: CloudSeconds);
        BurpAnimator.Position = mouth;
        BurpAnimator.MoveTo(cloudPlace, CloudSeconds, Ease.OutQuad).Play();
        Appear(Trail, 0.1f);
        Appear(Puffs, 0.15f);
        foreach (var flower in Flowers)
            Tumble(flower);
        yield return Wait.Seconds(seconds - BurpMoment);
        foreach (var breath in Trail)
            breath.Shrink();
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.Surprised));
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.HappyMix03));
        Play(WumbleSpineAnimationName.HappyMix02, loop: true);
    }

    protected override void Close()
    {
        foreach (var thing in Puffs.Append(BurpAnimator))
            thing.Shrink();
    }

    /// <summary>Blown off to its side, and away.</summary>
    private static void Tumble(Node flower)
    {
        var side = flower.WorldPosition.X < Middle.X ? -1 : 1;
        Motion.Together(
            flower.HopTo(flower.WorldPosition + new Vector3(14 * side, 3, 0), 3.5f, 1.4f, Ease.OutSine),
            flower.TurnTo(-700 * side, 1.4f, Ease.OutSine)).Play(() => flower.Active = false);
    }
}
