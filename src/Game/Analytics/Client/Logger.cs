using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>The client's notes for the developers' console.</summary>
internal static class Logger
{
    /// <summary>Only while the console is open.</summary>
    public static void LogInfo(FormattableString message)
    {
        if (DebugConsole.console_open)
            Write(message);
    }

    public static void LogRequest(FormattableString message) => Write(message);

    public static void LogError(FormattableString message) => Write(message);

    private static void Write(FormattableString message) => SDKDebug.LogFormattedString(SDKDebug.ServiceName.NobiBeacon, message);
}
