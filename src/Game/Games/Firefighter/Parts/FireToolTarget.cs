using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A fire that gets smaller with every splash of water, and goes out with a hiss.</summary>
public sealed class FireToolTarget : ToolTargetBase
{
    private const float ShrinkSeconds = 0.12f;

    private readonly AudioPlayerFunctionality goesOut = "Firefighter/FireOut";

    private Node graphicsToShrink = null!;
    private Node glow = null!;
    private ParticleSystem smoke = null!;
    private Tween shrinkTween;

    /// <summary>What is left of it: 1 is all.</summary>
    public float Left { get; private set; } = 1;

    /// <summary>What one splash takes from it.</summary>
    public float ShrinkAmount { get; init; } = 0.1f;

    /// <summary>So small it goes out.</summary>
    public float ShrinkThreshold { get; init; } = 0.1f;

    /// <summary>Something that the water meets first, as long as it says so.</summary>
    public Func<bool>? Shield { get; set; }

    public event Action? Splashed;

    /// <summary>Where one aims.</summary>
    public Node Heart { get; private init; } = null!;

    /// <param name="isTouched">Fingers find the fire itself and what burns, not what lies behind.</param>
    public static FireToolTarget Add(Node parent, Vector3 foot, float scale, int order, float shrinkAmount = 0.1f, bool isTouched = false)
    {
        var node = parent.Add("Fire", foot);
        node.Scale = new(scale);
        var glow = node.Put(FlameGlow, 960, 430, 1, order - 1);
        glow.Add(new IdleScaleAnimation { ScaleAmount = new(1.1f) });
        var flames = node.Add("Flames");
        flames.Add("Tongues", new(0, 1.27f, 0)).AddParts(Flame, order);
        foreach (var (tongue, seconds) in new[] { ("outer", 0.4f), ("middle", 0.3f), ("inner", 0.22f) })
            flames.Children[0].Part(tongue).Add(new IdleScaleAnimation { ScaleAmount = new(0.96f, 1.1f, 1), ScaleDuration = seconds * node.Session.Random.Range(0.9f, 1.1f) });
        var smoke = node.Add("Smoke", new(0, 1.8f, 0)).Add(new ParticleSystem { Effect = SmokeEffect, Order = order - 2 });
        if (isTouched)
            node.Add(new BoxCollider { Size = new(2.8f, 4.4f), Offset = new(0, 0.6f) });
        else
            node.Add(new CircleCollider { Radius = 1.3f, Offset = new(0, 1.1f), CatchesTouches = false });
        node.Add(new FireToolTargetAudioPlayer());
        return node.Add(new FireToolTarget { ShrinkAmount = shrinkAmount, Heart = node.Add("Heart", new(0, 0.9f, 0)), graphicsToShrink = flames, glow = glow, smoke = smoke });
    }

    /// <summary>Some water has hit it.</summary>
    public void Splash()
    {
        if (IsCompleted || Shield?.Invoke() == true)
            return;
        Left -= ShrinkAmount;
        if (new Vector3(Left).Length() >= ShrinkThreshold)
            graphicsToShrink.ScaleTo(0.2f + 0.8f * Left, ShrinkSeconds, Ease.OutBack).Play(ref shrinkTween);
        else
            GoOut();
        Splashed?.Invoke();
    }

    /// <summary>At once, with all that is seen and heard of it.</summary>
    public void GoOut()
    {
        if (IsCompleted)
            return;
        graphicsToShrink.ScaleTo(0, ShrinkSeconds, Ease.InQuad).Play(ref shrinkTween, () => graphicsToShrink.Active = false);
        glow.Active = false;
        Get<Collider>()!.IsEnabled = false;
        smoke.Stop();
        var order = glow.Get<SpriteRenderer>()!.Order + 2; // a cloud from beyond the engine stays behind it
        ParticlesPlayer.PlayParticlesSimple(Steam with { Order = order }, Node.ToWorld(new(0, 0.6f, 0)));
        goesOut.Play();
        TargetComplete();
    }

    /// <summary>It burns anew.</summary>
    public void ResetToolTarget()
    {
        (IsCompleted, Left) = (false, 1);
        shrinkTween.Stop();
        graphicsToShrink.Scale = Vector3.One;
        (graphicsToShrink.Active, glow.Active, Get<Collider>()!.IsEnabled) = (true, true, true);
        smoke.Play();
    }

    /// <summary>Without a sound.</summary>
    public void BeOut()
    {
        IsCompleted = true;
        Node.Active = false;
    }

    public static ParticleTemplate Steam => new(Effects.Dust.Effect with
    {
        Burst = 14,
        Life = (0.7f, 1.4f),
        Speed = (1, 3.2f),
        Direction = (40, 140),
        Size = (0.5f, 1.1f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.7f)),
    });

    private static ParticleEffect SmokeEffect => new()
    {
        Sprites = [Smoke],
        Colors = [Color.White.WithAlpha(0.7f)],
        Loops = true,
        Rate = 1.3f,
        Life = (1.8f, 2.6f),
        Speed = (0.8f, 1.3f),
        Direction = (75, 105),
        Size = (1, 1.6f),
        SizeOverLife = new(new(0, 0.6f), new(1, 1.7f)),
        AlphaOverLife = new(new(0, 0), new(0.2f, 1), new(1, 0)),
        Most = 6,
    };
}
