/*
 * Keeps the state common to ad networks: attempt limits, the list of ads and the ad now showing. A
 * subclass overrides the virtual methods to do the network's work and reports back through the
 * SetAd methods, AdStarted and AdCompleted. SetData has to come before ads are bound, because an
 * ad copies its attempt limit when it gets its service. ShowAd starts the clocks, Update gives up
 * on an ad that doesn't open, and AdCompleted or AbandonAd makes the service ready again.
 */
using Wumbles.Analytics;
using Wumbles.DevTools;

namespace Wumbles.Ads;

/// <summary>What the ad manager wants of a network. The base keeps the books of what is shown.</summary>
public abstract class AdService
{
    /// <summary>
    /// A new service starts at 0, disabled, and CanShowAd refuses until the state is STATE_ENABLED.
    /// </summary>
    public const int STATE_DISABLED = 0;
    public const int STATE_ENABLED = 1;
    public const int STATE_SHOWING_AD = 2;

    // Numbers of networks in the configuration. Of these, the maker's own ads and those for testers are here.
    public const int SERVICE_CHARTBOOST = 1;
    public const int SERVICE_INMOBI = 2;
    public const int SERVICE_SUPER_AWESOME = 3;
    public const int SERVICE_KIDOZ = 4;
    public const int SERVICE_AD_MOB = 5;
    public const int SERVICE_APP_LOVIN = 6;
    public const int SERVICE_IRONSOURCE = 7;
    public const int SERVICE_FYBER = 8;
    public const int SERVICE_AERSERV = 9;
    public const int SERVICE_AD_COLONY = 10;
    public const int SERVICE_HEYZAP = 11;
    public const int SERVICE_OGURY = 12;
    public const int SERVICE_FLYMOB = 13;
    public const int SERVICE_REVMOB = 14;
    public const int SERVICE_VUNGLE = 15;
    public const int SERVICE_NOBIADS = 17;
    public const int SERVICE_POPJAM = 18;
    public const int SERVICE_PLAYABLE = 19;
    public const int SERVICE_STARTAPP = 20;
    public const int SERVICE_HUAWEI = 21;
    public const int SERVICE_MINTEGRAL = 23;
    public const int SERVICE_ODEEO_PLAYON = 24;
    public const int SERVICE_PLAYWIRE = 25;
    public const int SERVICE_FACEBOOK = 26;
    public const int SERVICE_PANGLE = 27;
    public const int SERVICE_NO_FILL = 28;
    public const int SERVICE_ORGANIC = 29;
    public const int SERVICE_AD_WORDS = 30;
    public const int SERVICE_SANPCHAT = 31;
    public const int SERVICE_LIFTOFF = 32;
    public const int SERVICE_NOBIADS_CUSTOM = 33;
    public const int SERVICE_APPLE_SEARCH_ADS = 34;
    public const int SERVICE_GOOGLE_ADS = 35;
    public const int SERVICE_APP_BRODA = 36;
    public const int SERVICE_IRONSOURCE_CROSS_PROMO = 37;
    public const int SERVICE_IRONSOURCE_DIRECT_DEALS = 38;
    public const int SERVICE_REKLAMUP = 39;
    public const int SERVICE_A4G = 40;
    public const int SERVICE_AD_ACTION = 41;
    public const int SERVICE_ADVERTY = 42;
    public const int SERVICE_GADSME = 52;
    public const int SERVICE_META_MEDIATION = 53;
    public const int SERVICE_TEST_ADS = 100;

    public const string EVENT_INITIALIZED = "initialized";
    public const string EVENT_REQUEST = "request";
    public const string EVENT_LOADED = "load";
    public const string EVENT_SHOW = "show";
    public const string EVENT_REVENUE = "revenue";
    public const string EVENT_CLICK = "click";
    public const string EVENT_FINISHED = "finished";

    // An ad that never opens must not hold the game for long.
    private const float AD_FAILED_TIMEOUT = 5;

    private float ad_failed_timeout = AD_FAILED_TIMEOUT;
    private double ad_show_start;

    /// <summary>
    /// LogSDKVersions is virtual and runs here before the subclass's constructor body, so an
    /// override can't rely on what that body sets. The subscriptions make the static events hold a
    /// reference to this service.
    /// </summary>
    protected AdService()
    {
        LogSDKVersions();
        AdServices.OnAddInGameAdUnit += OnAddInGameAdUnit;
        AdServices.OnRemoveInGameAdUnit += OnRemoveInGameAdUnit;
    }

    public int state { get; set; }
    public string title { get; set; } = "";
    /// <summary>
    /// Configured networks and ads are matched to a service by this number, and the first match
    /// wins, so it must be unique and agree with the configuration.
    /// </summary>
    public abstract int service_id { get; }
    public List<AdData> ads { get; } = [];
    public AdLocation? location_showing { get; set; }
    /// <summary>
    /// Ending an ad doesn't clear this, so afterwards it still names the last one shown.
    /// </summary>
    public AdData? ad_showing { get; private set; }

