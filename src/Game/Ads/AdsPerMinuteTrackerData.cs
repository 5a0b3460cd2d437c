using System.Globalization;

namespace Wumbles.Ads;

/// <summary>What one player has seen in all runs before this one.</summary>
/// <param name="lastMinuteTracked">The highest mark that was reported.</param>
public sealed record AdsPerMinuteTrackerData(bool enabled, int lastMinuteTracked = 0, int totalInterstitials = 0, int totalRewarded = 0, int totalPlayable = 0)
{
    public int CurrentIntersitials => totalInterstitials + AdServices.interstitials_shown + AdServices.interstitial_videos_shown;

    public int CurrentRewarded => totalRewarded + AdServices.rewarded_videos_shown;

    public int CurrentPlayables => totalPlayable + AdServices.playables_shown;

    /// <returns>Nothing when the text is no such record.</returns>
    public static AdsPerMinuteTrackerData? Read(string text)
    {
        var numbers = new List<int>();
        foreach (var part in text.Split('|'))
        {
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var number))
                numbers.Add(number);
        }
        return numbers is [var enabled, var minute, var interstitials, var rewarded, var playable]
            ? new(enabled == 1, minute, interstitials, rewarded, playable)
            : null;
    }

    /// <summary>With what was seen in this run.</summary>
    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{(enabled ? 1 : 0)}|{lastMinuteTracked}|{CurrentIntersitials}|{CurrentRewarded}|{CurrentPlayables}");
}
