using System.Diagnostics;

namespace Wumbles.Desktop;

/// <summary>Tells when steps of the game are due: sixty a second, however fast the display and the computer are.</summary>
internal sealed class Beat
{
    /// <summary>
    /// After a hitch the game goes on where it was, rather than racing to catch up. With ten pictures a second it still keeps
    /// its time, or faces would go on talking when the loudspeaker has said all.
    /// </summary>
    private const int MaxStepsAtOnce = 6;

    /// <summary>While nobody plays and nothing moves, the game is looked at fifteen times a second.</summary>
    private const int StepsAtRest = 4;

    /// <summary>Half a step: a quick tap must not begin and end between two looks at the mouse.</summary>
    private const double LongestSleep = Clock.StepSeconds / 2;

    private const double ShortestSleep = 0.0005;

    private long last;
    private double owed;
    private int together = 1;
    private bool hasSlept;

    /// <summary>The game stood still until now.</summary>
    public void Skip(long now) => last = now;

    /// <param name="isAtRest">Steps come some at a time.</param>
    /// <returns>How many are due.</returns>
    public int Count(long now, bool isAtRest)
    {
        var steps = Stopwatch.GetElapsedTime(last, now).TotalSeconds * Clock.StepsPerSecond;
        last = now;
        if (!hasSlept && Math.Abs(steps - 1) < 0.05)
            steps = 1; // where a display of 60 pictures a second sets the beat, each gets one step, though the beat wavers a little
        owed = Math.Min(owed + steps, MaxStepsAtOnce);
        together = isAtRest ? StepsAtRest : 1;
        var due = owed < together ? 0 : (int)owed;
        owed -= due;
        return due;
    }

    /// <returns>How long nothing is to be done. The next step may take several such pauses.</returns>
    public TimeSpan Pause(long now)
    {
        var rest = (together - owed) / Clock.StepsPerSecond - Stopwatch.GetElapsedTime(last, now).TotalSeconds;
        hasSlept = rest > ShortestSleep;
        return hasSlept ? TimeSpan.FromSeconds(Math.Min(rest, together == 1 ? LongestSleep : 2 * LongestSleep)) : default;
    }
}