    /// <summary>The network has opened it.</summary>
    public bool ad_started { get; private set; }

    /// <summary>What shows now can be closed by hand at any time, so nobody has to end it for the player.</summary>
    public virtual bool WaitsForPlayer => false;

    /// <summary>Whether the last one counts as watched.</summary>
    public bool ad_completed { get; private set; }

    /// <summary>
    /// Until they are set, these limits are 0, which stops AdData.CanLoadAd at once, since attempt
    /// 0 is not below 0. A negative value lifts the limit.
    /// </summary>
    public int max_interstitial_attempts { get; protected set; }
    public int max_interstitial_video_attempts { get; protected set; }
    public int max_rewarded_video_attempts { get; protected set; }
    public int max_panel_attempts { get; protected set; }
    public int max_banner_attempts { get; protected set; }
    public int max_in_game_attempts { get; protected set; }
    public bool test_mode { get; protected set; }
    public AppConfigAdImpressionRate? ad_impression_rate { get; set; }

    /// <summary>
    /// An override should keep these assignments: without a title TrackEvent returns early, and
    /// without limits ads of these types don't load.
    /// </summary>
    public virtual void SetData(AppConfigAdNetwork data)
    {
        title = data.title;
        max_interstitial_attempts = data.settings.max_interstitial_attempts;
        max_interstitial_video_attempts = data.settings.max_interstitial_video_attempts;
        max_rewarded_video_attempts = data.settings.max_rewarded_video_attempts;
        max_panel_attempts = data.settings.max_panel_attempts;
        max_banner_attempts = data.settings.max_banner_attempts;
        max_in_game_attempts = data.settings.max_in_game_attempts;
        test_mode = data.settings.test_mode > 0;
    }

    public virtual void LogSDKVersions()
    {
    }

    public virtual IReadOnlyList<string> GetVersions() => [];

    public virtual void OnApplicationPause(bool paused)
    {
    }

    public virtual void Init()
    {
    }

    /// <returns>False when it declines; it is asked again in the next step.</returns>
    public virtual bool LoadAd(AdData ad, AdPreferences prefs) => true;

    public virtual void HidePanelAd(bool show_animation)
    {
    }

    public virtual void HideBannerAd()
    {
    }

    /// <returns>True when a full-screen ad now covers the game.</returns>
    public virtual bool ShowAd(AdData ad)
    {
        // Each show gets the full five seconds again, whatever the last one used up.
        ad_failed_timeout = AD_FAILED_TIMEOUT;
        ad_started = false;
        ad_showing = ad;
        // AdCompleted measures the watched time from here, not from the moment the network opens
        // the ad.
        ad_show_start = Time.UnscaledNow;
        // The place is remembered separately because the ad is shared, and its own ad_location can
        // change while it shows.
        location_showing = ad.ad_location;
        return true;
    }

    public virtual bool ShowInGameAd(AdData ad, AdShowParameters p)
    {
        // This calls the virtual ShowAd, so an override of that runs here too; its result is
        // dropped.
        ShowAd(ad);
        return true;
    }

    public virtual void OnAddInGameAdUnit(InGameAdUnit unit)
    {
    }

    public virtual void OnRemoveInGameAdUnit(InGameAdUnit unit)
    {
    }

    /// <summary>Every step while the ads are on.</summary>
    public virtual void Update()
    {
        // The countdown runs only between showing and opening; AdStarted ends it for good for this
        // ad.
        if (state != STATE_SHOWING_AD || ad_started)
            return; // here the game goes on beneath an ad, so an open one isn't late
        ad_failed_timeout -= TimeUtils.capped_unscaled_delta_time;
        // Passing true makes an ad that never opened count as watched, so the player isn't left
        // without a result.
        if (ad_failed_timeout <= 0)
            AdCompleted(true);
    }

    /// <summary>Takes an ad that nobody ends from the screen. It doesn't count as watched.</summary>
    public virtual void AbandonAd()
    {
        // Unlike AdCompleted, this ignores how long the ad was open, so even a long one stays
        // unwatched.
        state = STATE_ENABLED;
        ad_completed = false;
    }

    /// <summary>
    /// A null or empty key reaches every ad of the type on this service, here and in the methods
    /// below.
    /// </summary>
    public void SetAdLoaded(string? key, string type) => ForEach(key, type, static ad => ad.SetLoaded());

    public void SetAdCached(string? key, string type) => ForEach(key, type, static ad => ad.SetCached());

    public void SetAdEmpty(string? key, string type) => ForEach(key, type, static ad => ad.SetEmpty());

