namespace Wumbles.Sdk;

/// <summary>
/// Finds out when the game takes no step for a while. It counts its own looks, not the clock: while the computer sleeps, it
/// doesn't look either.
/// </summary>
public sealed class Watchdog : IDisposable
{
    private const int MillisecondsBetweenLooks = 500;

    private readonly Session session;
    private readonly Action<string> report;
    private readonly int timeout;
    private readonly Timer timer;
    private volatile bool isResting;
    private long latestStep = -1;
    private int looksWithoutStep;

    /// <param name="timeout">In milliseconds.</param>
    /// <param name="report">Called from another thread, once for each time that the game stood still.</param>
    public Watchdog(Session session, int timeout, Action<string> report)
    {
        (this.session, this.timeout, this.report) = (session, timeout, report);
        session.Paused += Rest;
        timer = new(_ => Look(), null, MillisecondsBetweenLooks, MillisecondsBetweenLooks);
    }

    /// <summary>One look. The game may rest on purpose, as with a minimised window.</summary>
    public void Look()
    {
        var step = session.Clock.Step;
        looksWithoutStep = step == latestStep && !isResting ? looksWithoutStep + 1 : 0;
        latestStep = step;
        if (looksWithoutStep == timeout / MillisecondsBetweenLooks)
            report($"No step for {timeout} ms, after step {step}.");
    }

    public void Dispose()
    {
        timer.Dispose();
        session.Paused -= Rest;
    }

    private void Rest(bool isPaused) => isResting = isPaused;
}
