using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>The client's own events with their short keys. A value that is missing leaves its key out but counts.</summary>
public static class DefaultEvents
{
    public const string FirstOpen = "first_open";

    private sealed class State
    {
        public readonly Dictionary<string, string?> ReusedDictionary = new(16);
        public double LastPageViewEventTime;
    }

    private static State Current => Session.Current.Get<State>();

    /// <summary>Emptied by each reader.</summary>
    public static Dictionary<string, string?> ReusedDictionary
    {
        get
        {
            var map = Current.ReusedDictionary;
            map.Clear();
            return map;
        }
    }

    /// <summary>Whole seconds over all runs.</summary>
    public static string TotalPlayTime => Text((long)SavedData.total_play_time);

    private static string ClientSeconds => Text((long)NobiBeaconWrapper.RealtimeSinceStartup);

    public static void TrackFirstOpen(Action<SendResult> callback) =>
        NobiBeaconWrapper.instance?.TryTrackEvent(FirstOpen, null, EventType.defaultEvent, callback, mandatory: true);

    public static void TrackAppOpen() => Track("app_open");

    public static void TrackSessionStart() => Track("session_start");

    /// <param name="session">The run that took so long, if not this one.</param>
    public static void TrackGameplayTime(double currentSessionTime, int? session = null)
    {
        var map = ReusedDictionary;
        map["t"] = TotalPlayTime;
        map["c"] = Text((long)currentSessionTime);
        Send("gameplay_time", map, session);
    }

    public static void TrackPingEvent(double currentSessionTime) =>
        Track("ping", ("t", TotalPlayTime), ("c", Text((long)currentSessionTime)));

    public static void TrackConfigLoaded(string source, int loadTime) => Track("app_config", ("u", source), ("t", Text(loadTime)));

    public static void TrackNobibeaconConfigLoaded(string url, int time) => Track("nobibeacon_config", ("u", url), ("t", Text(time)));

    public static void TrackDirirereConfigLoaded(string url, int time) => Track("dirirere_config", ("u", url), ("t", Text(time)));

    public static void TrackFPS(int seconds, int fps_total, int fps_minute) =>
        Track("fps", ("t", Text(seconds)), ("sf", Text(fps_total)), ("mf", Text(fps_minute)));

    public static void TrackLocationFPS(string source, int fps) => Track("fps_location", ("n", source), ("f", Text(fps)));

    /// <param name="timeSpent">In seconds. If left out, the time since the last page view without one.</param>
    public static void TrackPageView(string? label, int? timeSpent)
    {
        if (timeSpent == null)
        {
            // The client's clock begins anew when its configuration comes. What was before, as without consent, doesn't count.
            var now = NobiBeaconWrapper.RealTime;
            timeSpent = (int)Math.Min(now - Current.LastPageViewEventTime, NobiBeaconWrapper.RealtimeSinceStartup);
            Current.LastPageViewEventTime = now;
        }
        Track("page_view", ("l", label), ("t", Text(timeSpent.Value)));
    }

    public static void TrackAdLoaded(int adLoadTime, bool adLoadSuccess, string? loadFailReason, int loadAttempt, string? adNetworkName, string? adFormat) =>
        Track("ad_load", ("t", Text(adLoadTime)), ("s", adLoadSuccess ? "1" : "0"), ("e", adLoadSuccess ? null : loadFailReason),
            ("a", Text(loadAttempt)), ("n", adNetworkName), ("f", adFormat));

    public static void TrackAdFinishedEvent(string? network, string? source, string? format, string? location) =>
        Track("ad_finished", ("n", network), ("s", source), ("f", format), ("l", location));

    public static void TrackAdClickEvent(string? network, string? source, string? format, string? location) =>
        Track("ad_click", ("n", network), ("s", source), ("f", format), ("l", location));

    public static void TrackAdMisconfigurationEvent(string location, List<AppConfigAd> locationAds)
    {
        var campaigns = "";
        foreach (AppConfigAd? ad in locationAds) // as it came from the server
        {
            if (ad != null)
                campaigns += Text(ad.campaign_id) + ";";
            else if (!campaigns.Contains("hasNullCampaign", StringComparison.Ordinal))
                campaigns += "hasNullCampaign;";
        }
        Track("ad_misconfiguration", ("l", location), ("ta", Text(locationAds.Count)), ("acd", campaigns.Length > 0 ? campaigns : null));
    }

