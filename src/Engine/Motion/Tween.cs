namespace Wumbles.Engine;

/// <summary>A handle on a playing movement. It can never touch a later one.</summary>
public readonly struct Tween
{
    private readonly TweenRun? run;
    private readonly int number;

    internal Tween(TweenRun run) => (this.run, number) = (run, run.Number);

    public bool IsRunning => run != null && run.Number == number;

    /// <summary>Leaves everything as it is and does not call back.</summary>
    public void Stop()
    {
        if (IsRunning)
            run!.End();
    }

    /// <summary>Jumps to the end and calls back.</summary>
    public void Complete()
    {
        if (IsRunning)
            run!.Complete();
    }

    public bool IsPaused
    {
        get => IsRunning && run!.IsPaused;
        set
        {
            if (IsRunning)
                run!.IsPaused = value;
        }
    }

    /// <summary>Called when it has ended, but not when it was stopped.</summary>
    public Action? OnDone
    {
        get => IsRunning ? run!.OnDone : null;
        set
        {
            if (IsRunning)
                run!.OnDone = value;
        }
    }
}
