using System.Collections.Concurrent;

namespace Wumbles.Engine;

/// <summary>
/// Keeps the latest lines and hands each to the listeners at the start of the next step, on the game's thread.
/// </summary>
public sealed class LogBook
{
    private const int Kept = 2000;

    private readonly ConcurrentQueue<LogEntry> waiting = new();
    private readonly ConcurrentQueue<LogEntry> latest = new();

    public event Action<LogEntry>? Received;

    /// <summary>Called at once, on the thread that writes: for a file or a terminal.</summary>
    public Action<LogEntry>? Sink { get; set; }

    public IEnumerable<LogEntry> Latest => latest;

    public void Write(LogEntry entry)
    {
        Sink?.Invoke(entry);
        waiting.Enqueue(entry);
        latest.Enqueue(entry);
        while (latest.Count > Kept)
            latest.TryDequeue(out _);
    }

    internal void Deliver()
    {
        // Lines written by a listener wait for the next step, or a listener that logs would never end.
        for (var left = waiting.Count; left > 0 && waiting.TryDequeue(out var entry); left--)
            Tell(entry);
    }

    private void Tell(LogEntry entry)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Received))
        {
            try
            {
                listener(entry);
            }
            catch (Exception exception)
            {
                Received -= listener; // it would fail on the line about its failure too, for ever
                Write(new(LogType.Exception, $"A listener to the log failed and is left out: {exception.Message}", exception.StackTrace ?? ""));
            }
        }
    }
}
