namespace Activities.ColorCups;

/// <summary>What runs from one glass into another, with rings and drops where it lands.</summary>
public sealed class PourStream : Component
{
    private const float Length = 4; // of the drawing
    private const float Grows = 0.15f; // of the pour: it takes as long to break off
    private const float RingsPerSecond = 2.5f;
    private const float BeforeLiquid = -0.1f;

    private static readonly ParticleEffect drops = new()
    {
        Sprites = [Art.Particles.Dot],
        Loops = true,
        Rate = 16,
        Life = (0.25f, 0.5f),
        Speed = (1.4f, 2.6f),
        Direction = (50, 130),
        Force = new(0, -9),
        Size = (0.1f, 0.2f),
        Shape = EmitterShape.Box,
        EmitterSize = new(0.5f, 0),
    };

    public required Node Body { get; init; }

    /// <summary>Its round upper end.</summary>
    public required SpriteRenderer Top { get; init; }

    public required SpriteRenderer Ring { get; init; }

    public required ParticleSystem Drops { get; init; }

    public static PourStream Add(Node scene)
    {
        var node = scene.Add("Stream");
        var ring = node.Add("Ring").Add(new SpriteRenderer { Sprite = Art.Particles.Ring, Size = new(1.2f, 0.24f) });
        var body = node.Add("Body");
        body.Add("Picture", new(0, -Length / 2, 0)).AddParts(Art.Games.ColorCups.Stream);
        var stream = node.Add(new PourStream
        {
            Body = body,
            Top = node.Add("Top").Add(new SpriteRenderer { Sprite = Art.Particles.Dot, Size = new(0.37f) }),
            Ring = ring,
            Drops = node.Add("Drops").Add(new ParticleSystem { Effect = drops, PlaysOnStart = false }),
        });
        stream.IsSeen = false;
        return stream;
    }

    /// <summary>Drops leap over a rim.</summary>
    public static void Splash(Vector3 at, LiquidColor color) => ParticlesPlayer.PlayParticlesSimple(
        new(drops with { Loops = false, Duration = 0.1f, Burst = 14, Speed = (2, 4.5f), Life = (0.5f, 0.9f), Size = (0.14f, 0.3f), EmitterSize = new(1.6f, 0), Colors = [color.Base, color.Light] }, Order: 90), at);

    private bool IsSeen
    {
        set => Body.Active = Top.Node.Active = Ring.Node.Active = value;
    }

    /// <param name="order">That of the liquid into which it runs: it is seen through the glass.</param>
    public void Begin(LiquidColor color, int order)
    {
        IsSeen = true;
        foreach (var renderer in Node.AllBelow<Renderer>())
            renderer.Order = order;
        Body.Child("Picture")!.Part("stream").Get<SpriteRenderer>()!.Color = Top.Color = color.Base;
        Ring.Color = color.Light;
        Drops.StartColor = color.Base;
    }

    /// <param name="share">Of the pour, from 0 to 1.</param>
    public void Show(Vector2 lip, float surface, float scale, float share)
    {
        var bottom = Maths.Lerp(lip.Y, surface, Math.Clamp(share / Grows, 0, 1));
        var top = Maths.Lerp(lip.Y, bottom, Math.Clamp((share - 1 + Grows) / Grows, 0, 1));
        Node.WorldPosition = new(lip.X, top, BeforeLiquid);
        Node.Scale = new(scale);
        Body.Scale = new(1, MathF.Max(0.01f, (top - bottom) / scale / Length), 1);
        Drops.Node.WorldPosition = Ring.Node.WorldPosition = new(Node.X, surface, BeforeLiquid);
        var hasLanded = share > Grows;
        var wave = Time.Sway * RingsPerSecond % 1;
        Ring.Node.Scale = new(0.3f + 0.7f * wave);
        Ring.Alpha = hasLanded ? 1 - wave : 0;
        if (hasLanded && !Drops.IsPlaying)
            Drops.Play();
    }

    public void End()
    {
        IsSeen = false;
        Drops.Stop();
    }
}
