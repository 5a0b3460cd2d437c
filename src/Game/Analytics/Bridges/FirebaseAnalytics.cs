using System.Globalization;

namespace Firebase.Analytics;

/// <summary>
/// Takes the place of an outside analytics service that a desktop doesn't have: events go no further than the log.
/// </summary>
public static class FirebaseAnalytics
{
    public static void SetAnalyticsCollectionEnabled(bool enabled) => Log.Info($"Outside analytics: {(enabled ? "on" : "off")}");

    public static void LogEvent(string name, params IReadOnlyList<(string Key, object? Value)> parameters) =>
        Log.Info($"Outside analytics: {parameters.Aggregate(name, (text, pair) => string.Create(CultureInfo.InvariantCulture, $"{text}, {pair.Key} = {pair.Value}"))}");
}
