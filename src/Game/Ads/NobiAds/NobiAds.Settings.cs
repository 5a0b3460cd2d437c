/*
 * Passes ad settings straight on to the bridge that ValidAwake picked, and fills them from the
 * app's configuration. The methods hold no state and check nothing: values go through as given,
 * and neither is_initialized nor the queue of deferred calls plays a part. So they work before
 * Init, but not before ValidAwake has set nobiAds. Configure sends a long row of settings in one
 * go, through the same methods.
 */
namespace Wumbles.Ads;

/// <summary>How the native side loads, keeps and chooses ads. It takes these at any time.</summary>
public sealed partial class NobiAds
{
    /// <summary>
    /// Configure leaves this alone, so a caller has to set it itself.
    /// </summary>
    public void SetDebugMode(bool state) => nobiAds.SetDebugMode(state);
    /// <summary>
    /// As nobiAds has the interface's type, a setting that a bridge doesn't implement falls to the
    /// empty default body in INativeBridge. On the desktop that holds for all the settings here but
    /// SetAutoCacheStaticState and SetAutoCacheVideoState.
    /// </summary>
    public void SetCacheIdleTimeout(int limit) => nobiAds.SetCacheIdleTimeout(limit);
    public void SetCacheFailedTimeout(int limit) => nobiAds.SetCacheFailedTimeout(limit);
    public void SetCacheHandleTimeout(int limit) => nobiAds.SetCacheHandleTimeout(limit);
    public void SetConnectionTimeout(int limit) => nobiAds.SetConnectionTimeout(limit);
    public void SetVastUrl(string url) => nobiAds.SetVastUrl(url);
    public void SetCacheStaticLimit(int limit) => nobiAds.SetCacheStaticLimit(limit);
    public void SetCacheVideoLimit(int limit) => nobiAds.SetCacheVideoLimit(limit);
    public void SetCachePanelLimit(int limit) => nobiAds.SetCachePanelLimit(limit);
    public void SetCachedAdsQueueLimit(int limit) => nobiAds.SetCachedAdsQueueLimit(limit);
    /// <summary>
    /// On the desktop this covers playables as well as interstitials: while it is on, a load that
    /// finds something marks its kind as kept, which ShowCachedInterstitial and ShowCachedPlayable
    /// depend on.
    /// </summary>
    public void SetAutoCacheStaticState(bool state) => nobiAds.SetAutoCacheStaticState(state);
    /// <summary>
    /// Covers interstitial and rewarded videos together. On the desktop, turning it off doesn't
    /// drop what is already marked as kept.
    /// </summary>
    public void SetAutoCacheVideoState(bool state) => nobiAds.SetAutoCacheVideoState(state);
    /// <summary>
    /// The desktop's LoadPanel keeps no copy, whatever is set here.
    /// </summary>
    public void SetAutoCachePanelState(bool state) => nobiAds.SetAutoCachePanelState(state);
    public void SetCachedAdsQueueState(bool state) => nobiAds.SetCachedAdsQueueState(state);
    public void InterstitialVideoDuration(int duration) => nobiAds.InterstitialVideoDuration(duration);
    public void SetCloseableVideo(bool state) => nobiAds.SetCloseableVideo(state);
    /// <summary>
    /// Configure doesn't call this one, TrackInstall or Print.
    /// </summary>
    public void InitSharedData(string suite) => nobiAds.InitSharedData(suite);
    public void TrackInstall() => nobiAds.TrackInstall();
    public void Print(string tag, string message) => nobiAds.Print(tag, message);
    public void SetInstallTrackingUrl(string url) => nobiAds.SetInstallTrackingUrl(url);
    public void SetInstalledAppTracking(bool value) => nobiAds.SetInstalledAppTracking(value);
    public void SetSingularEnabled(bool enabled) => nobiAds.SetSingularEnabled(enabled);

    // So that nobody sees the same again and again.

    public void SetCampaignCappingState(bool state) => nobiAds.SetCampaignCappingState(state);
    /// <summary>
    /// The capping settings come in threes, for campaign, creative and game, so a change to one may
    /// concern its two siblings.
    /// </summary>
    public void SetCreativeCappingState(bool state) => nobiAds.SetCreativeCappingState(state);
    public void SetGameCappingState(bool state) => nobiAds.SetGameCappingState(state);
    /// <summary>
    /// The switch and its limit, here SetCampaignsInRowLimit, travel as separate calls; setting one
    /// doesn't touch the other.
    /// </summary>
    public void SetCampaignInRowCappingState(bool state) => nobiAds.SetCampaignInRowCappingState(state);
    public void SetCreativeInRowCappingState(bool state) => nobiAds.SetCreativeInRowCappingState(state);
    public void SetGameInRowCappingState(bool state) => nobiAds.SetGameInRowCappingState(state);
    public void SetCampaignMaxLoadsCappingState(bool state) => nobiAds.SetCampaignMaxLoadsCappingState(state);
    public void SetCreativeMaxLoadsCappingState(bool state) => nobiAds.SetCreativeMaxLoadsCappingState(state);
    public void SetGameMaxLoadsCappingState(bool state) => nobiAds.SetGameMaxLoadsCappingState(state);
    public void SetCampaignsCappedByAdType(bool state) => nobiAds.SetCampaignsCappedByAdType(state);
    public void SetCreativeCappedByAdType(bool state) => nobiAds.SetCreativeCappedByAdType(state);
    public void SetGamesCappedByAdType(bool state) => nobiAds.SetGamesCappedByAdType(state);
    public void SetCampaignsInRowLimit(int limit) => nobiAds.SetCampaignsInRowLimit(limit);
    public void SetCreativeInRowLimit(int limit) => nobiAds.SetCreativeInRowLimit(limit);
    public void SetGameInRowLimit(int limit) => nobiAds.SetGameInRowLimit(limit);
    /// <summary>
    /// Zero and negative limits go through unchanged too; what they mean is up to the bridge.
    /// </summary>
    public void SetCappingPerCampaign(int limit) => nobiAds.SetCappingPerCampaign(limit);
    public void SetCappingPerCreative(int limit) => nobiAds.SetCappingPerCreative(limit);
    public void SetCappingPerGame(int limit) => nobiAds.SetCappingPerGame(limit);

