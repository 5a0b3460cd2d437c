/*
 * Sets up the attribution service and passes events to it. AddInitEvent subscribes to AppConfig;
 * once the configuration is there, the handler gives key and secret to Init, which prepares
 * SingularSDK and sends "app_open". Events before that are dropped, not queued. OnStep sends
 * "first_open" a little later, during the first run only.
 */
using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>Starts the attribution service, if the app's configuration has a key for it.</summary>
public sealed class SingularWrapper : Singleton<SingularWrapper>
{
    private const long SESSION_TIMEOUT = 43200; // 12 hours

    private bool initialized;
    private bool first_open_tracked;
    private double first_open_timeout = 5;

    public static bool is_initialized => Instance is { initialized: true };

    public static void AddInitEvent() => AppConfig.OnConfigInitialized += AppConfig_OnConfigInitialized;

    public static void AppConfig_OnConfigInitialized()
    {
        // Unsubscribes first, so that one AddInitEvent leads to one start.
        AppConfig.OnConfigInitialized -= AppConfig_OnConfigInitialized;
        if (AppConfig.settings is { } settings)
            Instance?.Init(settings.singular_api_key, settings.singular_api_secret);
    }

    public static void TrackEvent(string _event)
    {
        if (is_initialized)
            SingularSDK.instance?.Event(_event);
    }

    /// <summary>
    /// Sends the ad itself and, at counts such as 10 or 20, an event named after the count, like
    /// "ad_finished_10".
    /// </summary>
    public static void TrackAdImpressionEvent(string _ad_network, string _ad_type, string? _count)
    {
        if (!is_initialized)
            return;
        SingularSDK.instance?.Event("ad_finished", ("ad_network", _ad_network), ("ad_type", _ad_type), ("finished_count", _count));
        TrackAdImpressionMilestoneEvents(_count);
    }

    public static void TrackAdImpressionMilestoneEvents(string? _count)
    {
        if (AdMilestones.IsReached(_count))
            TrackEvent("ad_finished_" + _count);
    }

    public static void AppOpenEvent() => TrackEvent("app_open");

    public static void FirstAppOpenEvent() => TrackEvent("first_open");

    public static void OnConversionValueUpdated(int value) => NobiLogger.Log($"Singular updated conversion value to {value}");

    public static void TrackAdFirst24hImpressions(int _days_since_install, string? _ad_impression_count)
    {
        if (AdMilestones.IsReachedOnFirstDay(_days_since_install, _ad_impression_count))
            TrackEvent("ad_finished_24h_" + _ad_impression_count);
    }

    /// <summary>
    /// Does nothing once it has succeeded. After a missing service or an empty key it leaves
    /// initialized false, so a later call can still start the service.
    /// </summary>
    public void Init(string _key, string _secret)
    {
        if (initialized)
            return;
        if (SingularSDK.instance is not { } service)
        {
            NobiLogger.LogError("SingularWrapper:Init: Singular SDK instance is null");
            return;
        }
        if (_key.Length == 0 || _secret.Length == 0)
        {
            service.StopAllTracking();
            return;
        }
        service.SessionTimeoutSec = SESSION_TIMEOUT;
        // An earlier call with an empty key or secret may have stopped tracking.
        if (service.IsAllTrackingStopped)
            service.ResumeAllTracking();
        (service.SingularAPIKey, service.SingularAPISecret) = (_key, _secret);
        // Rounded to whole units of 1024 and at least 1: 7900 gives 8, and 300 gives 1 instead of
        // 0.
        var gigabytes = Math.Max(1, (int)Math.Round(NobiTools.GetTotalAvailableMemory() / 1024.0));
        service.GlobalProperties["ram"] = gigabytes.ToString(CultureInfo.InvariantCulture);
        // Both privacy settings are made before the service starts.
        service.LimitDataSharing(true);
        service.TrackingUnder13();
        service.InitializeSingularSDK();
        // Has to precede AppOpenEvent, because TrackEvent drops everything while this is false.
        initialized = true;
        NobiLogger.Log("Singular initialized");
        AppOpenEvent();
    }

    /// <summary>
    /// The countdown from 5 begins only after Init has succeeded. The check comes before the
    /// subtraction, so the event goes out in the step after the time fell below zero.
    /// </summary>
    protected override void OnStep()
    {
        if (!initialized || first_open_tracked || !SavedData.first_run)
            return;
        if (first_open_timeout < 0)
        {
            // Held in memory only; on later starts it is SavedData.first_run that prevents a
            // repeat.
            first_open_tracked = true;
            FirstAppOpenEvent();
        }
        first_open_timeout -= Time.Delta;
    }
}
