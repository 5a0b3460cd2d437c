using System.Globalization;

namespace Wumbles.Desktop;

/// <summary>Warnings and errors, on the terminal and in a small file that a family can send to whoever helps them.</summary>
public sealed class TroubleLog(string folder, Func<DateTimeOffset> calendar)
{
    public const int MaxBytes = 200_000;

    private readonly string path = Path.Combine(folder, "trouble.log");
    private readonly Lock gate = new();

    /// <summary>From any thread. Never fails.</summary>
    public void Write(LogEntry entry)
    {
        if (entry.Type == LogType.Log)
            return;
        var text = string.Create(CultureInfo.InvariantCulture, $"{calendar():yyyy-MM-dd HH:mm:ss} {entry.Type}: {entry.Message}\n");
        if (entry.Stack.Length > 0)
            text += entry.Stack + "\n";
        lock (gate)
        {
            Try(() => Console.Error.Write(text)); // its terminal may be closed
            Try(() => Append(text));
        }
    }

    private void Append(string text)
    {
        if (new FileInfo(path) is { Exists: true, Length: > MaxBytes / 2 })
            File.Move(path, path + ".before", overwrite: true);
        SafeFile.Append(path, text);
    }

    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // There is no better place to tell it.
        }
    }
}
