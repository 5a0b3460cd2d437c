namespace Wumbles.Analytics;

/// <summary>Where the app and its packages report custom events and page views.</summary>
public static class NobiBeacon
{
    public static void TrackEvent(string eventName, string? category, string? action, string? label, double? value = null, Action<int>? actionOnSent = null) =>
        NobiBeaconListener.TrackCustomEvent(eventName, category, action, label, value, actionOnSent);

    public static void TrackPageView(string? label, int? timeSpent = null) => NobiBeaconListener.TrackPageView(label, timeSpent);
}