    /// <summary>All of them, as the app's configuration has them.</summary>
    public void Configure(Sdk.AppConfigSettings settings)
    {
        // The wrappers keep nothing, so a second call simply sends all of these again, with the
        // values that the settings have by then.
        SetCacheIdleTimeout(settings.nobi_ads_cache_idle_timeout);
        SetCacheFailedTimeout(settings.nobi_ads_cache_failed_timeout);
        SetCacheHandleTimeout(settings.nobi_ads_cache_handle_timeout);
        SetConnectionTimeout(settings.nobi_ads_connection_timeout);
        SetVastUrl(settings.nobi_ads_get_vast_url);
        SetCacheStaticLimit(settings.nobi_ads_cache_static_limit);
        SetCacheVideoLimit(settings.nobi_ads_cache_video_limit);
        SetCachePanelLimit(settings.nobi_ads_cache_panel_limit);
        SetCachedAdsQueueLimit(settings.nobi_ads_queue_limit);
        // This and the next one belong before the first load: the desktop reads the flag when a
        // load begins, and one already under way keeps the old value.
        SetAutoCacheStaticState(settings.nobi_ads_auto_cache_static_enabled);
        SetAutoCacheVideoState(settings.nobi_ads_auto_cache_video_enabled);
        SetAutoCachePanelState(settings.nobi_ads_auto_cache_panel_enabled);
        SetCachedAdsQueueState(settings.nobi_ads_queue_enabled);
        SetInstallTrackingUrl(settings.nobi_ads_install_tracking_url);
        SetCloseableVideo(settings.nobi_ads_closable_video_enabled);
        InterstitialVideoDuration(settings.nobi_ads_video_interstitial_duration);
        SetSingularEnabled(settings.nobi_ads_singular_enabled);
        SetCampaignCappingState(settings.nobi_ads_capping_campaign_capping_enabled);
        SetCreativeCappingState(settings.nobi_ads_capping_creative_capping_enabled);
        SetGameCappingState(settings.nobi_ads_capping_game_capping_enabled);
        // The configuration's names don't follow one pattern: this one lacks the "capping" that
        // its creative and game siblings have. Match them by hand when adding or renaming.
        SetCampaignInRowCappingState(settings.nobi_ads_campaigns_in_a_row_capping_enabled);
        SetCreativeInRowCappingState(settings.nobi_ads_capping_creative_in_a_row_capping_enabled);
        SetGameInRowCappingState(settings.nobi_ads_capping_game_in_a_row_capping_enabled);
        // The configuration's "per session" switches feed the MaxLoads methods.
        SetCampaignMaxLoadsCappingState(settings.nobi_ads_capping_max_campaigns_per_session_capping_enabled);
        SetCreativeMaxLoadsCappingState(settings.nobi_ads_capping_max_creatives_per_session_capping_enabled);
        SetGameMaxLoadsCappingState(settings.nobi_ads_capping_max_game_per_session_capping_enabled);
        SetCampaignsCappedByAdType(settings.nobi_ads_capping_campaigns_capped_by_ad_type);
        SetCreativeCappedByAdType(settings.nobi_ads_capping_creatives_capped_by_ad_type);
        SetGamesCappedByAdType(settings.nobi_ads_capping_games_by_ad_type);
        // The limits are sent even when the switches above are off.
        SetCampaignsInRowLimit(settings.nobi_ads_capping_limit_campaigns_in_a_row);
        SetCreativeInRowLimit(settings.nobi_ads_capping_limit_creatives_in_a_row);
        SetGameInRowLimit(settings.nobi_ads_capping_limit_games_in_row);
        SetCappingPerCampaign(settings.nobi_ads_capping_by_campaign_limit);
        SetCappingPerCreative(settings.nobi_ads_capping_by_creative_limit);
        SetCappingPerGame(settings.nobi_ads_capping_by_game_limit);
        SetInstalledAppTracking(settings.nobi_ads_installed_apps_tracking_enabled);
    }
}
