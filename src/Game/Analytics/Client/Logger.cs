using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>The client's notes for the developers' console.</summary>
internal static class Logger
{
    private static readonly Color info = Color.Hex("#808080");
    private static readonly Color request = Color.Hex("#00FF00");
    private static readonly Color error = Color.Hex("#FF0000");

    /// <summary>Only while the console is open.</summary>
    public static void LogInfo(FormattableString message)
    {
        if (DebugConsole.console_open)
            Write(message, info);
    }

    public static void LogRequest(FormattableString message) => Write(message, request);

    public static void LogError(FormattableString message) => Write(message, error);

    private static void Write(FormattableString message, Color color) => SDKDebug.LogFormattedString(SDKDebug.ServiceName.NobiBeacon, message, color);
}
