using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Sleeps grey with closed eyes. Awake it has its colours, looks about, and what belongs to it moves.</summary>
public sealed class Planet : Component
{
    /// <summary>Of a sleeper, for fingers: a little beside it is meant for it.</summary>
    public const float Reach = 2.4f;

    private const float AnimateDuration = 0.5f;

    private const float YawnSeconds = 0.9f;

    private readonly AudioPlayerFunctionality giggle = "characters/Giggle";
    private readonly AudioPlayerFunctionality hum = "characters/Hum";
    private readonly float rhythm = Session.Current.Random.Range(0f, 6);
    private Node body = null!;
    private SpriteRenderer asleep = null!;
    private SpriteRenderer closedEyes = null!;
    private Node openEyes = null!;
    private ParticleSystem snores = null!;
    private Vector3 size;
    private Tween dance;
    private Tween mood;

    public bool IsAwake { get; private set; }

    public static Planet Add(Node sky, string name, DrawingName awake, DrawingName grey, Vector3 middle, float scale, int order)
    {
        var node = sky.Add(name, middle);
        var body = node.Add("Body");
        body.Scale = new(scale);
        body.Add("Colours").AddParts(awake, order).Active = false;
        var asleep = body.Put(grey, 960, 540, 1, order + 1);
        var faceY = awake == PlanetRing ? 525 : 570; // its ring lies where the others have their mouth
        var closed = body.Put(PlanetFaceAsleep, 960, faceY, 1.05f, order + 2);
        var open = body.Put(PlanetFaceAwake, 960, faceY, 1.05f, order + 2);
        open.Active = false;
        var snores = node.Add("Snores", new(0.9f, 1.2f, 0)).Add(new ParticleSystem { Effect = Snores, Order = order + 3 });
        return node.Add(new Planet { body = body, size = body.Scale, asleep = asleep.Get<SpriteRenderer>()!, closedEyes = closed.Get<SpriteRenderer>()!, openEyes = open, snores = snores });
    }

    public void WakeUp()
    {
        IsAwake = true;
        Look(PlanetFaceAwake);
        body.Children[0].Active = true;
        snores.Stop();
        Motion.Together(asleep.FadeTo(0, AnimateDuration, Ease.OutSine), closedEyes.FadeTo(0, 0.15f, Ease.OutSine)).Play(BeAwake);
        openEyes.Scale = new(1.05f, 0.1f, 1);
        openEyes.ScaleTo(1.05f, 0.35f, Ease.OutBack).Play();
        Dance();
    }

    public void BeAsleep()
    {
        IsAwake = false;
        body.Children[0].Active = false;
        (asleep.Node.Active, snores.Node.Active) = (true, true);
        asleep.Alpha = 1;
        CloseEyes();
    }

    public void BeAwake()
    {
        IsAwake = true;
        body.Children[0].Active = true;
        (asleep.Node.Active, closedEyes.Node.Active, openEyes.Active, snores.Node.Active) = (false, false, true, false);
    }

    /// <summary>A touch tickles it, and stars fall out.</summary>
    public void Laugh()
    {
        giggle.Play();
        Dance();
        ParticlesPlayer.PlayParticlesSimple(ThreeStars, Node.WorldPosition);
        Look(PlanetFaceLaugh);
        Motion.Sequence(Motion.Pause(1.1f), Motion.Call(() => Look(PlanetFaceAwake))).Play(ref mood);
    }

    /// <summary>It yawns, turns grey, and snores.</summary>
    public void FallAsleep()
    {
        asleep.Node.Active = true;
        asleep.Alpha = 0;
        Motion.Sequence(Yawn(), asleep.FadeTo(1, AnimateDuration, Ease.InOutSine), Motion.Call(() =>
        {
            IsAwake = false;
            body.Children[0].Active = false;
            CloseEyes();
            snores.Node.Active = true;
            snores.Play();
        })).Play(ref mood);
    }

    /// <summary>Touched in its sleep it blinks, yawns, and sleeps on.</summary>
    public void Stir()
    {
        if (!mood.IsRunning)
            Motion.Sequence(Yawn(), Motion.Call(CloseEyes)).Play(ref mood);
    }

    /// <summary>What happens is below it.</summary>
    public void LookDown() => Look(PlanetFaceDown);

    public void Dance()
    {
        dance.Complete();
        dance = Motion.Sequence(
            body.ScaleTo(size * new Vector3(1.1f, 0.9f, 1), 0.12f, Ease.OutSine),
            Motion.Together(body.ScaleTo(size * new Vector3(0.95f, 1.08f, 1), 0.16f, Ease.OutSine), body.MoveYTo(0.35f, 0.2f, Ease.OutSine)),
            body.MoveYTo(0, 0.2f, Ease.InSine),
            body.ScaleTo(size, 0.3f, Ease.OutBack)).Play();
    }

    protected override void OnStep()
    {
        var time = Time.Sway + rhythm;
        body.Angle = (IsAwake ? 5 : 2) * MathF.Sin(time * (IsAwake ? 1.6f : 0.8f));
        if (!IsAwake)
        {
            asleep.Node.Scale = new(1 + 0.015f * MathF.Sin(time * 1.5f)); // it breathes
            return;
        }
        var parts = body.Children[0].Children;
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            if (part.Name.StartsWith("cloud", StringComparison.Ordinal))
                part.Angle = 6 * MathF.Sin(time * 1.3f);
            else if (part.Name.StartsWith("ring", StringComparison.Ordinal))
                part.Angle = 7 * MathF.Sin(time * 2);
            else if (part.Name == "crystals")
                part.Scale = new(1, 1 + 0.08f * MathF.Sin(time * 3), 1);
        }
    }

    private Motion Yawn() => Motion.Sequence(
        Motion.Call(() =>
        {
            hum.Play();
            Look(PlanetFaceYawn);
            closedEyes.Node.Active = false;
        }),
        body.ScaleTo(size * new Vector3(0.97f, 1.07f, 1), YawnSeconds * 0.6f, Ease.InOutSine),
        body.ScaleTo(size, YawnSeconds * 0.4f, Ease.InOutSine));

    private void CloseEyes()
    {
        openEyes.Active = false;
        closedEyes.Node.Active = true;
        closedEyes.Alpha = 1;
    }

    private void Look(DrawingName face)
    {
        openEyes.Active = true;
        openEyes.Get<SpriteRenderer>()!.Sprite = face;
    }

    /// <summary>What a tickled one throws.</summary>
    public static ParticleTemplate ThreeStars => new(new()
    {
        Sprites = [Art.Games.Shared.FuelStar],
        Burst = 3,
        Life = (0.9f, 1.2f),
        Speed = (4, 6),
        Direction = (50, 130),
        Force = new(0, -9),
        Spin = (-200, 200),
        Size = (0.5f, 0.7f),
    });

    private static ParticleEffect Snores => new()
    {
        Sprites = [Art.Particles.Bubble],
        Colors = [Color.White.WithAlpha(0.7f)],
        Loops = true,
        Rate = 0.5f,
        Life = (1.8f, 2.4f),
        Speed = (0.3f, 0.5f),
        Direction = (50, 80),
        Size = (0.25f, 0.4f),
        SizeOverLife = new(new(0, 0.3f), new(1, 1.4f)),
        Most = 3,
    };
}
