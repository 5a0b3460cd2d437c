/*
 * Decides whether a place may show an ad now, and hands the ad to its network. CanShowAd weighs
 * the state, the pause between interrupting ads and the configuration; ShowAd asks it first, then
 * tries the candidates from SelectLocations in order until a network takes one. A full-screen ad
 * moves the shared state to STATE_SHOWING_AD, and Update watches it from there until the callback
 * is called. While that state lasts, further calls of ShowAd return false.
 */
using Wumbles.Analytics;
using Wumbles.DevTools;

namespace Wumbles.Ads;

/// <summary>What may show where, when, and in which order it is tried.</summary>
public static partial class AdServices
{
    /// <summary>Seconds until a place that interrupts may show an ad again.</summary>
    public static double forced_ads_timeout
    {
        get => Now.ForcedAdsTimeout;
        set => Now.ForcedAdsTimeout = value;
    }

    /// <summary>The pause after each full-screen ad.</summary>
    public static int next_ad_delay
    {
        get => Now.NextAdDelay;
        set => Now.NextAdDelay = value;
    }

    public static bool RewardedAdsEnabled() => state != STATE_DISABLED && AppConfig.settings is not { rewarded_ads_enabled: false };

    /// <summary>
    /// The timeout must be below zero, not at it: Init sets 0, so a forced place waits for the
    /// first Update that subtracts time. Places that are not forced get false here, which is why
    /// CanShowAd asks this for forced ones alone.
    /// </summary>
    public static bool CanShowForcedAd(string location) => AdLocation.IsLocationForced(location) && forced_ads_timeout < 0;

    public static bool CanShowAd(AdLocationKeyword location, bool skipNoFill = false)
    {
        var keyword = location.keyword;
        // Three separate refusals, as && binds tighter than ||: ads are not enabled, a forced
        // place is still in its pause, or a ".full" bundle asks for a place that is not soft.
        if (state != STATE_ENABLED || AdLocation.IsLocationForced(keyword) && !CanShowForcedAd(keyword)
            || AppConfig.bundle_id_postfix == ".full" && !AdLocation.IsLocationSoft(keyword))
            return false;
        var locations = Now.Locations;
        for (var i = 0; i < locations.Count; i++)
        {
            if (IsCandidate(locations[i], keyword) && IsTypeAllowed(locations[i].ad.type))
                return true;
        }
        CheckIfLocationIsCorrect(keyword);
        return false;
    }

    /// <param name="callback">Called once, when a full-screen ad is over, however it ended.</param>
    /// <returns>False when the game goes on: nothing could show, or only a panel beside it.</returns>
    public static bool ShowAd(AdLocationKeyword location, OnAdFinished? callback = null, AdShowParameters? parameters = null)
    {
        if (state != STATE_ENABLED || !CanShowAd(location))
            return false;
        foreach (var candidate in SelectLocations(location.keyword))
        {
            var (ad, service) = (candidate.ad, candidate.ad.ad_service!);
            ad.ad_location = candidate;
            if (parameters?.in_game_ad_unit != null)
            {
                // An ad within a scene leaves state, timer and callback alone: the game goes on,
                // and the callback is not called.
                if (Try("show", service, () => service.ShowInGameAd(ad, parameters)))
                    return true;
                continue;
            }
            if (!Try("show", service, () => service.ShowAd(ad)))
                continue;
            NobiLogger.Log($"AdServices.ShowAd, service: {service.service_id}, no_comp: {PrivacySettings.age_over_kids_protection_limit}, data: {PrivacySettings.consent_to_collect_data}");
            var data = Now;
            // These are set before the state, because its setter calls listeners at once.
            // AdCompleted is cleared so that a show cut short by STATE_DISABLED does not answer
            // with the result of the ad before it.
            data.ActiveService = service;
            data.FinishedCallback = callback;
            data.AdCompleted = false;
            data.ShowingTimer = MostShowingSeconds;
            state = STATE_SHOWING_AD;
            return true;
        }
        return false;
    }

