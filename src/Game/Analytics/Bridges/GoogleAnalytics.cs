namespace Wumbles.Analytics;

/// <summary>Decides by country whether the outside analytics service may collect anything.</summary>
public static class GoogleAnalytics
{
    /// <summary>Never without a configured list of countries where it is off.</summary>
    public static bool CanSendEvent()
    {
        if (AppConfig.settings is not { ga_disabled: false, ga_disabled_countries.Length: > 0 } settings)
            return false;
        var country = AppConfig.info?.country ?? "";
        return !settings.ga_disabled_countries.Split(';').Contains(country, StringComparer.OrdinalIgnoreCase);
    }

    // The service itself isn't part of this app.

    public static void TrackPageview(string page)
    {
    }

    public static void TrackEvent(string category, string action, string label, int value)
    {
    }

    public static void TrackGlobalSession()
    {
    }

    public static string? GenerateUserAgent() => null;
}
