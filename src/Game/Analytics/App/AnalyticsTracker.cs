namespace Wumbles.Analytics;

/// <summary>The app's one way of reporting what a child and a parent do.</summary>
public static partial class AnalyticsTracker
{
    public const int CHAR_LIMIT = 70;

    public static void TrackEvent(EventKeyword keyword, string? category, string? action, string? label, double? value = null) =>
        NobiBeacon.TrackEvent(keyword.ToString(), Cut(category), Cut(action), Cut(label), value);

    /// <summary>Once for each installation and key. What isn't reported for want of consent may come later.</summary>
    public static void TrackEventOnce(string key, EventKeyword keyword, string? category, string? action, string? label, double? value = null)
    {
        if (!UsageReports.AreMade || SavedData.GetIntOrDefault(key, 0) == 1)
            return;
        SavedData.SetInt(key, 1);
        TrackEvent(keyword, category, action, label, value);
    }

    public static void TrackPageViewEvent(string? label, int? timeSpent = null) => NobiBeacon.TrackPageView(label, timeSpent);

    public static bool CanTrackOnboarding
    {
        get => SavedData.GetIntOrDefault("OnboardingStarted", 0) == 1;
        set => SavedData.SetInt("OnboardingStarted", value ? 1 : 0);
    }

    private static string? Cut(string? text) => text?.Length > CHAR_LIMIT ? text[..CHAR_LIMIT] : text;
}
