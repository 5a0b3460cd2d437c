/*
 * Plays the Wumble's reactions to eating, in three sizes: one bite, the last bite of a food, and
 * the whole meal. Light sends a glowing ball from the belly to a thought bubble and reports its
 * arrival through a callback. The Enjoy methods choose an animation from the number of bites and
 * leave the closing reaction to the CornerWumble.
 */
namespace Activities.CountingBites;

/// <summary>What one sees of a swallowed bite: a light rises from the belly to the thought that came true, and much of one food makes the Wumble pat its belly.</summary>
public sealed class FullBelly : Component, IUsesPictures
{
    /// <summary>
    /// With 4 bites EnjoyAll only approves, with 5 or 6 it plays a tasty animation first, and from
    /// 7 on the Wumble sits down.
    /// </summary>
    private const int Many = 5;
    private const int TooMany = 7;
    private const float RiseSeconds = 0.3f;
    private const float Bow = 150; // past the face
    private const float SittingSeconds = 1.7f;

    private static readonly Color gold = Color.Hex("#FFC22E");

    /// <summary>
    /// Made anew at each read; the with expressions work on copies, so the shared effect stays as
    /// it is.
    /// </summary>
    private static ParticleTemplate Twinkle => Effects.Sparkle with
    {
        Effect = Effects.Sparkle.Effect with { Colors = [gold, Palette.SunnyLight], Size = (0.3f, 0.6f), Shape = EmitterShape.Ring, EmitterSize = new(0.55f, 0.55f), FliesApart = true },
    };

    // Around the Wumble, not over its face.
    private static ParticleTemplate Burst => Effects.Stars with
    {
        Effect = Effects.Stars.Effect with { Sprites = [Art.Particles.StarShaded], Burst = 26, Size = (0.3f, 0.6f), Life = (1, 1.6f), Shape = EmitterShape.Ring, EmitterSize = new(1.6f, 1.6f), FliesApart = true },
    };

    public required CornerWumble Eater { get; init; }

    private WumbleUISpineController Wumble => Eater.SpineController;

    /// <summary>In front of the thoughts.</summary>
    public static FullBelly Add(CornerWumble eater) => eater.Node.AddUi("Belly", default, at: new(0, -200)).Add(new FullBelly { Eater = eater });

    /// <summary>
    /// Has to name every picture that Light and the two effects draw; one that is added there
    /// belongs here too.
    /// </summary>
    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(Art.Particles.Glow);
        needs.Add(Art.Particles.Dot);
        Twinkle.Effect.ListPictures(needs);
        Burst.Effect.ListPictures(needs);
    }

    public void Light(CornerBubbleSlot thought, Action onArrived)
    {
        var ball = Node.AddUi("Light", new(150));
        ball.Add(new UiImage { Sprite = Art.Particles.Glow, Color = gold, CatchesTouches = false });
        ball.AddUi("Core", new(40)).Add(new UiImage { Sprite = Art.Particles.Dot, Color = Color.Lerp(gold, Color.White, 0.3f), CatchesTouches = false });
        ball.Wake();
        // Both ends are read once, at the start, so the ball does not follow a thought that moves
        // during the flight.
        var (from, to) = (Node.WorldPosition, thought.Node.WorldPosition);
        // The sine is 0 at both ends and 1 halfway, so the ball leaves and arrives exactly on the
        // line and is 150 to the side at t = 0.5.
        Motion.Of(RiseSeconds, Ease.InOutSine, t => ball.WorldPosition = Vector3.Lerp(from, to, t) + new Vector3(Bow * MathF.Sin(MathF.PI * t), 0, 0), ball).Play(() =>
        {
            ball.Destroy();
            // Played under this node and not under the ball, which is gone by now.
            ParticlesPlayer.PlayParticlesSimple(Twinkle.OnCanvas(), to, Node);
            thought.Pulsate(1.15f, 2, 0.15f);
            onArrived();
        });
    }

    /// <summary>There are more to come.</summary>
    public void EnjoyBite(int bites)
    {
        // Tests for exactly five, so that the sixth bite does not start the animation again.
        if (bites == Many)
            Wumble.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.TastyMix, returnToPrevious: true);
    }

    /// <summary>That was the last one of a food.</summary>
    public void EnjoyAll(int bites)
    {
        // The larger limit has to be tested first, since seven bites would pass the second test as
        // well.
        if (bites >= TooMany)
            Run(SitDown());
        else if (bites >= Many)
            Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.TastyMix, loop: false, Eater.PlayApproveReaction);
        else
            Eater.PlayApproveReaction();
    }

    /// <summary>The plate is empty.</summary>
    public void EnjoyMeal()
    {
        // Only the burst waits for the delay; the animation below starts at once.
        Motion.Sequence(
            Motion.Pause(PoppingNumbers.PopDelay), // together with the number
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Burst.OnCanvas(), Node.WorldPosition, Node))).Play();
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.TastyMix, loop: false, Eater.PlayHappyReaction);
    }

    private IEnumerator<Wait?> SitDown()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Land"));
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleSittingMix, loop: true);
        yield return Wait.Seconds(SittingSeconds);
        // The sitting animation loops and would not end by itself, so standing is set before the
        // reaction follows.
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingFrontal, loop: true);
        Eater.PlayApproveReaction();
    }
}
