using static Wumbles.Art.Games.Astronaut;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>
/// Flies ahead in long waves, and leaves stars on its way. Who follows it, catches them. To those who miss most of them it comes by
/// itself, and stays at their height until they steer again.
/// </summary>
public sealed class Comet : Component
{
    private const float Ahead = 9;
    private const float ComesFrom = -17; // seen from the rocket, which it overtakes
    private const float Hurry = 1.7f;
    private const float StarEvery = 1.2f;
    private const float SlopeLength = 14; // from crest to trough
    private const int StarsOnSlope = 11;
    private const float WaveHeight = 2.7f;
    private const float Steepness = 0.75f; // below 1 it stays longer up and down than a wave of water
    private const float HelpHeight = 0.4f;
    private const float SecondsToCome = 1;
    private const float SecondsToLeave = 2.5f;
    private const float Steers = 0.01f; // so far in a step
    private const float AheadForHand = 6;
    private const float LoopSeconds = 1.4f, LoopRadius = 0.9f;

    private readonly List<CollectableObject> stars = [];
    private readonly AudioPlayerFunctionality[] scale = [.. Enumerable.Range(1, 6).Select(static i => (AudioPlayerFunctionality)$"Astronaut/Star{i}")];
    private float nextStarX;
    private int inARow;
    private int slope;
    private int caughtOnSlope;
    private int caughtBefore; // on the slope before
    private bool helps;
    private float help; // 0: it flies its own way, 1: that of the rocket
    private float rocketY;
    private float start;
    private float lead;
    private float turn; // in its loop; below 0 it goes down
    private Tween loop;

    public required Node Rocket { get; init; }

    public required Node Picture { get; init; }

    /// <summary>Where a finger has to go now.</summary>
    public required Node Way { get; init; }

    public event Action? Caught;

    public static Comet Add(Node sky, Node rocket)
    {
        var comet = sky.Add("Comet");
        comet.Add("Way").Add(new ParticleSystem { Effect = Light, Order = Mission.Thing });
        var picture = comet.Put(CometFriend, 960, 540, 1.1f, Mission.Tool, new(314, 128));
        return comet.Add(new Comet { Rocket = rocket, Picture = picture, Way = sky.Add("Next stars") });
    }

    /// <summary>How high its way is there. Its waves go far above and below the middle: who doesn't steer, catches little.</summary>
    public float HeightAt(float x)
    {
        var wave = MathF.Cos((x - start - Ahead) / SlopeLength * MathF.PI);
        var own = WaveHeight * MathF.Sign(wave) * MathF.Pow(MathF.Abs(wave), Steepness);
        return float.Lerp(own, rocketY + HelpHeight * wave, Eases.At(Ease.InOutSine, help));
    }

    /// <summary>Achoo! Dust flies over everything.</summary>
    public void Sneeze()
    {
        ((AudioPlayerFunctionality)"Astronaut/CometSneeze").Play();
        Motion.Sequence(Picture.ScaleTo(1.35f, 0.5f, Ease.OutSine), Picture.ScaleTo(0.95f, 0.1f, Ease.OutQuad), Picture.ScaleTo(1.1f, 0.4f, Ease.OutBack)).Play();
        WaitAndDo.Wait(0.5f, () => ParticlesPlayer.PlayParticlesSimple(Dust, Node.WorldPosition), this);
    }

    public static ParticleTemplate Dust => new(Effects.Dust.Effect with
    {
        Colors = [Color.Hex("#CFC0B2").WithAlpha(0.75f), Color.Hex("#B9A99C").WithAlpha(0.75f), Color.Hex("#E2D6C8").WithAlpha(0.75f)],
        Burst = 90,
        Life = (3.4f, 4.6f),
        Speed = (3, 17),
        Direction = (120, 240),
        Drag = 0.8f,
        Size = (1, 2.6f),
        SizeOverLife = new(new(0, 0.4f), new(1, 2)),
    });

    protected override void OnEnabled()
    {
        start = Rocket.WorldPosition.X;
        nextStarX = start + Ahead;
        (inARow, lead, rocketY) = (0, ComesFrom, Rocket.WorldPosition.Y);
        (slope, caughtOnSlope, caughtBefore, helps, help) = (0, 0, StarsOnSlope, false, 0);
        OnStep();
    }

