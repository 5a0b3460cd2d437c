/*
 * Hands ad impressions from AnalyticsHelper to the attribution service. Init registers one object
 * for both kinds of call; SingularWrapper then sends the counts and milestones, and impression
 * details go to SingularSDK as an "ad_revenue" event.
 */
using System.Globalization;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>Passes shown ads on to the attribution service.</summary>
public sealed class SingularAdTracking : IOnTrackAdImpressionEvent, IOnTrackAdDayImpressionEvents
{
    /// <summary>
    /// Meant for a single call, as a second one would register another object and double the
    /// reports.
    /// </summary>
    public static void Init()
    {
        var tracking = new SingularAdTracking();
        AnalyticsHelper.onTrackAdImpressionEvents.Add(tracking);
        AnalyticsHelper.onTrackAdDayImpressionEvents.Add(tracking);
    }

    public AnalyticsHelper.Trackers GetTracker() => AnalyticsHelper.Trackers.singular;

    public void TrackAdImpressionEvent(string ad_network_title, string ad_type, string? ad_impression_count, string keyword, ImpressionData? impression_data)
    {
        SingularWrapper.TrackAdImpressionEvent(ad_network_title, ad_type, ad_impression_count);
        if (impression_data is not { } data)
            return;
        // The service takes text only, so the revenue is written with a decimal point whatever the
        // culture.
        List<(string, string?)> record =
        [
            ("ad_platform", data.ad_platform), ("currency", data.currency), ("revenue", data.value.ToString(CultureInfo.InvariantCulture)),
            ("ad_unit_id", data.ad_unit_id), ("ad_unit_name", data.ad_unit_name), ("impression_id", data.impression_id),
            ("network_name", data.ad_source), ("placement_name", data.ad_placement), ("ad_type", data.ad_format),
        ];
        // Drops attributes with an empty text. Those that are null stay, because a null length
        // doesn't equal 0.
        record.RemoveAll(static pair => pair.Item2?.Length == 0);
        SingularSDK.instance?.Event("ad_revenue", [.. record]);
    }

    /// <summary>
    /// Only first-day milestones matter here; the day itself isn't reported.
    /// </summary>
    public void TrackAdDayImpressionEvents(int days_since_install, string ad_network_title, string ad_type, string? ad_impression_count) =>
        SingularWrapper.TrackAdFirst24hImpressions(days_since_install, ad_impression_count);
}

public sealed class SingularPackageVersions : IOnPackageVersionAdd
{
    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(
        [new("Nobiworks SingularKids", "2.2.2", new DateOnly(2025, 9, 23)), new("Singular plug-in", "5.4.1-KIDS"), new("Singular SDK", "12.9.1")]);
}
