using static Wumbles.Ads.NobiAdsEvent.EventId;

namespace Wumbles.Ads;

/// <summary>A kind of ad that the network has, and how the facade is asked for it.</summary>
/// <param name="Type">As the ad manager calls it.</param>
/// <param name="Name">As its events begin.</param>
/// <param name="Title">In notes for developers.</param>
/// <param name="SharedTypes">What is in stock for one of these is there for all.</param>
internal sealed record NobiAdsKind(string Type, string Name, string Title, NobiAdsEvent.EventId First, NobiAdsEvent.EventId Last, string[] SharedTypes,
    Action<NobiAds> Load, Action<NobiAds> Show, Action<NobiAds> ShowCached)
{
    private static readonly string[] videos = [AdData.TYPE_VIDEO, AdData.TYPE_INTERSTITIAL_VIDEO];

    public static readonly NobiAdsKind[] All =
    [
        new(AdData.TYPE_INTERSTITIAL, "INTERSTITIAL", "interstitial", INTERSTITIAL_LOADED, INTERSTITIAL_CACHED, [AdData.TYPE_INTERSTITIAL],
            static ads => ads.LoadInterstitial(), static ads => ads.ShowInterstitial(), static ads => ads.ShowCachedInterstitial()),
        new(AdData.TYPE_INTERSTITIAL_VIDEO, "INTERSTITIAL_VIDEO", "interstitial video", INTERSTITIAL_VIDEO_LOADED, INTERSTITIAL_VIDEO_CACHED, videos,
            static ads => ads.LoadInterstitialVideo(), static ads => ads.ShowInterstitialVideo(), static ads => ads.ShowCachedInterstitialVideo()),
        new(AdData.TYPE_VIDEO, "REWARDED_VIDEO", "video", REWARDED_VIDEO_LOADED, REWARDED_VIDEO_CACHED, videos,
            static ads => ads.LoadRewardedVideo(), static ads => ads.ShowRewardedVideo(), static ads => ads.ShowCachedRewardedVideo()),
        new(AdData.TYPE_PLAYABLE, "PLAYABLE", "playable", PLAYABLE_LOADED, PLAYABLE_CACHED, [AdData.TYPE_PLAYABLE],
            static ads => ads.LoadPlayable(), static ads => ads.ShowPlayable(), static ads => ads.ShowCachedPlayable()),
        new(AdData.TYPE_PANEL, "PANEL", "panel", PANEL_LOADED, PANEL_ERROR, [AdData.TYPE_PANEL],
            static ads => ads.LoadPanel(), static ads => ads.ShowPanel(true), static ads => ads.ShowPanel(true)),
    ];
}
