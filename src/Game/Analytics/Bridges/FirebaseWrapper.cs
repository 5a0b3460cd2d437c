/*
 * Gathers events for the outside analytics service and holds them back until the configuration is
 * loaded. ValidAwake starts Initialize, which waits for AppConfig, asks GoogleAnalytics whether
 * collection is allowed, and then works off the queue. The public methods build names and
 * parameters and nearly all end in LogEvent, which queues, sends or drops. The state belongs to
 * the session, not to this component, so the static methods need no Instance.
 */
using Firebase.Analytics;

namespace Wumbles.Analytics;

/// <summary>Starts the outside analytics service when the app's configuration is there; events wait until then.</summary>
public sealed class FirebaseWrapper : Singleton<FirebaseWrapper>
{
    private const string CUSTOM_EVENT_NAME = "custom_event";

    // Without a configuration the events of a whole day would pile up.
    private const int MostWaiting = 200;

    private sealed class State
    {
        public readonly Queue<(string Name, (string, object?)[] Parameters)> Waiting = new();
        public bool Initialized;
        public bool Enabled;
    }

    private static State Current => Session.Current.Get<State>();

    public static bool is_initialized => Current.Initialized;

    public static bool analytics_enabled => Current.Enabled;

    public static void TrackEvent(string category, string action, string label, double value) =>
        LogEvent(CUSTOM_EVENT_NAME, ("category", category), ("action", action), ("label", label), ("value", value));

    /// <summary>Dropped while the service isn't ready.</summary>
    public static void TrackGenericEvent(string name)
    {
        if (is_initialized)
            LogEvent(name);
    }

    /// <summary>
    /// Unlike the overload with a name alone, this one waits in the queue when the service isn't
    /// ready.
    /// </summary>
    public static void TrackGenericEvent(string name, string parameter, string value) => LogEvent(name, (parameter, value));

    public static void TrackAdImpressionEvent(string ad_network, string ad_type, string? count, ImpressionData? impression_data = null)
    {
        (string, object?)[] parameters = [("ad_network", ad_network), ("ad_type", ad_type), ("finished_count", count)];
        if (impression_data is { } data)
        {
            parameters = [.. parameters, ("ad_platform", data.ad_platform), ("ad_source", data.ad_source), ("ad_unit_name", data.ad_unit_name),
                ("ad_format", data.ad_format), ("currency", "USD"), ("revenue", data.value)];
        }
        // A count of "20" sends "ad_finished" and then "ad_finished_20"; "21" sends only the
        // first.
        LogEvent("ad_finished", parameters);
        if (AdMilestones.IsReached(count))
            LogEvent("ad_finished_" + count);
    }

    public static void TrackAdImpressionDay(string day) => LogEvent("ad_impression_day", ("day", day));

    /// <summary>
    /// On day 0 a count of "4" gives "ad_finished_24h_4"; from day 1 on nothing is sent.
    /// </summary>
    public static void TrackAdFirst24hImpressions(int days_since_install, string? ad_impression_count)
    {
        if (AdMilestones.IsReachedOnFirstDay(days_since_install, ad_impression_count))
            LogEvent("ad_finished_24h_" + ad_impression_count);
    }

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        NobiLogger.Log("Initializing Firebase Analytics");
        Run(Initialize());
    }

    private static IEnumerator<Wait?> Initialize()
    {
        // Looks once a second of real time. If the configuration never loads, this never ends and
        // events stay in the queue.
        while (AppConfig.state != AppConfig.STATE_LOADED)
            yield return Wait.RealSeconds(1);
        var state = Current;
        state.Enabled = GoogleAnalytics.CanSendEvent();
        FirebaseAnalytics.SetAnalyticsCollectionEnabled(state.Enabled);
        NobiLogger.Log("Firebase Analytics initialized");
        // Has to come before the loop: otherwise LogEvent would put each event back into the queue
        // and the loop would never finish. Enabled must be set by now too, or the waiting events
        // would be dropped.
        state.Initialized = true;
        while (state.Waiting.TryDequeue(out var waiting))
            LogEvent(waiting.Name, waiting.Parameters);
    }

    private static void LogEvent(string name, params (string, object?)[] parameters)
    {
        var state = Current;
        if (!state.Initialized)
        {
            // A full queue gives up its oldest event, so the latest 200 remain.
            if (state.Waiting.Count == MostWaiting)
                state.Waiting.Dequeue();
            state.Waiting.Enqueue((name, parameters));
        }
        else if (state.Enabled)
        {
            FirebaseAnalytics.LogEvent(name, parameters);
        }
    }
}
