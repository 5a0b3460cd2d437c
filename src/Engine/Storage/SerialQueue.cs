namespace Wumbles.Engine;

/// <summary>Runs work on background threads, one piece after the other, in the order given.</summary>
public sealed class SerialQueue
{
    private readonly Lock gate = new();
    private Task last = Task.CompletedTask;

    /// <summary>True while nothing waits or runs.</summary>
    public bool IsIdle
    {
        get
        {
            lock (gate)
                return last.IsCompleted;
        }
    }

    /// <summary>A piece that throws ends only its own task.</summary>
    public Task<T> Run<T>(Func<T> work)
    {
        lock (gate)
        {
            var task = last.ContinueWith(_ => work(), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
            last = task;
            return task;
        }
    }

    public Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    /// <summary>Waits until all that was given so far is done.</summary>
    /// <returns>False when that took longer.</returns>
    public bool Drain(TimeSpan limit)
    {
        Task task;
        lock (gate)
            task = last;
        return Task.WhenAny(task).Wait(limit);
    }
}
