namespace Activities.ShakeThePattern;

/// <summary>A flavour. All that shows it is drawn under its name.</summary>
/// <param name="Name">As it is said.</param>
/// <param name="Neighbour">Has nearly the same colour: only the fruit tells them apart.</param>
public sealed record SlushieSpriteParticlePair(string Name, SlushieSpriteParticlePair? Neighbour = null)
{
    private static readonly string[] layers = ["bottom", "middle", "top"];
    private static readonly string[] pieces = ["bit-1", "bit-2", "bit-3"];

    private readonly string key = Name.ToLowerInvariant();

    public static string[] CloudParts { get; } = ["cloud", "face-asleep", "face-awake"];

    /// <summary>What is in the machine.</summary>
    public Sprite TankSprite => Part(new($"games/ShakeThePattern/tank-{key}"), "tank");

    public Sprite KnobSprite => new DrawingName($"games/ShakeThePattern/knob-{key}");

    /// <summary>What falls out of it.</summary>
    public Sprite BlobSprite => new DrawingName($"games/ShakeThePattern/blob-{key}");

    /// <summary>What becomes of that without a cup.</summary>
    public Sprite SplatSprite => Part(new($"games/ShakeThePattern/splat-{key}"), "splat");

    /// <summary>Pieces of its fruit.</summary>
    public IReadOnlyList<Sprite> ParticleSprites => [.. pieces.Select(piece => Part(new($"games/ShakeThePattern/bits-{key}"), piece))];

    /// <summary>What it leaves in the air.</summary>
    public DrawingName Burp => new($"games/ShakeThePattern/burp-{key}");

    public IReadOnlyList<Sprite> AllSprites => [.. layers.Select(SlushieSprite), .. ParticleSprites, .. CloudParts.Select(part => Part(Burp, part)), TankSprite, KnobSprite, BlobSprite, SplatSprite];

    /// <summary>In the cup.</summary>
    public Sprite SlushieSprite(SlushieLocationType location) => SlushieSprite(layers[location - SlushieLocationType.Bottom]);

    /// <summary>Without a line between them, two such layers would be taken for one.</summary>
    public bool LooksLike(SlushieSpriteParticlePair other) => this == other || Neighbour == other || other.Neighbour == this;

    private Sprite SlushieSprite(string layer) => Part(new($"games/ShakeThePattern/slush-{key}"), layer);

    private static Sprite Part(DrawingName drawing, string group) => Session.Current.Get<Drawings>().Part(drawing, group);
}
