/*
 * Forwards reports from static methods to the client that SetListener stored last. The client
 * lives in a Slot of the current session, so another session has its own. Nothing is queued: a
 * report made before SetListener, or after it was given null, is lost.
 */
namespace Wumbles.Analytics;

/// <summary>Hands every report to the one analytics client, or drops it while there is none.</summary>
public static class NobiBeaconListener
{
    private sealed class Slot
    {
        public INobiBeaconBaseListener? Listener;
    }

    /// <summary>
    /// Looked up at each report, so a change through SetListener counts from the next one on.
    /// </summary>
    private static INobiBeaconBaseListener? Listener => Session.Current.Get<Slot>().Listener;

    /// <summary>
    /// Replaces the client before it; null turns forwarding off.
    /// </summary>
    public static void SetListener(INobiBeaconBaseListener? listener) => Session.Current.Get<Slot>().Listener = listener;

    public static void TrackConfigLoaded(string source, int loadTime) => Listener?.TrackConfigLoaded(source, loadTime);

    public static void TrackFPS(int seconds, int fps_total, int fps_minute) => Listener?.TrackFPS(seconds, fps_total, fps_minute);

    public static void TrackLocationFPS(string source, int fps) => Listener?.TrackLocationFPS(source, fps);

    /// <summary>
    /// Without a client actionOnSent is not called from here, so a caller must not wait for it.
    /// </summary>
    public static void TrackCustomEvent(string eventName, string? category, string? action, string? label, double? value, Action<int>? actionOnSent) =>
        Listener?.TrackCustomEvent(eventName, category, action, label, value, actionOnSent);

    public static void TrackPageView(string? label, int? timeSpent) => Listener?.TrackPageView(label, timeSpent);

    public static void TrackAdLoaded(int adLoadTime, bool adLoadSuccess, string? loadFailReason, int loadAttempt, string adNetworkName, string adFormat) =>
        Listener?.TrackAdLoaded(adLoadTime, adLoadSuccess, loadFailReason, loadAttempt, adNetworkName, adFormat);

    public static void TrackDirirereConfigLoaded(string url, int time) => Listener?.TrackDirirereConfigLoaded(url, time);

    public static void TrackInstall(InstallTrackerData data) => Listener?.TrackInstall(data);

    public static void TrackAdFinished(string network, string? source, string format, string location) =>
        Listener?.TrackAdFinished(network, source, format, location);

    public static void TrackAdClick(string network, string? source, string format, string location) =>
        Listener?.TrackAdClick(network, source, format, location);

    public static void TrackAdMisconfiguration(string location, List<AppConfigAd> locationAds) =>
        Listener?.TrackAdMisconfiguration(location, locationAds);
}
