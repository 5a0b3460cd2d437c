namespace Activities.ShakeThePattern;

/// <summary>A flavour, with all that shows it.</summary>
/// <param name="Slush">Its layers in the cup.</param>
/// <param name="Tank">What is in the machine.</param>
/// <param name="Blob">What falls out of it.</param>
/// <param name="Splat">What becomes of that without a cup.</param>
/// <param name="Bits">Three pieces of its fruit.</param>
public sealed record SlushieSpriteParticlePair(DrawingName Slush, DrawingName Tank, DrawingName Knob, DrawingName Blob, DrawingName Splat, DrawingName Bits)
{
    private static readonly string[] layers = ["bottom", "middle", "top"];
    private static readonly string[] pieces = ["bit-1", "bit-2", "bit-3"];

    public Sprite Layer(int number) => Session.Current.Get<Drawings>().Part(Slush, layers[number]);

    public IReadOnlyList<Sprite> ParticleSprites() => [.. pieces.Select(piece => Session.Current.Get<Drawings>().Part(Bits, piece))];

    public IEnumerable<Sprite> AllSprites() =>
        [.. Enumerable.Range(0, layers.Length).Select(Layer), .. ParticleSprites(), Tank, Knob, Blob, Splat];
}
