namespace Activities.ShakeThePattern;

/// <summary>The flavours of a bar.</summary>
public sealed record SlushieSpriteParticlePairData(IReadOnlyList<SlushieSpriteParticlePair> SlushieSpriteParticlePairs)
{
    public static SlushieSpriteParticlePair Strawberry { get; } = new("Strawberry");

    public static SlushieSpriteParticlePair Orange { get; } = new("Orange");

    public static SlushieSpriteParticlePair Lemon { get; } = new("Lemon");

    public static SlushieSpriteParticlePair Kiwi { get; } = new("Kiwi");

    public static SlushieSpriteParticlePairData All { get; } = new(
    [
        Strawberry, new("Cherry", Strawberry), Orange, new("Peach", Orange), Lemon, Kiwi, new("Lime", Kiwi), new("Blueberry"), new("Ice"),
    ]);
}
