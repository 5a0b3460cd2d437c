/*
 * Receives ad impressions from AnalyticsHelper and turns them into events of the outside analytics
 * service. Init puts one listener into both of the helper's lists; after that the helper's calls
 * drive everything. FirebaseWrapper handles the plain counts and milestones, while details of a
 * single impression, if there are any, become a second event here. The two small classes at the
 * end give package versions to the debug console.
 */
using System.Globalization;
using Firebase.Analytics;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>Passes shown ads on to the outside analytics service.</summary>
public sealed class FirebaseAdTrackingListener : IOnTrackAdImpressionEvent, IOnTrackAdDayImpressionEvents
{
    private const string DefaultCurrency = "USD";

    /// <summary>
    /// Codes are held in capitals and compared exactly, which is why GetFirebaseCurrency raises its
    /// input to capitals first.
    /// </summary>
    private static readonly HashSet<string> currencies =
    [
        "AED", "ANG", "ARS", "AUD", "AZN", "BAM", "BBD", "BDT", "BGN", "BHD", "BND", "BOB", "BRL", "BWP", "CAD", "CHF", "CLP", "CNY",
        "COP", "CZK", "DKK", "DOP", "DZD", "EGP", "EUR", "FJD", "GBP", "GHS", "GTQ", "HKD", "HNL", "HRK", "HUF", "ILS", "INR", "ISK",
        "JMD", "JOD", "JPY", "KES", "KRW", "KWD", "KYD", "KZT", "LBP", "LKR", "LTL", "MAD", "MDL", "MKD", "MMK", "MRO", "MUR", "MVR",
        "MXN", "MYR", "NAD", "NGN", "NIO", "NOK", "NPR", "NZD", "OMR", "PEN", "PGK", "PHP", "PKR", "PLN", "PYG", "QAR", "RON", "RSD",
        "RUB", "SAR", "SCR", "SEK", "SGD", "SLL", "SRD", "THB", "TND", "TRY", "TTD", "TWD", "TZS", "UAH", "UGX", "USD", "UYU", "UZS",
        "VEF", "VND", "XAF", "XOF", "YER", "ZAR", "ZMW",
    ];

    /// <summary>
    /// Call it once: each call adds a new listener to both lists, and every ad would then be
    /// reported twice.
    /// </summary>
    public static void Init()
    {
        var listener = new FirebaseAdTrackingListener();
        AnalyticsHelper.onTrackAdImpressionEvents.Add(listener);
        AnalyticsHelper.onTrackAdDayImpressionEvents.Add(listener);
    }

    /// <summary>
    /// "eur" becomes "EUR"; null, an empty text or a code outside the list becomes "USD".
    /// </summary>
    public static string GetFirebaseCurrency(string? currency) =>
        currency?.ToUpperInvariant() is { } code && currencies.Contains(code) ? code : DefaultCurrency;

    public AnalyticsHelper.Trackers GetTracker() => AnalyticsHelper.Trackers.firebase;

    /// <summary>
    /// Without impression data only the "ad_finished" event and its milestone are sent. The keyword
    /// isn't used.
    /// </summary>
    public void TrackAdImpressionEvent(string ad_network_title, string ad_type, string? ad_impression_count, string keyword, ImpressionData? impression_data)
    {
        FirebaseWrapper.TrackAdImpressionEvent(ad_network_title, ad_type, ad_impression_count);
        if (impression_data is not { } data)
            return;
        FirebaseAnalytics.LogEvent("ad_impression", ("ad_platform", data.ad_platform), ("ad_source", data.ad_source), ("ad_unit_name", data.ad_unit_name),
            ("ad_format", data.ad_format), ("currency", GetFirebaseCurrency(data.currency)), ("value", data.value));
    }

    /// <summary>
    /// Sends the day with each call, written the same way in every culture; the wrapper decides
    /// whether the count is also a first-day milestone. Network and type play no part.
    /// </summary>
    public void TrackAdDayImpressionEvents(int days_since_install, string ad_network_title, string ad_type, string? ad_impression_count)
    {
        FirebaseWrapper.TrackAdImpressionDay(days_since_install.ToString(CultureInfo.InvariantCulture));
        FirebaseWrapper.TrackAdFirst24hImpressions(days_since_install, ad_impression_count);
    }
}

/// <summary>
/// The versions are plain text, not read from the packages, so they have to be changed by hand
/// along with them.
/// </summary>
public sealed class FirebaseAnalyticsPackageVersions : IOnPackageVersionAdd
{
    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(
        [new("Nobiworks FirebaseAnalytics", "2.3.3", new DateOnly(2026, 1, 27)), new("Firebase Analytics SDK", "13.4.0")]);
}

public sealed class FirebaseCorePackageVersions : IOnPackageVersionAdd
{
    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(
    [
        new("Nobiworks Firebase", "2.3.4", new DateOnly(2026, 1, 27)), new("Google Firebase SDK", "13.4.0"),
        new("com.google.firebase:firebase-analytics", "23.0.0"), new("com.google.firebase:firebase-common", "22.0.1"),
        new("com.google.android.gms:play-services-base", "18.9.0"),
    ]);
}