    public static void TrackAdImpression(string? adNetwork, string? adSource, string? adFormat, int impressionInSession, string? impressionLifetime, string? location, double impressionRevenue, string? currency) =>
        TrackPaidAd("ad_impression", adNetwork, adSource, adFormat, impressionInSession, impressionLifetime, location, impressionRevenue, currency);

    public static void TrackAdImpression(string? adNetwork, string? adFormat, int impressionInSession, string? impressionLifetime, string? location) =>
        Track("ad_impression", ("n", adNetwork), ("f", adFormat), ("i", Text(impressionInSession)), ("t", impressionLifetime),
            ("st", ClientSeconds), ("tt", TotalPlayTime), ("l", location));

    public static void TrackAdRevenue(string? adNetwork, string? adSource, string? adFormat, int impressionInSession, string? impressionLifetime, string? location, double impressionRevenue, string? currency) =>
        TrackPaidAd("ad_revenue", adNetwork, adSource, adFormat, impressionInSession, impressionLifetime, location, impressionRevenue, currency);

    public static void TrackInstall(InstallTrackerData data)
    {
        var map = ReusedDictionary;
        map["t"] = Text(data.Timestamp);
        map["k"] = data.Keyword;
        map["sa"] = data.SourceBundleId;
        map["ta"] = data.Target;
        map["r"] = data.Referrer;
        if (data.SourceABTestId != 0)
            map["sabid"] = Text(data.SourceABTestId);
        if (data.SourceABTestVariantId != 0)
            map["sabv"] = Text(data.SourceABTestVariantId);
        if (data.SourceVersion != 0)
            map["sv"] = Text(data.SourceVersion);
        Send("crosspromo_install", map);
    }

    public static void TrackDiriRereEvent(string? placement, string? subPlacement, string? panelLocation, string? action, string? category, string? label) =>
        Track("nbz", ("p", placement), ("sp", subPlacement), ("pl", panelLocation), ("a", action), ("c", category), ("l", label));

    public static void TrackDiriRereEventA(string? placement, string? subPlacement, string? panelLocation, string? action, string? category, string? label) =>
        Track("nbz_a", ("p", placement), ("sp", subPlacement), ("pl", panelLocation), ("a", action), ("c", category), ("l", label));

    public static void TrackDiriRereAgeFeedback(string? ageGroup, int answeredOnShowedCount) =>
        Track("dirirere_age_feedback", ("ag", ageGroup), ("sc", Text(answeredOnShowedCount)));

    public static void TrackCustomEvent(string eventName, string? category, string? action, string? label, double? value, Action<SendResult>? callback) =>
        TrackCustomEvent(new(eventName, category, action, label, value, callback), false);

    /// <summary>All of them in one post.</summary>
    public static void TrackCustomEvents(params CustomEventData[] customEvents)
    {
        foreach (var custom in customEvents)
            TrackCustomEvent(custom, true);
        if (NobiBeaconWrapper.IsInitialized)
            NobiBeaconWrapper.instance!.TrySendCachedEvents();
    }

    private static void TrackCustomEvent(CustomEventData custom, bool addToCacheOnly)
    {
        var map = ReusedDictionary;
        custom.PopulateDictionary(map, out var trimmed);
        NobiBeaconWrapper.instance?.TryTrackEvent(custom.eventName, map, EventType.customEvent, custom.callback, trimmed, addToCacheOnly: addToCacheOnly);
    }

    private static void TrackPaidAd(string name, string? network, string? source, string? format, int inSession, string? lifetime, string? location, double revenue, string? currency) =>
        Track(name, ("n", network), ("s", source), ("f", format), ("i", Text(inSession)), ("t", lifetime), ("st", ClientSeconds), ("tt", TotalPlayTime),
            ("l", location), ("r", revenue.ToString(NobiBeaconWrapper.DOUBLE_FORMAT_TEXT, CultureInfo.InvariantCulture)), ("c", currency));

    private static void Track(string name, params ReadOnlySpan<(string Key, string? Value)> parameters)
    {
        var map = ReusedDictionary;
        foreach (var (key, value) in parameters)
            map[key] = value;
        Send(name, map);
    }

    private static void Send(string name, Dictionary<string, string?> map, int? session = null) =>
        NobiBeaconWrapper.instance?.TryTrackEvent(name, map, EventType.defaultEvent, session: session);

    private static string Text(long value) => value.ToString(CultureInfo.InvariantCulture);
}
