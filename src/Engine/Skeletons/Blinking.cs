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

    public void Apply(Pose pose)
    {
        if (untilNext < 0 && HasOpenEyes(pose))
            blinks.Motion.Apply(-untilNext.Value, pose);
    }

    // Who laughs or sleeps has none. Loops, as this runs for each figure in each step: a lambda would be garbage.
    private bool HasOpenEyes(Pose pose)
    {
        foreach (var eye in blinks.Eyes)
        {
            if (!pose.Shown[eye])
                return false;
        }
        foreach (var lid in blinks.Lids)
        {
            if (pose.Shown[lid])
                return false;
        }
        return true;
    }

    /// <summary>Of its own, so that a game's seed still gives the same game.</summary>
    private sealed class Chance
    {
        public Random Random { get; } = new(Session.Current.Options.Seed);
    }
}
