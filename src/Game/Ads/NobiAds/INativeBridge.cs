namespace Wumbles.Ads;

/// <summary>
/// The platform's side of the ads. Everything returns at once; what comes of it is told later. What a platform doesn't have, it
/// leaves out: that does nothing.
/// </summary>
public interface INativeBridge
{
    /// <param name="tell">Where it tells things, on the game's thread.</param>
    void InitNativeBridge(Action<NobiAdsEvent.EventId, string> tell) { }

    void Init() { }
    void SetDebugMode(bool state) { }
    void SetCacheIdleTimeout(int limit) { }
    void SetCacheFailedTimeout(int limit) { }
    void SetCacheHandleTimeout(int limit) { }
    void SetConnectionTimeout(int limit) { }
    void SetVastUrl(string url) { }
    void InitSharedData(string suite) { }

    // Which ads may come.

    void AddFilter(string filter) { }
    void RemoveFilter(string filter) { }
    IReadOnlyList<string> GetFilters() => [];
    void SetTargetAdCampaign(string campaign) { }
    string GetTargetAdCampaign() => "";
    ConversionModel? GetConversionModel() => null;

    // What is kept for later.

    void SetCacheStaticLimit(int limit) { }
    void SetCacheVideoLimit(int limit) { }
    void SetCachePanelLimit(int limit) { }
    void SetCachedAdsQueueLimit(int limit) { }
    void SetAutoCacheStaticState(bool state) { }
    void SetAutoCacheVideoState(bool state) { }
    void SetAutoCachePanelState(bool state) { }
    void SetCachedAdsQueueState(bool state) { }

    // The ads themselves.

    void LoadInterstitial() { }
    void ShowInterstitial() { }
    void ShowCachedInterstitial() { }
    void LoadInterstitialVideo() { }
    void ShowInterstitialVideo() { }
    void ShowCachedInterstitialVideo() { }
    void InterstitialVideoDuration(int duration) { }
    void LoadRewardedVideo() { }
    void ShowRewardedVideo() { }
    void ShowCachedRewardedVideo() { }
    void SetCloseableVideo(bool state) { }
    void LoadPlayable() { }
    void ShowPlayable() { }
    void ShowCachedPlayable() { }
    void LoadPanel() { }
    void ShowPanel(bool animated, AdOffset offset) { }
    void HidePanel(bool animated) { }

    /// <summary>Takes a full-screen ad away that nobody ends.</summary>
    void CloseAd() { }

    // So that nobody sees the same again and again.

    void SetCampaignCappingState(bool state) { }
    void SetCreativeCappingState(bool state) { }
    void SetGameCappingState(bool state) { }
    void SetCampaignInRowCappingState(bool state) { }
    void SetCreativeInRowCappingState(bool state) { }
    void SetGameInRowCappingState(bool state) { }
    void SetCampaignMaxLoadsCappingState(bool state) { }
    void SetCreativeMaxLoadsCappingState(bool state) { }
    void SetGameMaxLoadsCappingState(bool state) { }
    void SetCampaignsCappedByAdType(bool state) { }
    void SetCreativeCappedByAdType(bool state) { }
    void SetGamesCappedByAdType(bool state) { }
    void SetCampaignsInRowLimit(int limit) { }
    void SetCreativeInRowLimit(int limit) { }
    void SetGameInRowLimit(int limit) { }
    void SetCappingPerCampaign(int limit) { }
    void SetCappingPerCreative(int limit) { }
    void SetCappingPerGame(int limit) { }

    void SetInstalledAppTracking(bool value) { }
    void Print(string tag, string message) { }
    void TrackInstall() { }
    void SetInstallTrackingUrl(string url) { }
    void SetSingularEnabled(bool enabled) { }
}
