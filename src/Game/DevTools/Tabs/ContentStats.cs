/*
 * Shows the ad counters of AdServices and can shorten the waits between ads for testing. Build
 * makes one label per entry of counters, and OnStep fills them by the same index once the config
 * is loaded and the ad services are enabled. Until then, and while restored timers are being set
 * up, the labels keep their last text.
 */
using System.Globalization;
using Wumbles.Ads;

namespace Wumbles.DevTools;

/// <summary>How many ads were shown in this run, and when the next may come.</summary>
public sealed class ContentStats : ConsoleTab
{
    private const string NotInitialized = "AdServices Not Initialized";

    // Seconds, for those who don't want to wait while they test.
    private const int ShortDelay = 1;
    private const int ShortTimeout = 5;

    /// <summary>
    /// Functions and not values, so each step reads the present number. The timeout is rounded to
    /// two decimals, 12.346 giving 12.35, and zero or less reads as ready.
    /// </summary>
    private static readonly (string Name, Func<string> Value)[] counters =
    [
        ("Forced Ads Timeout", static () => AdServices.forced_ads_timeout > 0 ? AdServices.forced_ads_timeout.ToString(".##", CultureInfo.InvariantCulture) : "Ready To Show"),
        ("Interstitials Shown", static () => Text(AdServices.interstitials_shown)),
        ("Interstitial Videos Shown", static () => Text(AdServices.interstitial_videos_shown)),
        ("Rewarded Videos Shown", static () => Text(AdServices.rewarded_videos_shown)),
        ("Total Ads Shown", static () => Text(AdServices.total_shown)),
    ];

    private readonly List<Label> texts = [];
    private TextButton shorten = null!;
    private bool shortened_timers;

    /// <summary>
    /// Switches between the two states; it needs the button, so Build must have run.
    /// </summary>
    public void SetInterstitialTimer()
    {
        shortened_timers = !shortened_timers;
        shorten.Caption.Text = shortened_timers ? "Restore Timers" : "Shorten Timers";
        if (!shortened_timers)
        {
            AdServices.state = AdServices.STATE_LOADING_CONFIG; // they set themselves up anew
            return;
        }
        // Overwrites the values in AdServices without keeping the old ones, which is why restoring
        // goes through its loading state.
        AdServices.next_ad_delay = ShortDelay;
        AdServices.forced_ads_timeout = ShortTimeout;
        AdServices.SetupTestAds();
    }

    protected override void Build()
    {
        shorten = Tools.AddButton("Shorten Timers", SetInterstitialTimer);
        foreach (var (name, _) in counters)
            texts.Add(List.AddText($"{name}: {NotInitialized}"));
    }

    protected override void OnStep()
    {
        if (AppConfig.state != AppConfig.STATE_LOADED || AdServices.state != AdServices.STATE_ENABLED)
            return;
        for (var i = 0; i < counters.Length; i++)
            texts[i].Text = $"{counters[i].Name}: {counters[i].Value()}";
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
