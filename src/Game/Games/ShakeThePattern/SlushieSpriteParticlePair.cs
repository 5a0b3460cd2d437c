namespace Activities.ShakeThePattern;

/// <summary>A flavour, with all that shows it.</summary>
/// <param name="Name">As it is said.</param>
/// <param name="Slush">Its layers in the cup.</param>
/// <param name="Tank">What is in the machine.</param>
/// <param name="Blob">What falls out of it.</param>
/// <param name="Splat">What becomes of that without a cup.</param>
/// <param name="Bits">Three pieces of its fruit.</param>
/// <param name="Burp">What it leaves in the air.</param>
public sealed record SlushieSpriteParticlePair(string Name, DrawingName Slush, DrawingName Tank, DrawingName Knob, DrawingName Blob, DrawingName Splat, DrawingName Bits, DrawingName Burp)
{
    private static readonly string[] layers = ["bottom", "middle", "top"];
    private static readonly string[] pieces = ["bit-1", "bit-2", "bit-3"];

    public static string[] CloudParts { get; } = ["cloud", "face-asleep", "face-awake"];

    public Sprite TankSprite => Part(Tank, "tank");

    public Sprite SplatSprite => Part(Splat, "splat");

    public IReadOnlyList<Sprite> ParticleSprites => [.. pieces.Select(piece => Part(Bits, piece))];

    public IReadOnlyList<Sprite> AllSprites => [.. layers.Select(layer => Part(Slush, layer)), .. ParticleSprites, .. CloudParts.Select(part => Part(Burp, part)), TankSprite, Knob, Blob, SplatSprite];

    /// <param name="number">From the bottom up.</param>
    public Sprite Layer(int number) => Part(Slush, layers[number]);

    private static Sprite Part(DrawingName drawing, string group) => Session.Current.Get<Drawings>().Part(drawing, group);
}
