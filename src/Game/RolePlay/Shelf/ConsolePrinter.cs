namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows the latest lines of the log within a scene, for builders who look at nothing else.</summary>
public sealed class ConsolePrinter : Component
{
    private const int MostLines = 200;

    private readonly Queue<string> logBuffer = [];

    public required Label UiText { get; init; }

    protected override void OnEnabled() => Session.LogBook.Received += HandleLog;

    protected override void OnDisabled() => Session.LogBook.Received -= HandleLog;

    private void HandleLog(LogEntry entry)
    {
        foreach (var line in $"{entry.Message}\n{entry.Stack}".TrimEnd().Split('\n'))
            logBuffer.Enqueue(line);
        logBuffer.Enqueue("");
        while (logBuffer.Count > MostLines)
            logBuffer.Dequeue();
        UiText.Text = string.Join('\n', logBuffer);
    }
}
