namespace Wumbles.Ads;

/// <summary>How the native side loads, keeps and chooses ads. It takes these at any time.</summary>
public sealed partial class NobiAds
{
    public void SetDebugMode(bool state) => nobiAds.Call("setDebugMode", state);
    public void SetCacheIdleTimeout(int limit) => nobiAds.Call("setCacheIdleTimeout", limit);
    public void SetCacheFailedTimeout(int limit) => nobiAds.Call("setCacheFailedTimeout", limit);
    public void SetCacheHandleTimeout(int limit) => nobiAds.Call("setCacheHandleTimeout", limit);
    public void SetConnectionTimeout(int limit) => nobiAds.Call("setConnectionTimeout", limit);
    public void SetVastUrl(string url) => nobiAds.Call("setVastUrl", url);
    public void SetCacheStaticLimit(int limit) => nobiAds.Call("setCacheStaticLimit", limit);
    public void SetCacheVideoLimit(int limit) => nobiAds.Call("setCacheVideoLimit", limit);
    public void SetCachePanelLimit(int limit) => nobiAds.Call("setCachePanelLimit", limit);
    public void SetCachedAdsQueueLimit(int limit) => nobiAds.Call("setCachedAdsQueueLimit", limit);
    public void SetAutoCacheStaticState(bool state) => nobiAds.Call("setAutoCacheStaticState", state);
    public void SetAutoCacheVideoState(bool state) => nobiAds.Call("setAutoCacheVideoState", state);
    public void SetAutoCachePanelState(bool state) => nobiAds.Call("setAutoCachePanelState", state);
    public void SetCachedAdsQueueState(bool state) => nobiAds.Call("setCachedAdsQueueState", state);
    public void InterstitialVideoDuration(int duration) => nobiAds.Call("interstitialVideoDuration", duration);
    public void SetCloseableVideo(bool state) => nobiAds.Call("setCloseableVideo", state);
    public void InitSharedData(string suite) => nobiAds.Call("initSharedData", suite);
    public void TrackInstall() => nobiAds.Call("trackInstall");
    public void Print(string tag, string message) => nobiAds.Call("print", (tag, message));
    public void SetInstallTrackingUrl(string url) => nobiAds.Call("setInstallTrackingUrl", url);
    public void SetInstalledAppTracking(bool value) => nobiAds.Call("setInstallAppTracking", value);
    public void SetSingularEnabled(bool enabled) => nobiAds.Call("setSingularEnabled", enabled);

    // So that nobody sees the same again and again.

    public void SetCampaignCappingState(bool state) => nobiAds.Call("setCampaignCappingState", state);
    public void SetCreativeCappingState(bool state) => nobiAds.Call("setCreativeCappingState", state);
    public void SetGameCappingState(bool state) => nobiAds.Call("setGameCappingState", state);
    public void SetCampaignInRowCappingState(bool state) => nobiAds.Call("setCampaignInRowCappingState", state);
    public void SetCreativeInRowCappingState(bool state) => nobiAds.Call("setCreativeInRowCappingState", state);
    public void SetGameInRowCappingState(bool state) => nobiAds.Call("setGameInRowCappingState", state);
    public void SetCampaignMaxLoadsCappingState(bool state) => nobiAds.Call("setCampaignMaxLoadsCappingState", state);
    public void SetCreativeMaxLoadsCappingState(bool state) => nobiAds.Call("setCreativeMaxLoadsCappingState", state);
    public void SetGameMaxLoadsCappingState(bool state) => nobiAds.Call("setGameMaxLoadsCappingState", state);
    public void SetCampaignsCappedByAdType(bool state) => nobiAds.Call("setCampaignsCappedByAdType", state);
    public void SetCreativeCappedByAdType(bool state) => nobiAds.Call("setCreativeCappedByAdType", state);
    public void SetGamesCappedByAdType(bool state) => nobiAds.Call("setGamesCappedByAdType", state);
    public void SetCampaignsInRowLimit(int limit) => nobiAds.Call("setCampaignsInRowLimit", limit);
    public void SetCreativeInRowLimit(int limit) => nobiAds.Call("setCreativeInRowLimit", limit);
    public void SetGameInRowLimit(int limit) => nobiAds.Call("setGameInRowLimit", limit);
    public void SetCappingPerCampaign(int limit) => nobiAds.Call("setCappingPerCampaign", limit);
    public void SetCappingPerCreative(int limit) => nobiAds.Call("setCappingPerCreative", limit);
    public void SetCappingPerGame(int limit) => nobiAds.Call("setCappingPerGame", limit);

    /// <summary>All of them, as the app's configuration has them.</summary>
    public void Configure(Sdk.AppConfigSettings settings)
    {
        SetCacheIdleTimeout(settings.nobi_ads_cache_idle_timeout);
        SetCacheFailedTimeout(settings.nobi_ads_cache_failed_timeout);
        SetCacheHandleTimeout(settings.nobi_ads_cache_handle_timeout);
        SetConnectionTimeout(settings.nobi_ads_connection_timeout);
        SetVastUrl(settings.nobi_ads_get_vast_url);
        SetCacheStaticLimit(settings.nobi_ads_cache_static_limit);
        SetCacheVideoLimit(settings.nobi_ads_cache_video_limit);
        SetCachePanelLimit(settings.nobi_ads_cache_panel_limit);
        SetCachedAdsQueueLimit(settings.nobi_ads_queue_limit);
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
        SetCampaignInRowCappingState(settings.nobi_ads_campaigns_in_a_row_capping_enabled);
        SetCreativeInRowCappingState(settings.nobi_ads_capping_creative_in_a_row_capping_enabled);
        SetGameInRowCappingState(settings.nobi_ads_capping_game_in_a_row_capping_enabled);
        SetCampaignMaxLoadsCappingState(settings.nobi_ads_capping_max_campaigns_per_session_capping_enabled);
        SetCreativeMaxLoadsCappingState(settings.nobi_ads_capping_max_creatives_per_session_capping_enabled);
        SetGameMaxLoadsCappingState(settings.nobi_ads_capping_max_game_per_session_capping_enabled);
        SetCampaignsCappedByAdType(settings.nobi_ads_capping_campaigns_capped_by_ad_type);
        SetCreativeCappedByAdType(settings.nobi_ads_capping_creatives_capped_by_ad_type);
        SetGamesCappedByAdType(settings.nobi_ads_capping_games_by_ad_type);
        SetCampaignsInRowLimit(settings.nobi_ads_capping_limit_campaigns_in_a_row);
        SetCreativeInRowLimit(settings.nobi_ads_capping_limit_creatives_in_a_row);
        SetGameInRowLimit(settings.nobi_ads_capping_limit_games_in_row);
        SetCappingPerCampaign(settings.nobi_ads_capping_by_campaign_limit);
        SetCappingPerCreative(settings.nobi_ads_capping_by_creative_limit);
        SetCappingPerGame(settings.nobi_ads_capping_by_game_limit);
        SetInstalledAppTracking(settings.nobi_ads_installed_apps_tracking_enabled);
    }
}
