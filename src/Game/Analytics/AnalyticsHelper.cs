/*
 * Passes impressions and revenue of ads to the trackers in three lists, which are reached through
 * the current session. Callers name the services they want as Trackers flags, and IsAmong tests
 * each tracker against them. TrackAdImpressions serves the day trackers too, with the same count.
 * That count lives in saved data and is raised only by IncreaseAdImpressionCounter, so an ad is
 * part of its own count only if the caller raises it first.
 */
using System.Globalization;
using Wumbles.Ads;

namespace Wumbles.Analytics;

public interface IAdTracker
{
    AnalyticsHelper.Trackers GetTracker();
}

public interface IOnTrackAdImpressionEvent : IAdTracker
{
    void TrackAdImpressionEvent(string ad_network_title, string ad_type, string? ad_impression_count, string keyword, ImpressionData? impression_data);
}

public interface IOnTrackAdRevenueEvent : IAdTracker
{
    void TrackAdRevenueEvent(string ad_network_title, string ad_type, string? ad_impression_count, string keyword, ImpressionData impression_data);
}

public interface IOnTrackAdDayImpressionEvents : IAdTracker
{
    void TrackAdDayImpressionEvents(int days_since_install, string ad_network_title, string ad_type, string? ad_impression_count);
}

/// <summary>Tells every service that counts ads of those that were shown.</summary>
public static class AnalyticsHelper
{
    /// <summary>
    /// Each value is a bit of its own, so they can be combined: all three make 7.
    /// </summary>
    [Flags]
    public enum Trackers
    {
        firebase = 1,
        singular = 2,
        nobibeacon = 4,
    }

    public const Trackers ALL_TRACKERS = Trackers.firebase | Trackers.singular | Trackers.nobibeacon;

    private const string TotalKey = "total_ads_finished";

    private sealed class Lists
    {
        public readonly List<IOnTrackAdImpressionEvent> Impressions = [];
        public readonly List<IOnTrackAdRevenueEvent> Revenues = [];
        public readonly List<IOnTrackAdDayImpressionEvents> Days = [];
    }

    public static List<IOnTrackAdImpressionEvent> onTrackAdImpressionEvents => Session.Current.Get<Lists>().Impressions;

    public static List<IOnTrackAdRevenueEvent> onTrackAdRevenueEvents => Session.Current.Get<Lists>().Revenues;

    public static List<IOnTrackAdDayImpressionEvents> onTrackAdDayImpressionEvents => Session.Current.Get<Lists>().Days;

    public static void IncreaseAdImpressionCounter() => SavedData.SetInt(TotalKey, SavedData.GetIntOrDefault(TotalKey) + 1);

    public static void TrackAdImpressions(string ad_network_title, string ad_event_type, AdLocation? ad_location, string ad_type, ImpressionData? impression_data, Trackers trackers)
    {
        // Panels are left out, and of the event types only "show" counts as an impression.
        if (ad_type == "panel" || ad_event_type != "show")
            return;
        var count = SavedData.GetIntOrDefault(TotalKey).ToString(CultureInfo.InvariantCulture);
        foreach (var tracker in onTrackAdImpressionEvents)
        {
            if (IsAmong(tracker, trackers))
                tracker.TrackAdImpressionEvent(ad_network_title, ad_type, count, ad_location?.keyword.keyword ?? "", impression_data);
            // The "or" belongs to the pattern and binds tighter than &&, so each of the four types
            // needs the nobibeacon tracker. This doesn't depend on the flags passed in.
            if (tracker.GetTracker() == Trackers.nobibeacon && ad_type is "interstitial" or "interstitial_video" or "video" or "playable")
                AdServices.InvokeImpressionEvent();
        }
        TrackDays(ad_network_title, ad_type, count, trackers);
    }

    public static void TrackAdRevenueEvents(string ad_network_title, string ad_event_type, AdLocation? ad_location, string ad_type, ImpressionData? impression_data, Trackers trackers)
    {
        if (impression_data == null || ad_event_type != "revenue")
            return;
        var count = SavedData.HasKey(TotalKey) ? SavedData.GetString(TotalKey) : null;
        foreach (var tracker in onTrackAdRevenueEvents)
        {
            if (IsAmong(tracker, trackers))
                tracker.TrackAdRevenueEvent(ad_network_title, ad_type, count, ad_location?.keyword.keyword ?? "", impression_data);
        }
    }

    private static void TrackDays(string ad_network_title, string ad_type, string count, Trackers trackers)
    {
        if (SavedData.first_launch_timestamp <= 0)
            return;
        // A fraction of a day is dropped, at the latest by the cast below: 200,000 seconds after
        // the first launch count as day 2.
        var days = (Session.Current.Clock.Calendar().ToUnixTimeSeconds() - SavedData.first_launch_timestamp) / 86_400;
        // A clock set back to two days before the first launch gives -2, and nothing is reported.
        if (!double.IsFinite(days) || days < 0)
            return;
        foreach (var tracker in onTrackAdDayImpressionEvents)
        {
            if (IsAmong(tracker, trackers))
                tracker.TrackAdDayImpressionEvents((int)days, ad_network_title, ad_type, count);
        }
    }

    /// <summary>
    /// True when the tracker has no flag outside the wanted ones. If firebase and nobibeacon are
    /// wanted (5), nobibeacon (4) leaves 0 and passes, while singular (2) leaves 2 and doesn't.
    /// </summary>
    private static bool IsAmong(IAdTracker tracker, Trackers trackers) => (tracker.GetTracker() & ~trackers) == 0;
}
