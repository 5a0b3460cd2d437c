namespace Activities.ShakeThePattern;

/// <summary>Who comes to the bar, and what flows there.</summary>
public sealed record MapData(IReadOnlyList<WumbleSkins> ValidWumbleSkins, SlushieSpriteParticlePairData SlushieSpriteParticlePairData)
{
    public static MapData Beach { get; } = new(
        [
            WumbleSkins.OrangeFluff, WumbleSkins.CandyFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff,
            WumbleSkins.SuperFluff, WumbleSkins.BeeFluff, WumbleSkins.LadyBug, WumbleSkins.MidnightFluff,
        ],
        SlushieSpriteParticlePairData.All);

    /// <summary>All come once before anybody comes again, and who is left waits for the next visit.</summary>
    public WumbleSkins GetRandomValidWumbleSkin() =>
        ValidWumbleSkins.Count == 0 ? WumbleSkins.MidnightFluff : Session.Current.Random.PickInTurn("ShakeThePattern_Guest", ValidWumbleSkins);
}
