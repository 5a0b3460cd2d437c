using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Sleeps grey with closed eyes. Awake it has its colours, looks about, and what belongs to it moves.</summary>
public sealed class Planet : Component
{
    private const float AnimateDuration = 0.5f;

    private readonly float rhythm = Session.Current.Random.Range(0f, 6);
    private Node body = null!;
    private SpriteRenderer asleep = null!;
    private SpriteRenderer closedEyes = null!;
    private Node openEyes = null!;
    private ParticleSystem snores = null!;
    private Vector3 size;
    private Tween dance;

    public bool IsAwake { get; private set; }

    public static Planet Add(Node sky, string name, DrawingName awake, DrawingName grey, Vector3 middle, float scale, int order)
    {
        var node = sky.Add(name, middle);
        var body = node.Add("Body");
        body.Scale = new(scale);
        body.Add("Colours").AddParts(awake, order).Active = false;
        var asleep = body.Put(grey, 960, 540, 1, order + 1);
        var closed = body.Put(PlanetFaceAsleep, 960, 570, 1.05f, order + 2);
        var open = body.Put(PlanetFaceAwake, 960, 570, 1.05f, order + 2);
        open.Active = false;
        var snores = node.Add("Snores", new(0.9f, 1.2f, 0)).Add(new ParticleSystem { Effect = Snores, Order = order + 3 });
        return node.Add(new Planet { body = body, size = body.Scale, asleep = asleep.Get<SpriteRenderer>()!, closedEyes = closed.Get<SpriteRenderer>()!, openEyes = open, snores = snores });
    }

    public void WakeUp()
    {
        IsAwake = true;
        body.Children[0].Active = true;
        snores.Stop();
        Motion.Together(asleep.FadeTo(0, AnimateDuration, Ease.OutSine), closedEyes.FadeTo(0, 0.15f, Ease.OutSine)).Play(BeAwake);
        openEyes.Active = true;
        openEyes.Scale = new(1.05f, 0.1f, 1);
        openEyes.ScaleTo(1.05f, 0.35f, Ease.OutBack).Play();
        Dance();
    }

    public void BeAwake()
    {
        IsAwake = true;
        body.Children[0].Active = true;
        (asleep.Node.Active, closedEyes.Node.Active, openEyes.Active, snores.Node.Active) = (false, false, true, false);
    }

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
        var time = (float)Time.Now + rhythm;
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
