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
    public WumbleSkins GetRandomValidWumbleSkin()
    {
        if (ValidWumbleSkins.Count == 0)
            return WumbleSkins.MidnightFluff;
        var bars = Session.Current.Get<WaitingGuests>().Bars;
        if (!bars.TryGetValue(this, out var waiting))
            bars[this] = waiting = [];
        if (waiting.Count == 0)
            waiting.AddRange(ValidWumbleSkins);
        var skin = Session.Current.Random.Pick(waiting);
        waiting.Remove(skin);
        return skin;
    }

    private sealed class WaitingGuests
    {
        public readonly Dictionary<MapData, List<WumbleSkins>> Bars = [];
    }
}
