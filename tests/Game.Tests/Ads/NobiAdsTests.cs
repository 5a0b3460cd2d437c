/*
 * Checks the app's own cards and panel, and the NobiAds object that passes on events from a native
 * bridge. ConfigureHouseAds starts the services through the base class and then puts a
 * configuration with network 17 in its place. It does not step afterwards, so the tests wait until
 * an ad can be shown. FakeBridge keeps the callback it is given, and through it a test plays the
 * part of the native side.
 */
using Wumbles.Ads;

namespace Wumbles.Game.Tests.Ads;

/// <summary>The app's own cards in place of a network.</summary>
public sealed class NobiAdsTests : AdTest
{
    private readonly List<bool> answers = [];

    private void ConfigureHouseAds(string type, string place = "purchase_live")
    {
        // Needed for its side effects: it starts the services. Its ads give way to those set next.
        Configure("", (place, type, 1));
        Assert.True(AppConfig.InitData($$"""
            {"info":{},"ads":[{"keyword":"{{place}}","ad":[{"ad_network_id":17,"enabled":true,"type":"{{type}}"}]}],
             "ad_networks":[{"ad_network_id":17,"title":"NobiAds","settings":{"enabled":true} }],
             "settings":{"ads_enabled":true,"interstitial_ads_enabled":true,"rewarded_ads_enabled":true} }
            """));
        AdServices.state = AdServices.STATE_LOADING_CONFIG;
    }

    [Fact]
    public void ACardLeadsToItsGame()
    {
        ConfigureHouseAds("video");
        NobiAds.SetTargetAdCampaign("CountingBites");
        // Asks again in each step until a show begins. The single answer checked at the end proves
        // that refused requests do not answer.
        Assert.True(Session.StepUntil(() => AdServices.ShowAd(AdLocation.KEYWORD_PURCHASE_LIVE, answers.Add), 3));
        Session.StepFor(1);
        Tap(Session.Kept.Child("HouseAd")!.Child("Board")!.Child("Picture")!.Rect!.OnScreen.Center);
        Assert.True(Session.StepUntil(() => Session.SceneName == "CountingBites", 10));
        Assert.Equal([true], answers);
    }

    /// <summary>It waits for as long as the player likes.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(70, true)]
    public void ACardCountsAsWatchedUnlessClosedAtOnce(float seconds, bool watched)
    {
        ConfigureHouseAds("video");
        Assert.True(Session.StepUntil(() => AdServices.ShowAd(AdLocation.KEYWORD_PURCHASE_LIVE, answers.Add), 3));
        // 70 seconds are longer than a network's ad may stay open before it is given up, yet the
        // card has not answered by then.
        Session.StepFor(seconds);
        Assert.Empty(answers);
        Tap(Session.Kept.Child("HouseAd")!.Child("Close")!.Rect!.OnScreen.Center);
        Session.StepFor(0.2f);
        Assert.Equal([watched], answers);
        Assert.Null(Session.Kept.Child("HouseAd"));
    }

    /// <summary>Ads go on loading behind the one that shows.</summary>
    [Fact]
    public void OnlyItsOwnErrorEndsAShow()
    {
        var bridge = new FakeBridge();
        // Added before the services are configured, so that they work with this object and its
        // fake bridge.
        Session.Kept.Add("NobiAds").Wake().Add(new NobiAds { Bridge = bridge });
        ConfigureHouseAds("video");
        // The bridge has no callback until it has been initialised, so Tell can't be used before
        // this step.
        Session.StepFor(0.1f);
        bridge.Tell(NobiAdsEvent.EventId.INTERSTITIAL_VIDEO_LOADED, ""); // one stock for both kinds of videos
        Assert.True(AdServices.ShowAd(AdLocation.KEYWORD_PURCHASE_LIVE, answers.Add));
        bridge.Tell(NobiAdsEvent.EventId.REWARDED_VIDEO_OPENED, "");
        // Neither an error of the other kind nor a timeout while loading may end the show. Only
        // the last error below, of its own kind, does.
        bridge.Tell(NobiAdsEvent.EventId.INTERSTITIAL_ERROR, "broken");
        bridge.Tell(NobiAdsEvent.EventId.REWARDED_VIDEO_ERROR, "TIMEOUT_ERROR");
        Session.StepFor(1);
        Assert.Empty(answers);
        bridge.Tell(NobiAdsEvent.EventId.REWARDED_VIDEO_ERROR, "broken");
        Session.StepFor(0.1f);
        Assert.Equal([false], answers);
    }

    private sealed class FakeBridge : INativeBridge
    {
        /// <summary>
        /// Null until InitNativeBridge has been called.
        /// </summary>
        public Action<NobiAdsEvent.EventId, string> Tell { get; private set; } = null!;

        public void InitNativeBridge(Action<NobiAdsEvent.EventId, string> tell) => Tell = tell;

        public IReadOnlyList<string> GetFilters() => ["dinosaurs"];
    }

    [Fact]
    public void ThePanelComesWhenItCanAndGoesWithItsScene()
    {
        ConfigureHouseAds("panel", "start_panel");
        var scene = Session.Scene.Add("Menu");
        scene.Add(new PanelAdController());
        Assert.True(Session.StepUntil(() => Session.Kept.Child("HouseAdPanel") != null, 3));
        // A panel stands beside the game and does not count as a show, so the services stay
        // enabled.
        Assert.Equal(AdServices.STATE_ENABLED, AdServices.state);
        // The panel hangs below Session.Kept and would outlive the scene, so it must go together
        // with its controller.
        scene.Destroy();
        Session.StepFor(0.1f);
        Assert.Null(Session.Kept.Child("HouseAdPanel"));
    }

    [Fact]
    public async Task WhoWaitsForOneThingHearsNothingElse()
    {
        var bridge = new FakeBridge();
        var ads = Session.Kept.Add("Ads").Wake().Add(new NobiAds { Bridge = bridge });
        List<object?> heard = [];
        ads.OnPanelShow += told => heard.Add(told.data);
        // Hands the callback to the bridge, without which the next line would fail.
        ads.InitNativeBridge();
        bridge.Tell(NobiAdsEvent.EventId.PANEL_SHOW, "shown");
        bridge.Tell(NobiAdsEvent.EventId.PANEL_CLICK, "clicked");
        // The click has gone through the same bridge but must not reach those who listen for the
        // show.
        Assert.Equal(["shown"], heard);
        var filters = NobiAds.GetFilters();
        // The filters may be asked for before Init. The task stays open until then and is answered
        // afterwards.
        Assert.False(filters.IsCompleted);
        ads.Init();
        Assert.Equal(["dinosaurs"], await filters);
    }
}
