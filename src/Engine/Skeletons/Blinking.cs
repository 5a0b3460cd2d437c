namespace Wumbles.Engine;

/// <summary>How a figure blinks, whatever clip it plays.</summary>
/// <param name="Eyes">Slots that it shuts.</param>
/// <param name="Lids">Slots that it shows meanwhile.</param>
internal sealed record Blinks(Clip Motion, float ShortestPause, float LongestPause, int[] Eyes, int[] Lids);

/// <summary>Shuts a figure's eyes now and then. Each has its own times, or all who play the same clip would blink as one.</summary>
internal sealed class Blinking(Blinks blinks)
{
    private float? untilNext;

    public void Advance(float seconds)
    {
        var chance = Session.Current.Get<Chance>().Random;
        untilNext = (untilNext ?? chance.Range(0, blinks.LongestPause)) - seconds;
        if (untilNext < -blinks.Motion.Seconds)
            untilNext = chance.Range(blinks.ShortestPause, blinks.LongestPause);
    }

    /// <summary>Who laughs or sleeps has no open eyes to shut.</summary>
    public void Apply(Pose pose)
    {
        if (untilNext < 0 && Array.TrueForAll(blinks.Eyes, eye => pose.Shown[eye]) && !Array.Exists(blinks.Lids, lid => pose.Shown[lid]))
            blinks.Motion.Apply(-untilNext.Value, pose);
    }

    /// <summary>Of its own, so that a game's seed still gives the same game.</summary>
    private sealed class Chance
    {
        public Random Random { get; } = new(Session.Current.Options.Seed);
    }
}
