/*
 * Runs the disco show, timed to the beat of its tune. Add builds the night, beams, ball, circle
 * and dancers out of sight, and the preparation brings them on in turn. Animate then changes the
 * guest's dances, while a tap on a fruit makes it leap through Drum and land on a beat. Close
 * undoes the preparation, including the calm it put on the scene's Tide. The start time in began
 * is the zero point for the beats, so it is set before anything else starts.
 */
using static Zudadezadar.Gameplay.Shared.Props;
using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>The light goes down, the ball comes down, and the fruit dances along.</summary>
public sealed class DiscoAnimatedScenario : SlushieScenario
{
    /// <summary>
    /// The swings below last one, two or four of these, so the scenery keeps time with the tune.
    /// </summary>
    private const float BeatSeconds = 0.6f; // of the tune
    private const float ShortestJump = 0.35f;
    private const float JumpHeight = 1.2f;
    private const float BallDrop = 5;
    private const float Dark = 0.5f;

    private static readonly (float X, float Angle, Color Color)[] lights =
        [(430, 22, Palette.Rose), (760, 0, Color.Hex("#FFE08A")), (1090, -22, Color.Hex("#8FD5F8"))];

    /// <summary>
    /// Drum measures its beats from here.
    /// </summary>
    private double began; // the tune

    public required Tide Tide { get; init; }

    public required SpriteRenderer Night { get; init; }

    public required Node CircleTransform { get; init; }

    public required Node DiscoTransform { get; init; }

    public required IReadOnlyList<SpriteRenderer> Beams { get; init; }

    public required IReadOnlyList<Node> DiscoAnimators { get; init; }

    public required ParticleSystem DiscoParticles { get; init; }

    public DiscoAnimatedScenario() => SetScenarioType(AnimatedScenarioType.DiscoScenario);

    public static DiscoAnimatedScenario Add(Node parent, Tide tide)
    {
        var node = parent.Add("Disco");
        var night = node.Add("Night", Middle);
        night.Active = false;
        // The array makes the builder run just once. Left as a lazy query, it would add a fresh
        // set of beams on each pass, and the tinted ones would not be those the show fades in.
        var beams = lights.Select((light, i) =>
        {
            var beam = node.AddThing(Drawn.DiscoBeam, At(light.X, -240), 1.6f, OnSand - 2);
            beam.Angle = light.Angle;
            beam.Add(new Swing { Angle = 12, Seconds = 4 * BeatSeconds, Phase = i / 3f });
            return beam.GetBelow<SpriteRenderer>()!;
        }).ToArray();
        // The beams start fully transparent instead of switched off, so a fade alone brings them
        // on.
        foreach (var (beam, light) in beams.Zip(lights))
            beam.Color = light.Color.WithAlpha(0);
        // Filled at the end of Add; the fruits' answers only read it when tapped.
        DiscoAnimatedScenario? show = null;
        Node[] dancers =
        [
            Touchable(Dancer(Drawn.DiscoPineapple, 443, 0), drum => show!.Drum(drum, -12, 0.8f)),
            Touchable(Dancer(Drawn.DiscoCoconut, 1079, 0.25f), drum => show!.Drum(drum, 12, 1.2f)),
            Touchable(Speaker(505, 0)), Touchable(Speaker(1247, 0.5f)),
        ];
        // Waits BallDrop above its place. The preparation lowers it by that amount and Close
        // raises it by the same, so it ends where it began.
        var ball = node.Add("Ball", At(760, 260) + new Vector3(0, BallDrop, 0));
        ball.Add(new SpriteRenderer { Sprite = Art.Games.Shared.MovingDiscoBall, Order = OnSand - 1 });
        ball.Add("Cord", new(0, 5.5f, 0)).Add(new SpriteRenderer { Sprite = Art.Particles.Dot, Size = new(0.07f, 10), Color = Palette.PlumLight, Order = OnSand - 2 });
        ball.Add(new Swing { Angle = 3, Seconds = 4 * BeatSeconds });
        ball.Active = false;
        var circle = node.AddThing(Drawn.CircleDisco, Middle, 1.02f, BehindSand);
        circle.Active = false;
        return show = node.Add(new DiscoAnimatedScenario
        {
            ActivitySoundtrack = SoundClip.Find("music/ShowDisco"),
            Tide = tide,
            Night = night.Add(new SpriteRenderer { Sprite = Art.Particles.Dot, Size = new(90, 90), Color = Color.Hex("#46309C").WithAlpha(0), Order = -80 }),
            CircleTransform = circle,
            DiscoTransform = ball,
            Beams = beams,
            DiscoAnimators = dancers,
            DiscoParticles = node.Add("Notes", At(760, 420)).Add(new ParticleSystem { Effect = Effects.Notes.Effect with { Loops = true }, Order = InFront, PlaysOnStart = false }),
        });

        // Speakers pass no answer, so they are touchable but don't leap.
        static Node Touchable(Node dancer, Action<Node>? answer = null) =>
            Hidden(Toy(dancer, new(2.6f, 3.4f), new(0, 1.5f), answer == null ? null : () => answer(dancer)));

        Node Speaker(float x, float phase)
        {
            var speaker = node.AddThing(Drawn.DiscoSpeaker, At(x, 945), 0.95f, OnSand);
            // The beat goes on the inner drawing, apart from whatever the show does to the speaker
            // as a whole.
            speaker.Children[0].Add(new Swing { Beat = 0.05f, Seconds = BeatSeconds, Phase = phase });
            return speaker;
        }

        // Two nodes, one in the other: the inner figure hops and sways by itself, while the outer
        // one stays still until Drum moves it. With the swing on the outer node, its angle could
        // not tell Drum whether the fruit is in the air.
        Node Dancer(DrawingName drawing, float x, float phase)
        {
            var dancer = node.Add("Dancer", At(x, 1000));
            var figure = dancer.AddThing(drawing, default, 0.95f, InFront);
            figure.Add(new Swing { Hop = 0.3f, Seconds = 2 * BeatSeconds, Phase = phase });
            figure.Part("body").Add(new Swing { Angle = 7, Seconds = 2 * BeatSeconds, Phase = phase });
            return dancer;
        }
    }

