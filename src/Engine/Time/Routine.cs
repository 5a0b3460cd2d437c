namespace Wumbles.Engine;

/// <summary>A running routine. Ends silently with its component's life.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator<Wait?>> parts = new();
    private readonly Component owner;
    private Wait? wait;
    private double until;

    internal Routine(Component owner, IEnumerator<Wait?> first)
    {
        this.owner = owner;
        parts.Push(first);
    }

    public bool IsRunning { get; private set; } = true;

    internal bool WaitsForEnd => wait is Wait.EndOfStepWait;

    /// <summary>Stopped from inside itself, its current stretch still runs to its next wait.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        owner.Routines?.Remove(this);
    }

    internal void Step(Clock clock)
    {
        if (!IsRunning)
            return;
        try
        {
            if (IsOver(clock))
                Advance(clock);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"routine of {owner}");
            Stop();
        }
    }

    private bool IsOver(Clock clock) => wait switch
    {
        // Half a step of tolerance: otherwise rounding decides whether a wait takes a step more.
        Wait.SecondsWait seconds => (seconds.Real ? clock.UnscaledNow : clock.Now) >= until - Clock.StepSeconds / 2,
        Wait.ConditionWait condition => condition.Condition(),
        _ => true,
    };

    internal void Advance(Clock clock)
    {
        while (IsRunning && parts.TryPeek(out var part))
        {
            if (!part.MoveNext())
            {
                parts.Pop();
                continue;
            }
            wait = part.Current;
            if (wait is Wait.PartWait inner)
            {
                parts.Push(inner.Part);
                continue;
            }
            if (wait is Wait.SecondsWait seconds)
                until = (seconds.Real ? clock.UnscaledNow : clock.Now) + seconds.Length;
            return;
        }
        Stop();
    }
}
