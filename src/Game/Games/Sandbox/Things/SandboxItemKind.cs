namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A kind of thing that the tray holds.</summary>
/// <param name="Name">In the narrator's lines, too.</param>
/// <param name="Size">In the town, of its drawing's size.</param>
public sealed record SandboxItemKind(string Name, float Size, AudioPlayerFunctionality Sound)
{
    private const float WumbleHeight = 2.5f; // as tall as the drawings of the others
    private static readonly Vector2 feet = new(128, 244);

    /// <summary>Tells it from all others.</summary>
    public string Id => Skin is { } skin ? $"{Name}-{skin}" : Name;

    public DrawingName Drawing { get; init; }

    /// <summary>Where it stands in its drawing.</summary>
    public Vector2 Feet { get; init; } = feet;

    /// <summary>Of its drawing, for one that was not made for the town.</summary>
    public float DrawingScale { get; init; } = 1;

    /// <summary>It is a Wumble, and has no drawing.</summary>
    public WumbleSkins? Skin { get; init; }

    /// <summary>Two of them make friends.</summary>
    public bool IsAlive { get; init; }

    public bool HasMotor { get; init; }

    /// <summary>To the right (1) or the left (-1) in its drawing, or to the child.</summary>
    public int Faces { get; init; }

    /// <summary>Half of its drawing's width that others leave free, in the town.</summary>
    public float Room => Size * (IsSlim ? 0.4f : HasMotor ? 1.3f : 0.9f);

    public bool IsSlim { get; init; }

    /// <summary>Cars would drive through it.</summary>
    public bool BlocksRoad { get; init; }

    /// <summary>For friends who want to go along.</summary>
    public Seats? Seats { get; init; }

    /// <summary>Shines from one tap to the next.</summary>
    public DrawingName? Light { get; init; }

    /// <summary>Comes out of its upper half when it is tapped.</summary>
    public ParticleEffect? Burst { get; init; }

    /// <summary>What it does when it is tapped; otherwise it only hops.</summary>
    public Func<SandboxDynamicItem, Motion>? Trick { get; init; }

    /// <summary>Shows it with its feet on the place of a new object.</summary>
    public Node Show(Node parent, float size, int order = 0)
    {
        var node = parent.Add("Picture");
        if (Skin is { } skin)
            node.AddWumbleNpc(Name, skin, height: WumbleHeight * size, order: order);
        else
            node.Put(Drawing, 960, 540, size * DrawingScale, order, Feet);
        return node;
    }
}
