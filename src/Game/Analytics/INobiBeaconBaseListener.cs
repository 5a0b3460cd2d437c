/*
 * Sets out the calls an analytics client must answer, covering configuration, frame rates, custom
 * events, page views, installs and ads. A client takes part once it is given to
 * NobiBeaconListener.SetListener, whose methods of the same names pass their arguments on
 * unchanged.
 */
namespace Wumbles.Analytics;

/// <summary>What the analytics client takes in.</summary>
public interface INobiBeaconBaseListener
{
    /// <param name="loadTime">In milliseconds.</param>
    void TrackConfigLoaded(string source, int loadTime);

    void TrackFPS(int seconds, int fps_total, int fps_minute);

    /// <summary>
    /// SceneFPSTracker gives the location's name as source, and as fps the rounded average of its
    /// measurement.
    /// </summary>
    void TrackLocationFPS(string source, int fps);

    /// <param name="actionOnSent">Receives how the sending ended.</param>
    void TrackCustomEvent(string eventName, string? category, string? action, string? label, double? value, Action<int>? actionOnSent);

    /// <param name="timeSpent">In seconds.</param>
    void TrackPageView(string? label, int? timeSpent);

    /// <param name="adLoadTime">In milliseconds.</param>
    void TrackAdLoaded(int adLoadTime, bool adLoadSuccess, string? loadFailReason, int loadAttempt, string adNetworkName, string adFormat);

    void TrackDirirereConfigLoaded(string url, int time);

    void TrackInstall(InstallTrackerData data);

    void TrackAdFinished(string network, string? source, string format, string location);

    void TrackAdClick(string network, string? source, string format, string location);

    void TrackAdMisconfiguration(string location, List<AppConfigAd> locationAds);
}
