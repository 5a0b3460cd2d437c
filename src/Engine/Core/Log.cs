using System.Collections.Concurrent;

namespace Wumbles.Engine;

/// <summary>The numbers are the ones that listeners outside the engine expect.</summary>
public enum LogType
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Log = 3,
    Exception = 4,
}

public readonly record struct LogEntry(LogType Type, string Message, string Stack = "");

/// <summary>Front on the running session's log. May be called from any thread.</summary>
public static class Log
{
    public static void Info(string message) => Write(new(LogType.Log, message));

    public static void Warning(string message) => Write(new(LogType.Warning, message));

    public static void Error(string message) => Write(new(LogType.Error, message));

    /// <param name="where">What was running, for example the path of an object.</param>
    public static void Exception(Exception exception, string where = "")
    {
        var message = where.Length == 0 ? exception.Message : $"{where}: {exception.Message}";
        Write(new(LogType.Exception, $"{exception.GetType().Name}: {message}", exception.StackTrace ?? ""));
    }

    public static void Write(LogEntry entry)
    {
        if (Session.CurrentOrNull is { } session)
            session.LogBook.Write(entry);
        else
            Console.Error.WriteLine(entry.Message);
    }
}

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