    public static void HidePanelAd(bool show_animation)
    {
        foreach (var service in ad_services)
            service.HidePanelAd(show_animation);
    }

    public static void HideBannerAd()
    {
        foreach (var service in ad_services)
            service.HideBannerAd();
    }

    /// <summary>
    /// Raises the pause but does not shorten it: with a delay of 90, a timeout of -5 becomes 90 and
    /// one of 120 stays.
    /// </summary>
    public static void ResetForcedAdTimeout() => forced_ads_timeout = Math.Max(forced_ads_timeout, next_ad_delay);

    /// <summary>The most important first; but once for each network that is preferred for this type, that one.</summary>
    public static List<AdLocation> SelectLocations(string keyword)
    {
        var candidates = Now.Locations.Where(location => IsCandidate(location, keyword)).OrderBy(static location => location.priority).ToList();
        if (candidates.Count < 2 || !Now.Priorities.TryGetValue(candidates[0].ad.type, out var networks))
            return candidates;
        // Each call may use up one preference, so this is more than a query. With A, B, C by
        // priority and networks [C, B], the first call returns C, B, A and leaves [B]; the next
        // returns B, A, C. Removing inside the loop works only because the break follows: another
        // round would throw.
        foreach (var network in networks)
        {
            var preferred = candidates.FindIndex(location => location.ad.ad_network_id == network);
            if (preferred < 0)
                continue;
            networks.Remove(network);
            (candidates[0], candidates[preferred]) = (candidates[preferred], candidates[0]);
            break;
        }
        return candidates;
    }

    public static void AddInGameAdUnit(InGameAdUnit unit)
    {
        if (Now.InGameAdUnits.Add(unit))
            Now.InGameAdUnitAdded?.Invoke(unit);
    }

    public static void RemoveInGameAdUnit(InGameAdUnit unit)
    {
        if (Now.InGameAdUnits.Remove(unit))
            Now.InGameAdUnitRemoved?.Invoke(unit);
    }

    /// <summary>
    /// The live set, not a copy: adding a unit while a caller loops over it makes that loop throw.
    /// </summary>
    public static IReadOnlyCollection<InGameAdUnit> GetInGameAdUnits() => Now.InGameAdUnits;

    private static bool IsCandidate(AdLocation location, string keyword) =>
        location.keyword.keyword == keyword && location.ad.IsReady && location.ad.ad_service is { state: AdService.STATE_ENABLED };

    private static bool IsTypeAllowed(string type) => type switch
    {
        AdData.TYPE_INTERSTITIAL or AdData.TYPE_INTERSTITIAL_VIDEO or AdData.TYPE_STATIC => AppConfig.settings is not { interstitial_ads_enabled: false },
        AdData.TYPE_VIDEO => AppConfig.settings is not { rewarded_ads_enabled: false },
        _ => true,
    };

    /// <summary>Tells developers of a place that can never show anything; once, as some ask in every step.</summary>
    private static void CheckIfLocationIsCorrect(string keyword)
    {
        // Add returns false for a known keyword, so each is looked up once, whether or not
        // something was wrong with it.
        if (Now.CheckedLocations.Add(keyword) && FindWithoutAds(keyword) is { } place)
        {
            DisplayError(keyword);
            NobiBeaconListener.TrackAdMisconfiguration(keyword, place.ad);
        }
    }

    private static AppConfigLocation? FindWithoutAds(string keyword) =>
        AppConfig.ads?.Find(place => place.keyword == keyword) is { } found && !found.ad.Exists(static ad => ad is { enabled: true }) ? found : null;

    private static void DisplayError(string keyword)
    {
        NobiLogger.LogError($"App config does not contain any enabled ads for '{keyword}' keyword");
        DebugErrorText.Show("Ad Services Error. Check Console!");
    }
}
