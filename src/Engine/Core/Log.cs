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

public readonly record struct LogEntry(LogType Type, string Message, string Stack = "")
{
    /// <summary>The message, and for an exception the line that it came from, outside the engine.</summary>
    public string Story => Stack.Split('\n').FirstOrDefault(static line => line.Contains(":line ") && !line.Contains(" Wumbles.Engine.")) is { } place
        ? $"{Message}\n{place.TrimEnd()}"
        : Message;
}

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