    /// <summary>
    /// Three notes at once and no stream after them. The copy leaves the shared Notes effect as it
    /// is.
    /// </summary>
    protected override ParticleTemplate Burst => Effects.Notes with { Effect = Effects.Notes.Effect with { Duration = 0.1f, Rate = 0, Burst = 3, EmitterSize = new(1, 1) } };

    public override void StartPreparationAnimations()
    {
        began = Time.Now;
        base.StartPreparationAnimations();
    }

    protected override IEnumerator<Wait?> AnimateScenarioPreparation()
    {
        yield return Wait.Seconds(2);
        Night.Node.Active = true;
        Tide.IsCalm = true;
        // Made active first, at no opacity, then darkened to half over a second.
        Night.FadeTo(Dark, 1, Ease.InOutSine).Play();
        DiscoTransform.Active = true;
        DiscoTransform.MoveYTo(DiscoTransform.Y - BallDrop, 0.5f, Ease.OutBounce).Play();
        CircleTransform.Active = true;
        CircleTransform.Pop(seconds: 1);
        // Matches the ball's fall, so the beams light up once it is down.
        yield return Wait.Seconds(0.5f);
        foreach (var beam in Beams)
            beam.FadeTo(0.5f, 1, Ease.InOutSine).Play();
        for (var i = 0; i < DiscoAnimators.Count; i++)
        {
            DiscoAnimators[i].Active = true;
            // The dancers pop up 0.15 seconds apart, the last of four at 0.45.
            DiscoAnimators[i].Pop(i * 0.15f);
        }
        DiscoParticles.Play();
    }

    protected override IEnumerator<Wait?> Animate()
    {
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.Dance02, loop: true));
        // Two rounds of this dance, since Play gives the length of one.
        yield return Wait.Seconds(2 * Play(WumbleSpineAnimationName.Dance01, loop: true));
        yield return Wait.Seconds(Play(WumbleSpineAnimationName.RightSurf03, loop: true));
        Play(WumbleSpineAnimationName.Dance02, loop: true);
    }

    /// <summary>It leaps, and comes down on a beat.</summary>
    private void Drum(Node drum, float angle, float pitch)
    {
        // A leap starts and ends at angle 0 and tilts in between. A second leap in mid-air would
        // take the current height for the ground and leave the fruit hanging there.
        if (drum.Angle != 0)
            return; // still in the air
        // Time left to the next beat after the shortest jump. Tapped 1 second into the tune: 1.35
        // % 0.6 is 0.15, so 0.45 is left, the jump takes 0.8 and lands at 1.8, the third beat.
        // Jumps last from just over 0.35 to 0.95 seconds.
        var toBeat = BeatSeconds - (float)((Time.Now - began + ShortestJump) % BeatSeconds);
        var half = (ShortestJump + toBeat) / 2;
        Answer(WumbleSpineAnimationName.HappyMix01); // both arms up
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), pitch: pitch);
        // Both heights are worked out now, while the fruit is on the ground, so the way down ends
        // exactly where the leap began.
        Motion.Sequence(
            Motion.Together(drum.MoveYTo(drum.Y + JumpHeight, half, Ease.OutQuad), drum.TurnTo(angle, half, Ease.OutSine)),
            Motion.Together(drum.MoveYTo(drum.Y, half, Ease.InQuad), drum.TurnTo(0, half, Ease.InSine)),
            Motion.Call(() =>
            {
                AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Land"), pitch: pitch);
                ParticlesPlayer.PlayParticlesSimple(Effects.Dust with { Order = InFront + 1 }, drum.WorldPosition);
            })).Play();
    }

    protected override void Close()
    {
        DiscoParticles.Stop();
        // The Tide belongs to the scene and outlives the show, so it has to be set going again.
        Tide.IsCalm = false;
        // Switched off only when the fade is done, or the light would come back at a jerk.
        Night.FadeTo(0, 0.5f, Ease.InOutSine).Play(() => Night.Node.Active = false);
        DiscoTransform.MoveYTo(DiscoTransform.Y + BallDrop, 0.5f, Ease.InBack).Play(() => DiscoTransform.Active = false);
        foreach (var beam in Beams)
            beam.FadeTo(0, 0.3f, Ease.Linear).Play();
        foreach (var thing in DiscoAnimators.Append(CircleTransform))
            thing.Shrink();
    }
}
