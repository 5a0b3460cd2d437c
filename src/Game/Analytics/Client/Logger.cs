using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>The client's notes for the developers' console.</summary>
internal static class Logger
{
    /// <summary>Only while the console is open.</summary>
    public static void LogInfo(FormattableString message)
    {
        if (DebugConsole.console_open)
            Write("808080", message);
    }

    public static void LogRequest(FormattableString message) => Write("00FF00", message);

    public static void LogError(FormattableString message) => Write("FF0000", message);

    private static void Write(string color, FormattableString message) =>
        SDKDebug.Log(SDKDebug.ServiceName.NobiBeacon, $"<color=#{color}>{FormattableString.Invariant(message)}</color>");
}
