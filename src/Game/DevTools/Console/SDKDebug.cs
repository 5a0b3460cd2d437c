namespace Wumbles.DevTools;

/// <summary>Through this a service shows developers what it does, and learns whether one of them is testing it.</summary>
public static class SDKDebug
{
    private const int MostWaiting = 500;

    /// <summary>The names are part of saved keys.</summary>
    public enum ServiceName
    {
        NobiAds = 0,
        Chartboost = 1,
        SuperAwesome = 2,
        Kidoz = 3,
        IronSourceMediation = 4,
        AdMobMediation = 5,
        StatsTracker = 6,
        HuaweiAds = 7,
        NobiTools = 9,
        IronSourceAnalytics = 12,
        DeepLinking = 13,
        Mintegral = 16,
        OdeeoPlayOn = 17,
        Playwire = 18,
        NobiBeacon = 19,
        Adverty = 20,
        Gadsme = 21,
        MetaMediation = 22,
    }

    private sealed class State
    {
        public readonly List<ServiceName> Services = [];
        public readonly Queue<SDKLog> Waiting = new();
    }

    private static State Current => Session.Current.Get<State>();

    /// <summary>Those that have said that they are there, in that order.</summary>
    public static IReadOnlyList<ServiceName> activated_debug_services => Current.Services;

    /// <summary>Lines that no page has shown yet, the oldest first.</summary>
    internal static Queue<SDKLog> Waiting => Current.Waiting;

    public static void InitDebugService(ServiceName _service_name)
    {
        Current.Services.Add(_service_name);
        DebugConsole.instance?.console.content_sdk_debugging.InitDebugEntry(_service_name);
    }

    public static void Log(ServiceName _service_name, string _message) => LogFormattedString(_service_name, $"{_message}");

    /// <summary>For what is logged often: it becomes text only when someone looks.</summary>
    public static void LogFormattedString(ServiceName _service_name, FormattableString _message, Color? _color = null)
    {
        Waiting.Enqueue(new(_service_name, _message, Session.Current.Clock.Calendar().LocalDateTime, _color));
        if (Waiting.Count > MostWaiting)
            Waiting.Dequeue();
    }

    public static bool IsServiceInTestMode(ServiceName _service_name) => SavedData.GetIntOrDefault(KeyOf(_service_name)) == 1;

    /// <summary>Services read it when they start.</summary>
    public static void SetTestMode(ServiceName service, bool enabled) => SavedData.SetInt(KeyOf(service), enabled ? 1 : 0);

    private static string KeyOf(ServiceName service) => $"SDKDebugging_{service}_enabled";
}

/// <summary>A line that a service has noted.</summary>
public sealed record SDKLog(SDKDebug.ServiceName service_name, FormattableString formattedMessage, DateTime date, Color? color = null)
{
    public string Message => FormattableString.Invariant(formattedMessage);
}
