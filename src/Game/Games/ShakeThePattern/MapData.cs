using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>Who comes to the bar, and what flows there.</summary>
public sealed record MapData(IReadOnlyList<WumbleSkins> ValidWumbleSkins, IReadOnlyList<SlushieSpriteParticlePair> SlushieSpriteParticlePairs)
{
    public static SlushieSpriteParticlePair Orange { get; } = new(Drawn.SlushOrange, Drawn.TankOrange, Drawn.KnobOrange, Drawn.BlobOrange, Drawn.SplatOrange, Drawn.BitsOrange);

    public static SlushieSpriteParticlePair Lemon { get; } = new(Drawn.SlushLemon, Drawn.TankLemon, Drawn.KnobLemon, Drawn.BlobLemon, Drawn.SplatLemon, Drawn.BitsLemon);

    public static MapData Beach { get; } = new(
        [
            WumbleSkins.OrangeFluff, WumbleSkins.CandyFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff,
            WumbleSkins.SuperFluff, WumbleSkins.BeeFluff, WumbleSkins.LadyBug, WumbleSkins.MidnightFluff,
        ],
        [
            new(Drawn.SlushStrawberry, Drawn.TankStrawberry, Drawn.KnobStrawberry, Drawn.BlobStrawberry, Drawn.SplatStrawberry, Drawn.BitsStrawberry),
            Orange,
            Lemon,
            new(Drawn.SlushKiwi, Drawn.TankKiwi, Drawn.KnobKiwi, Drawn.BlobKiwi, Drawn.SplatKiwi, Drawn.BitsKiwi),
            new(Drawn.SlushBlueberry, Drawn.TankBlueberry, Drawn.KnobBlueberry, Drawn.BlobBlueberry, Drawn.SplatBlueberry, Drawn.BitsBlueberry),
            new(Drawn.SlushIce, Drawn.TankIce, Drawn.KnobIce, Drawn.BlobIce, Drawn.SplatIce, Drawn.BitsIce),
        ]);
}
