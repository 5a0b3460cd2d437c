/*
 * Plays the show in which the guest burps its drink out as clouds. Add builds the clouds and
 * flowers hidden, the preparation brings on bubbles and flowers, and Animate lets out one cloud
 * per layer of the drink while the flowers are blown away. After that, each tickle of the guest
 * adds a further cloud until the prepared ones run out. The counter breathed ties this together:
 * it is the index of the next cloud and of its row in breaths, so both lists must have the same
 * length and order.
 */
using static Zudadezadar.Gameplay.Shared.Props;
using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>That was cold, and quick. Nobody is more surprised than the Wumble itself.</summary>
public sealed class BurpAnimatedScenario : SlushieScenario
{
    /// <summary>
    /// Must be shorter than the burp clip, since Animate waits for the clip's length less this.
    /// </summary>
    private const float BurpMoment = 0.75f; // of the clip
    private const float CloudSeconds = 0.8f;

    private static readonly Vector3 mouth = At(775, 722);

    /// <summary>A cloud for each layer, then a small one for each tickle. Together their burps are a little tune.</summary>
    private static readonly (Vector3 Place, float Scale, float Pitch)[] breaths =
    [
        (At(290, 400), 1.2f, 0.8f), (At(1280, 330), 1.3f, 1), (At(1300, 690), 0.9f, 1.25f),
        (At(500, 620), 0.6f, 1.4f), (At(980, 330), 0.6f, 1.5f), (At(530, 290), 0.6f, 1.6f),
    ];

    private static readonly (float X, float Y, DrawingName Flower)[] meadow =
    [
        (360, 950, Drawn.FlowerRose), (440, 1000, Drawn.FlowerSunny), (1090, 1010, Drawn.FlowerPlum),
        (1150, 940, Drawn.FlowerRose), (1235, 1005, Drawn.FlowerSunny), (120, 1000, Drawn.FlowerPlum),
    ];

    /// <summary>
    /// Clouds let out so far. It isn't lowered when a cloud is popped, so a popped cloud isn't
    /// replaced.
    /// </summary>
    private int breathed;

    public required IReadOnlyList<Node> Clouds { get; init; }

    public required IReadOnlyList<Node> Flowers { get; init; }

    public required ParticleSystem BurpBackgroundParticles { get; init; }

    public BurpAnimatedScenario() => SetScenarioType(AnimatedScenarioType.BurpScenario);

    public static BurpAnimatedScenario Add(Node parent)
    {
        var node = parent.Add("Burp");
        // The clouds' touch answers need the show, which doesn't exist until the clouds do. They
        // capture this variable, which is filled by the time a finger can reach a cloud.
        BurpAnimatedScenario? show = null;
        return show = node.Add(new BurpAnimatedScenario
        {
            ActivitySoundtrack = SoundClip.Find("music/ShowBurp"),
            Clouds = [.. breaths.Select((_, i) => Hidden(Toy(node.Add($"Cloud{i + 1}"), new(2.8f, 2.3f), answer: () => show!.PopCloud(i))))],
            Flowers = [.. meadow.Select(place => Hidden(Toy(node.AddThing(place.Flower, At(place.X, place.Y), 0.38f, InFront), new(3))))],
            BurpBackgroundParticles = node.Add("Bubbles", At(760, 1000)).Add(new ParticleSystem { Effect = Bubbles, Order = InFront + 1, PlaysOnStart = false }),
        });
    }

    /// <summary>
    /// Loops without end, so the bubbles go on until Animate stops them at the burp.
    /// </summary>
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
        // Play gives the clip's length. The wait is split at the burp, and the two parts add up to
        // the whole clip: 0.75 seconds, then the rest.
        var seconds = Play(WumbleSpineAnimationName.Burp);
        yield return Wait.Seconds(BurpMoment);
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/ShakeThePattern/Burp"), Node);
        BurpBackgroundParticles.Stop();
        // One sound covers all these clouds; only the later ones, from tickles, get a pitch of
        // their own.
        foreach (var _ in Drink)
            Breathe();
        foreach (var flower in Flowers)
            Tumble(flower);
        yield return Wait.Seconds(seconds - BurpMoment);
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.Surprised));
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.HappyMix03));
        // Loops on after this routine has ended, so the guest doesn't freeze while the show is
        // still open.
        Play(WumbleSpineAnimationName.HappyMix02, loop: true);
    }

    /// <summary>
    /// Only the clouds are left to clear: Animate has already stopped the bubbles and sent the
    /// flowers off.
    /// </summary>
    protected override void Close()
    {
        foreach (var cloud in Clouds)
            cloud.Shrink();
    }

    protected override void AnswerGuest()
    {
        base.AnswerGuest();
        // No extra cloud before the burp itself is over, nor after the last one. With three
        // layers, clouds 0 to 2 come from the drink and 3 to 5 from tickles.
        if (breathed < Drink.Count || breathed == Clouds.Count)
            return;
        // The pitch must be read before Breathe moves the counter on. For the last cloud the
        // counter goes from 5 to 6, which is past the end of breaths.
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/ShakeThePattern/Burp"), Node, pitch: breaths[breathed].Pitch);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, mouth);
        Breathe();
    }

    private void Breathe()
    {
        // Takes the current index and moves the counter on in one step, so no cloud is used twice.
        var number = breathed++;
        var (cloud, (place, scale, _)) = (Clouds[number], breaths[number]);
        BurpCloud.Add(cloud, FlavourOf(number), InFront, phase: number / 3f);
        cloud.Active = true;
        cloud.Scale = new(scale);
        cloud.Pop(seconds: CloudSeconds);
        cloud.Position = mouth;
        // The move starts from the mouth, set just above, and OutBack carries the cloud a little
        // past its place before it settles.
        cloud.MoveTo(place, CloudSeconds, Ease.OutBack).Play();
    }

    /// <summary>
    /// Starts over at the first layer when the clouds outnumber the layers: with three layers,
    /// cloud 4 takes layer 1. The drink must have at least one layer, or the remainder divides by
    /// zero.
    /// </summary>
    private SlushieSpriteParticlePair FlavourOf(int number) => Drink[number % Drink.Count];

    private void PopCloud(int number)
    {
        var cloud = Clouds[number];
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/ShakeThePattern/Burp"), Node, pitch: breaths[number].Pitch);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, cloud.WorldPosition);
        // Uses the same index as Breathe did, so the bits match the cloud's flavour.
        Slushie.ThrowBits(FlavourOf(number), cloud.WorldPosition, count: 8, scale: 2);
        cloud.Active = false;
    }

    /// <summary>Blown off to its side, and away.</summary>
    private static void Tumble(Node flower)
    {
        // A flower left of the middle flies 14 units left and turns by 700 degrees; the others get
        // both signs reversed. It is switched off once both motions are done.
        var side = flower.WorldPosition.X < Middle.X ? -1 : 1;
        Motion.Together(
            flower.HopTo(flower.WorldPosition + new Vector3(14 * side, 3, 0), 3.5f, 1.4f, Ease.OutSine),
            flower.TurnTo(-700 * side, 1.4f, Ease.OutSine)).Play(() => flower.Active = false);
    }
}
