using Wumbles.Analytics;

namespace Wumbles.Ads;

/// <summary>A network for developers: every ad loads in half a second and ends as they say.</summary>
public sealed class TestAdsWrapper : AdService
{
    private const double RandomLoadTime = 0.5;

    private readonly List<(string Type, double At)> loading = [];

    public override int service_id => SERVICE_TEST_ADS;

    /// <summary>As a configuration would name it.</summary>
    public static AppConfigAdNetwork GetAdnetworkParameters() => new()
    {
        ad_network_id = SERVICE_TEST_ADS,
        keyword = "testads",
        title = "Test Ads",
        settings = new() { enabled = true, allow_no_comp = true },
    };

    public override void Init()
    {
        TestAdsController.SetCloseCallback(AdCompleted);
        state = STATE_ENABLED;
        max_interstitial_attempts = max_interstitial_video_attempts = max_rewarded_video_attempts = max_panel_attempts = max_banner_attempts = max_in_game_attempts = -1;
        test_mode = false;
    }

    /// <summary>Types that it doesn't have run into the time limit of loading, as with a real network.</summary>
    public override bool LoadAd(AdData ad, AdPreferences prefs)
    {
        if (ad.state != AdData.STATE_EMPTY)
            return false;
        ad.SetStartedLoading();
        if (ad.type is not (AdData.TYPE_INTERSTITIAL or AdData.TYPE_INTERSTITIAL_VIDEO or AdData.TYPE_VIDEO or AdData.TYPE_PANEL))
            return false;
        loading.Add((ad.type, Time.UnscaledNow + RandomLoadTime));
        return true;
    }

    public override bool ShowAd(AdData ad)
    {
        base.ShowAd(ad);
        switch (ad.type)
        {
            case AdData.TYPE_INTERSTITIAL or AdData.TYPE_INTERSTITIAL_VIDEO or AdData.TYPE_VIDEO:
                state = STATE_SHOWING_AD;
                ad.SetEmpty();
                UpdateSessionAdStats(EVENT_SHOW, ad.type);
                TestAdsController.ShowAd(ad.type, location_showing?.keyword.keyword ?? "undefined");
                return true;
            case AdData.TYPE_PANEL:
                TestAdsController.ShowPanelAd();
                return false; // the game goes on beside it
            default:
                return false;
        }
    }

    public override void HidePanelAd(bool show_animation) => TestAdsController.HidePanelAd();

    public override void AbandonAd()
    {
        TestAdsController.Remove();
        base.AbandonAd();
    }

    /// <summary>A test ad has all the time that its tester wants.</summary>
    public override void Update()
    {
        for (var i = loading.Count - 1; i >= 0; i--)
        {
            var (type, at) = loading[i];
            if (Time.UnscaledNow < at)
                continue;
            loading.RemoveAt(i);
            SetAdLoaded(null, type);
            if (ads.Find(ad => ad.type == type) is { } ad)
                NobiBeaconListener.TrackAdLoaded(ad.load_time, ad.state == AdData.STATE_LOADED, null, ad.attempt, title, type);
        }
    }
}
