namespace Wumbles.DevTools;

/// <summary>A line of the engine's log, as the console keeps it.</summary>
public sealed record DebugLog(string logString, string stackTrace, LogType type, string sceneName, DateTime time)
{
    public static DebugLog Now(string logString, string stackTrace, LogType type)
    {
        var session = Session.Current;
        return new(logString, stackTrace, type, session.Scene.Name, session.Clock.Calendar().LocalDateTime);
    }
}

/// <summary>Collects the log from the start of the program, as what went wrong often did so before anyone looked.</summary>
public sealed partial class DebugConsole
{
    private const int MostWaitingLogs = 500;

    /// <summary>To be called first of all.</summary>
    public static void RegisterLogs()
    {
        if (Current.IsListening)
            return;
        Current.IsListening = true;
        Session.Current.LogBook.Received += static entry => HandleLogs(entry.Message, entry.Stack, entry.Type);
    }

    public static void HandleLogs(string _logString, string _stackTrace, LogType _type)
    {
        var log = DebugLog.Now(_logString, _stackTrace, _type);
        if (console_open && Instance != null)
        {
            Instance.console.HandleLog(log);
            return;
        }
        var waiting = Current.LogsQueue;
        waiting.Enqueue(log);
        if (waiting.Count > MostWaitingLogs)
            waiting.Dequeue();
    }

    private void ShowWaitingLogs()
    {
        while (Current.LogsQueue.TryDequeue(out var log))
            console.HandleLog(log);
    }
}