    protected override void OnStep()
    {
        Help();
        lead += (Ahead - lead) * Hurry * Time.Delta;
        var x = Rocket.WorldPosition.X + lead;
        var before = Picture.WorldPosition;
        Node.WorldPosition = new(x, HeightAt(x), 0);
        var near = Rocket.WorldPosition.X + AheadForHand;
        Way.WorldPosition = new(near, HeightAt(near), 0);
        Picture.Position = MathF.Sign(turn) * LoopRadius * new Vector3(MathF.Sin(turn), 1 - MathF.Cos(turn), 0);
        var flown = Picture.WorldPosition - before;
        if (flown.X > 0) // its tail is always behind it
            Picture.Angle = MathF.Atan2(flown.Y, flown.X) / Maths.DegreesToRadians;
        while (nextStarX < x - 0.8f)
        {
            PutStar(nextStarX);
            nextStarX += StarEvery;
        }
    }

    private void Help()
    {
        var y = Rocket.WorldPosition.Y;
        if (helps && MathF.Abs(y - rocketY) > Steers)
            (helps, caughtBefore) = (false, StarsOnSlope);
        rocketY = y;
        help = Math.Clamp(help + (helps ? Time.Delta / SecondsToCome : -Time.Delta / SecondsToLeave), 0, 1);
        var now = (int)MathF.Floor((Rocket.WorldPosition.X - start - Ahead) / SlopeLength);
        if (now <= slope)
            return;
        helps |= caughtBefore + caughtOnSlope < StarsOnSlope; // fewer than half of both
        (slope, caughtBefore, caughtOnSlope) = (now, caughtOnSlope, 0);
    }

    private void PutStar(float x)
    {
        var star = stars.Find(static star => !star.Node.Active) ?? MakeStar();
        star.Node.WorldPosition = new(x, HeightAt(x), 0);
        star.Node.Active = true;
        star.StartOutOfLeftViewDetection();
        star.Node.Scale = new(0.2f);
        star.Node.ScaleTo(1, 0.3f, Ease.OutBack).Play();
    }

    private CollectableObject MakeStar()
    {
        var node = Node.Parent!.Add("Star");
        node.Put(FuelStar, 960, 540, 1.6f, Mission.Thing + 1, angle: Session.Random.Range(-14f, 14));
        node.Add(new CircleCollider { Radius = 0.7f, CatchesTouches = false });
        var star = node.Add(new CollectableObject { ParticlesToSpawn = [Ring] });
        star.Collected += Catch;
        star.OnOutOfLeftCameraView += PutAway;
        stars.Add(star);
        return star;
    }

    private void PutAway(CollectableObject star)
    {
        if (!star.Node.Active)
            return; // it was caught
        star.Node.Active = false;
        inARow = 0;
    }

    // A note higher than the last; a whole wave makes the comet fly a loop for joy.
    private void Catch()
    {
        scale[Math.Min(inARow, scale.Length - 1)].Play();
        caughtOnSlope++;
        Caught?.Invoke();
        if (++inARow < StarsOnSlope)
            return;
        inARow = 0;
        var whole = Node.Y > 0 ? -MathF.Tau : MathF.Tau; // there is room towards the middle of the sky
        Motion.Of(LoopSeconds, Ease.InOutSine, t => turn = t * whole, Node).Play(ref loop, () => turn = 0);
    }

    public static ParticleTemplate Ring => new(new()
    {
        Sprites = [StarRing],
        Burst = 1,
        Life = 0.3f,
        Speed = 0,
        Size = 1.8f,
        SizeOverLife = new(new(0, 0.43f), new(1, 1)),
    });

    // A faint band where it has flown.
    private static ParticleEffect Light => new()
    {
        Sprites = [Wumbles.Art.Particles.Glow],
        Colors = [Color.Hex("#FFE9A8").WithAlpha(0.3f)],
        Loops = true,
        Rate = 14,
        Life = 3.4f,
        Speed = 0,
        Size = 1.8f,
        Most = 60,
    };
}
