namespace Zudadezadar.Gameplay.Baker;

/// <summary>What runs out of a bag, a jug or a bowl. It falls as it begins, breaks off above as it ends, and is never still meanwhile.</summary>
public sealed class Stream : Component
{
    private const float Length = 4.4f; // of the drawings
    private const float FallSpeed = 16;
    private const float Sway = 0.08f;
    private const float SwaySpeed = 21;

    private bool isOn;
    private float upper; // how far its ends have fallen
    private float lower;

    public required Node Body { get; init; }

    /// <summary>What one sees running in it.</summary>
    public required ParticleSystem Grains { get; init; }

    public required ParticleSystem Splashes { get; init; }

    /// <summary>Where it leaves, in the world.</summary>
    public required Vector3 Lip { get; init; }

    /// <summary>The height at which it lands, which may rise.</summary>
    public required Func<float> Surface { get; init; }

    /// <param name="colors">Of what runs in it.</param>
    /// <param name="isLiquid">Gleams run down in it, in place of grains.</param>
    public static Stream Add(Node parent, DrawingName drawing, (Color Light, Color Dark) colors, bool isLiquid, Vector3 lip, Func<float> surface, int order = Bakery.Inside)
    {
        var node = parent.Add($"{drawing}");
        var stream = node.Add(new Stream
        {
            Body = node.Put(drawing, 960, 540, 1, order, new(68, 0)),
            Grains = AddParticles("Grains", isLiquid ? Gleams : Falling),
            Splashes = AddParticles("Splashes", Leaping),
            Lip = lip,
            Surface = surface,
        });
        stream.Body.Active = false;
        return stream;

        ParticleSystem AddParticles(string name, ParticleEffect effect) =>
            node.Add(name).Add(new ParticleSystem { Effect = effect with { Colors = [colors.Light, colors.Dark] }, PlaysOnStart = false, Order = order });
    }

    public void Run(bool runs)
    {
        if (isOn == runs)
            return;
        isOn = runs;
        if (runs)
        {
            (upper, lower) = (0, 0);
            Grains.Play();
            return;
        }
        Grains.Stop();
        Splashes.Stop();
    }

    // After the bowl, which sinks under its load.
    protected override void OnLateStep()
    {
        if (!isOn && !Body.Active)
            return;
        var depth = Lip.Y - Surface();
        lower = MathF.Min(depth, lower + FallSpeed * Time.Delta);
        if (!isOn)
            upper += FallSpeed * Time.Delta;
        Body.Active = upper < lower;
        Node.WorldPosition = Lip;
        Body.Position = new(0, -upper, 0);
        Body.Scale = new(1 + Sway * MathF.Sin(Time.Sway * SwaySpeed), MathF.Max(0.01f, (lower - upper) / Length), 1);
        Splashes.Node.Position = new(0, -depth, 0);
        if (isOn && lower >= depth && !Splashes.IsPlaying)
            Splashes.Play();
    }

    protected override void OnDisabled()
    {
        (isOn, Body.Active) = (false, false);
        Grains.Stop(clear: true);
        Splashes.Stop(clear: true);
    }

    private static ParticleEffect Falling => new()
    {
        Sprites = [Art.Particles.Dot],
        Loops = true,
        Rate = 70,
        Life = (0.16f, 0.24f),
        Speed = (9, 12),
        Direction = (267, 273),
        Size = (0.1f, 0.2f),
        Shape = EmitterShape.Box,
        EmitterSize = new(0.4f, 0),
        MovesAlong = true,
    };

    private static ParticleEffect Gleams => Falling with
    {
        Sprites = [Art.Particles.Trail],
        Rate = 16,
        Direction = 270,
        Size = (0.6f, 1),
        Angle = 270,
        EmitterSize = new(0.22f, 0),
        AlphaOverLife = new(new(0, 0), new(0.3f, 1), new(1, 0.6f)),
    };

    private static ParticleEffect Leaping => new()
    {
        Sprites = [Art.Particles.Dot],
        Loops = true,
        Rate = 30,
        Life = (0.25f, 0.45f),
        Speed = (1.2f, 2.8f),
        Direction = (35, 145),
        Force = new(0, -9),
        Size = (0.1f, 0.24f),
        Shape = EmitterShape.Box,
        EmitterSize = new(0.7f, 0),
        MovesAlong = true,
    };
}
