using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>Who comes to the bar, and what flows there.</summary>
/// <param name="Neighbours">Flavours of nearly the same colour: only their fruit tells them apart. Where there are any, each drink has two of them.</param>
public sealed record MapData(
    IReadOnlyList<WumbleSkins> ValidWumbleSkins,
    IReadOnlyList<SlushieSpriteParticlePair> SlushieSpriteParticlePairs,
    IReadOnlyList<(SlushieSpriteParticlePair One, SlushieSpriteParticlePair Other)> Neighbours)
{
    public static SlushieSpriteParticlePair Strawberry { get; } = new("Strawberry", Drawn.SlushStrawberry, Drawn.TankStrawberry, Drawn.KnobStrawberry, Drawn.BlobStrawberry, Drawn.SplatStrawberry, Drawn.BitsStrawberry, Drawn.BurpStrawberry);

    public static SlushieSpriteParticlePair Cherry { get; } = new("Cherry", Drawn.SlushCherry, Drawn.TankCherry, Drawn.KnobCherry, Drawn.BlobCherry, Drawn.SplatCherry, Drawn.BitsCherry, Drawn.BurpCherry);

    public static SlushieSpriteParticlePair Orange { get; } = new("Orange", Drawn.SlushOrange, Drawn.TankOrange, Drawn.KnobOrange, Drawn.BlobOrange, Drawn.SplatOrange, Drawn.BitsOrange, Drawn.BurpOrange);

    public static SlushieSpriteParticlePair Peach { get; } = new("Peach", Drawn.SlushPeach, Drawn.TankPeach, Drawn.KnobPeach, Drawn.BlobPeach, Drawn.SplatPeach, Drawn.BitsPeach, Drawn.BurpPeach);

    public static SlushieSpriteParticlePair Kiwi { get; } = new("Kiwi", Drawn.SlushKiwi, Drawn.TankKiwi, Drawn.KnobKiwi, Drawn.BlobKiwi, Drawn.SplatKiwi, Drawn.BitsKiwi, Drawn.BurpKiwi);

    public static SlushieSpriteParticlePair Lime { get; } = new("Lime", Drawn.SlushLime, Drawn.TankLime, Drawn.KnobLime, Drawn.BlobLime, Drawn.SplatLime, Drawn.BitsLime, Drawn.BurpLime);

    public static SlushieSpriteParticlePair Lemon { get; } = new("Lemon", Drawn.SlushLemon, Drawn.TankLemon, Drawn.KnobLemon, Drawn.BlobLemon, Drawn.SplatLemon, Drawn.BitsLemon, Drawn.BurpLemon);

    public static SlushieSpriteParticlePair Blueberry { get; } = new("Blueberry", Drawn.SlushBlueberry, Drawn.TankBlueberry, Drawn.KnobBlueberry, Drawn.BlobBlueberry, Drawn.SplatBlueberry, Drawn.BitsBlueberry, Drawn.BurpBlueberry);

    public static SlushieSpriteParticlePair Ice { get; } = new("Ice", Drawn.SlushIce, Drawn.TankIce, Drawn.KnobIce, Drawn.BlobIce, Drawn.SplatIce, Drawn.BitsIce, Drawn.BurpIce);

    public static MapData Beach { get; } = new(
        [
            WumbleSkins.OrangeFluff, WumbleSkins.CandyFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff,
            WumbleSkins.SuperFluff, WumbleSkins.BeeFluff, WumbleSkins.LadyBug, WumbleSkins.MidnightFluff,
        ],
        [Strawberry, Orange, Lemon, Kiwi, Blueberry, Ice],
        []);

    public static MapData BeachOfNeighbours { get; } = Beach with
    {
        SlushieSpriteParticlePairs = [Strawberry, Cherry, Orange, Peach, Kiwi, Lime, Lemon, Blueberry, Ice],
        Neighbours = [(Strawberry, Cherry), (Orange, Peach), (Kiwi, Lime)],
    };
}
