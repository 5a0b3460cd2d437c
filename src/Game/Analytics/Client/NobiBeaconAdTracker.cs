using Wumbles.Ads;

namespace Wumbles.Analytics;

/// <summary>Reports ads that were shown, and what they brought, to the client.</summary>
public sealed class NobiBeaconAdTracker : IOnTrackAdImpressionEvent, IOnTrackAdRevenueEvent
{
    public static void Init()
    {
        var tracker = new NobiBeaconAdTracker();
        AnalyticsHelper.onTrackAdImpressionEvents.Add(tracker);
        AnalyticsHelper.onTrackAdRevenueEvents.Add(tracker);
    }

    public AnalyticsHelper.Trackers GetTracker() => AnalyticsHelper.Trackers.nobibeacon;

    public void TrackAdImpressionEvent(string ad_network_title, string ad_type, string? ad_impression_count, string keyword, ImpressionData? impression_data)
    {
        if (impression_data == null)
            DefaultEvents.TrackAdImpression(ad_network_title, ad_type, AdServices.total_shown, ad_impression_count, keyword);
        else
            DefaultEvents.TrackAdImpression(ad_network_title, impression_data.ad_source, ad_type, AdServices.total_shown, ad_impression_count, keyword, impression_data.value, impression_data.currency);
    }

    public void TrackAdRevenueEvent(string ad_network_title, string ad_type, string? ad_impression_count, string keyword, ImpressionData impression_data) =>
        DefaultEvents.TrackAdRevenue(ad_network_title, impression_data.ad_source, ad_type, AdServices.total_shown, ad_impression_count, keyword, impression_data.value, impression_data.currency);
}