    /// <summary>
    /// This takes the same path as SetAdEmpty: failures in a row raise the attempt count, and the
    /// wait grows from 3 to 6 to 12 seconds.
    /// </summary>
    public void SetAdFailedToLoad(string? key, string type) => ForEach(key, type, static ad => ad.SetFailedToLoad());

    /// <summary>An ad that shows is empty already, or stays loaded.</summary>
    public void SetAdShown(string? key, string type)
    {
    }

    public void SetAdImpressionRate(AppConfigAdImpressionRate? rate) => ad_impression_rate = rate;

    /// <returns>-1 when there is no such ad.</returns>
    public int GetAdState(string? key, string type) => ads.Find(ad => Matches(ad, key, type))?.state ?? -1;

    /// <summary>
    /// Only the service's state decides, so while one ad shows, no other ad of this network can.
    /// </summary>
    public bool CanShowAd(AdData ad) => state == STATE_ENABLED;

    /// <summary>What one ad of this type brings here.</summary>
    public bool TryGetImpressionRate(string ad_type, out double rate)
    {
        // In-game ads have no rate here and fall to the last case. The cast gives the switch a
        // nullable type, so a missing rate stays distinct from a rate of 0.
        var found = ad_impression_rate is not { } rates ? null : ad_type switch
        {
            AdData.TYPE_INTERSTITIAL => rates.interstitial,
            AdData.TYPE_INTERSTITIAL_VIDEO => rates.interstitial_video,
            AdData.TYPE_STATIC => rates.@static,
            AdData.TYPE_VIDEO => rates.video,
            AdData.TYPE_BANNER => rates.banner,
            AdData.TYPE_MORE_APPS => rates.more_apps,
            AdData.TYPE_PANEL => rates.panel,
            AdData.TYPE_PLAYABLE => rates.playable,
            _ => (double?)null,
        };
        // The rate is 0 when none is found, so callers need the returned bool to tell that from a
        // real 0.
        rate = found ?? 0;
        return found != null;
    }

    public static void UpdateSessionAdStats(string event_type, string ad_type) => AdServices.UpdateSessionAdStats(event_type, ad_type);

    public void TrackEvent(string event_type, AdLocation? location, string ad_type, ImpressionData? impression_data = null, bool track_to_third_parties = true)
    {
        // An empty title stops every event. Requests stop only when settings exist and switch them
        // off; with null settings they are still tracked.
        if (title.Length == 0 || event_type == EVENT_REQUEST && AppConfig.settings is { ad_requests_tracker_enabled: false })
            return;
        var keyword = location?.keyword.keyword ?? "";
        // Session statistics are updated whatever track_to_third_parties says; that flag guards
        // only the TrackAdImpressions call below.
        UpdateSessionAdStats(event_type, ad_type);
        if (event_type == EVENT_SHOW)
            AnalyticsHelper.IncreaseAdImpressionCounter();
        if (track_to_third_parties)
            AnalyticsHelper.TrackAdImpressions(title, event_type, location, ad_type, impression_data, AnalyticsHelper.ALL_TRACKERS);
        switch (event_type)
        {
            case EVENT_REVENUE:
                AnalyticsHelper.TrackAdRevenueEvents(title, event_type, location, ad_type, impression_data, AnalyticsHelper.ALL_TRACKERS);
                break;
            case EVENT_CLICK:
                NobiBeaconListener.TrackAdClick(title, impression_data?.ad_source, ad_type, keyword);
                break;
            case EVENT_FINISHED:
                NobiBeaconListener.TrackAdFinished(title, impression_data?.ad_source, ad_type, keyword);
                break;
        }
    }

    protected void AdStarted() => ad_started = true;

    /// <summary>The ad is gone. One that was open long enough counts as watched, whatever its network says.</summary>
    protected void AdCompleted(bool completed)
    {
        // With a reward time of 15 seconds, an ad gone after 20 counts even if completed is false,
        // but one gone at exactly 15 doesn't. Without settings the limit is float.MaxValue, so in
        // practice only completed decides.
        ad_completed = completed || Time.UnscaledNow - ad_show_start > (AppConfig.settings?.ad_reward_time ?? float.MaxValue);
        state = STATE_ENABLED;
        if (title.Length > 0 && ad_showing != null)
            DebugConsole.UpdateLastAdInfo(title, ad_showing.type, ad_completed);
    }

    private void ForEach(string? key, string type, Action<AdData> change)
    {
        // The list is enumerated directly, so a change that adds or removes ads would make the
        // loop throw.
        foreach (var ad in ads)
        {
            if (Matches(ad, key, type))
                change(ad);
        }
    }

    /// <summary>
    /// The type must always match; a given key must match exactly, including case.
    /// </summary>
    private static bool Matches(AdData ad, string? key, string type) => ad.type == type && (string.IsNullOrEmpty(key) || ad.key == key);
}
