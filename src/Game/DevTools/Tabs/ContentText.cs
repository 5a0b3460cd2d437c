/*
 * Shows lines of text in one of three roles chosen by kind: versions, the app's log, or the
 * services' notes. Lines come in through the AddLog overloads; the notes are instead pulled from
 * SDKDebug.Waiting when the tab is shown and on each step. The entries queue holds the oldest
 * first, and Trim cuts from that end. Copying and saving don't use this queue but
 * LogEntry.instances, which spans the tabs.
 */
using System.Globalization;
using Wumbles.Ads;

namespace Wumbles.DevTools;

public enum TextKind
{
    Versions,

    /// <summary>The app's log and what commands answer.</summary>
    Logs,

    /// <summary>What the services note for developers.</summary>
    SDKLogs,
}

/// <summary>A list of texts, the newest at the bottom.</summary>
public sealed class ContentText(TextKind kind) : ConsoleTab
{
    private const int rows_limit = 50;
    private const int HiddenLimit = 500; // more than that nobody reads, and an open console may be forgotten
    private const int StepsToSettle = 3; // until new lines have taken their size

    // By type of the engine's log: error, assert, warning, log, exception.
    private static readonly Color[] log_colors =
        [Color.Hex("#FF8080"), Color.Hex("#FFB070"), Color.Hex("#FFE070"), ConsoleParts.TextColor, Color.Hex("#FF8080")];

    private readonly Queue<LogEntry> entries = new();
    private Label? stop_button_text;
    private DebugLog? lastDebugLog;
    private LogEntry? lastLogEntry;
    private int shouldScrollDown;

    private static Console? Window => DebugConsole.instance?.console;

    public LogEntry AddLog(string _text, Color _color, SDKDebug.ServiceName? _service = null)
    {
        var entry = AddEntry(_text, _color, _service);
        entries.Enqueue(entry);
        // A hidden tab is trimmed here, to the looser limit; once shown, OnStep brings it down to
        // 50.
        if (!IsActiveAndEnabled)
            Trim(HiddenLimit);
        else if (IsNearBottom)
            shouldScrollDown = StepsToSettle;
        return entry;
    }

    public void AddLog(DebugLog _log)
    {
        var text = $"{_log.logString}\n{_log.stackTrace}{_log.sceneName}\n{Time(_log.time)}\n";
        // Only a repeat of the line just before is counted: A, A, B, A gives A twice on one entry,
        // then B, then a new A. The entry may have been trimmed since, hence Exists.
        if (lastDebugLog != null && lastLogEntry.Exists() && _log.logString == lastDebugLog.logString && _log.stackTrace == lastDebugLog.stackTrace)
        {
            lastLogEntry.IncreaseCounter();
            // The text is replaced so that it shows the time of the latest repeat.
            lastLogEntry.UpdateText(text);
            return;
        }
        lastDebugLog = _log;
        lastLogEntry = AddLog(text, log_colors[(int)_log.type]);
    }

    /// <summary>What a command answers.</summary>
    public void AddOutput(string _text) => AddLog(_text, log_colors[(int)LogType.Log]);

    /// <summary>
    /// Takes the services' notes if debug is true, all other entries if false.
    /// </summary>
    public static string GetContentText(bool debug) =>
        string.Concat(LogEntry.instances.Where(entry => entry is SDKDebuggingLogEntry == debug).Select(entry => entry.full_text + "\n"));

    /// <summary>
    /// Not a plain read: it first sends the ad settings and state to the console's log, ahead of
    /// collecting the text. Without loaded settings only the state is sent.
    /// </summary>
    public string GetLogsText()
    {
        if (AppConfig.settings is { } settings)
        {
            PrintLog($"AppConfig.settings.ads_enabled: {settings.ads_enabled}");
            PrintLog($"AppConfig.settings.rewarded_ads_enabled: {settings.rewarded_ads_enabled}");
            PrintLog($"AppConfig.settings.interstitial_ads_enabled: {settings.interstitial_ads_enabled}");
        }
        PrintLog(string.Create(CultureInfo.InvariantCulture, $"AdServices.state: {AdServices.state}"));
        return GetContentText(false);
    }

    public void CopyLogs(bool debug_logs)
    {
        Session.Get<Clipboard>().Write(debug_logs ? GetContentText(true) : GetLogsText());
        NobiLogger.Log("Logs were coppied");
    }

    public void SaveLogs(bool debug_logs)
    {
        // Windows allows no colon in file names, so 14:05 becomes 14-05 there. Two saves within
        // the same minute get the same path.
        var time = Session.Clock.Calendar().LocalDateTime.ToString(OperatingSystem.IsWindows() ? "HH-mm" : "HH:mm", CultureInfo.InvariantCulture);
        var path = Path.Combine(Session.Options.DataFolder, $"_{SystemUtils.GetBundleID()}_{time}{(debug_logs ? "_sdk_logs" : "_logs")}.txt");
        FileWrapper.WriteFileAsync(path, debug_logs ? GetContentText(true) : GetLogsText(), code =>
        {
            if (code == FileTaskCode.Success)
                NobiLogger.Log("Logs were saved in: " + path);
            else
                NobiLogger.LogError("Logs could not be saved in: " + path);
        });
    }

    /// <summary>
    /// The flag belongs to the console window; the caption names what the next press will do.
    /// </summary>
    public void ChangePauseState()
    {
        if (Window is not { } window)
            return;
        window.logsActive = !window.logsActive;
        stop_button_text?.Text = window.logsActive ? "Pause Logs" : "Continue Logs";
    }

    public static void ClearWarningIndicator() => Window?.GetButtonForTab("Logs")?.WarningEnabled = false;

    protected override void Build()
    {
        if (kind == TextKind.Versions)
            return;
        var isSDKLogs = kind == TextKind.SDKLogs;
        if (!isSDKLogs)
        {
            // Takes the caption from the flag, as the logs may have been paused before this was
            // built. Without a window it reads "Pause Logs".
            stop_button_text = Tools.AddButton(Window?.logsActive == false ? "Continue Logs" : "Pause Logs", ChangePauseState).Caption;
            Tools.AddButton("Clear Warning", ClearWarningIndicator);
        }
        Tools.AddButton("Copy Logs", () => CopyLogs(isSDKLogs));
        Tools.AddButton("Save Logs", () => SaveLogs(isSDKLogs));
    }

    protected override void OnShown()
    {
        AddWaitingLogs();
        shouldScrollDown = StepsToSettle;
    }

    protected override void OnStep()
    {
        // Trimmed before the waiting notes are added, so a burst can stand above 50 until the next
        // step.
        Trim(rows_limit);
        AddWaitingLogs();
        if (shouldScrollDown == 0)
            return;
        shouldScrollDown--;
        View.VerticalPosition = 0;
    }

    private static string Time(DateTime time) => time.ToString(DebugConsole.TimeFormat, CultureInfo.InvariantCulture);

    private static void PrintLog(string text) => Window?.HandleLog(DebugLog.Now(text, "", LogType.Log));

    private void AddWaitingLogs()
    {
        // Only the notes' tab may empty the queue; another kind would take the notes away from it.
        if (kind != TextKind.SDKLogs)
            return;
        while (SDKDebug.Waiting.TryDequeue(out var log))
            AddLog($"{log.Message}\n{Time(log.date)}\n", log.color ?? ConsoleParts.TextColor, log.service_name);
    }

    private void Trim(int limit)
    {
        // Taking an entry out of the queue doesn't take it off the list, so both are done
        // together.
        while (entries.Count > limit)
            entries.Dequeue().Remove();
    }
}
