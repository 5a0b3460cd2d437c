/*
 * Checks when ads may be shown, in what order they are chosen, and that every show ends with one
 * answer. Each test describes its ads through Configure, then drives the fake network and the
 * clock and reads the static state of AdServices. Show passes answers.Add as the callback, so the
 * list holds each answer in order and a repeated one would be noticed.
 */
using Wumbles.Ads;

namespace Wumbles.Game.Tests.Ads;

public sealed class AdServicesTests : AdTest
{
    private readonly List<bool> answers = [];

    private bool Show(AdLocationKeyword place) => AdServices.ShowAd(place, answers.Add);

    private float Volume => Session.Get<SoundMixer>().Volume;

    /// <summary>However a show ends, the game comes back with its sound and the caller hears of it once.</summary>
    [Theory]
    [InlineData("completed", true, 1)]
    [InlineData("closed", false, 1)]
    [InlineData("never opened", true, 6)]
    [InlineData("never closed", false, 61)]
    public void EveryShowEndsOnce(string how, bool completed, float seconds)
    {
        // A reward time of 30 seconds keeps the early close from counting as watched.
        Configure(",\"ad_reward_time\":30", ("purchase_live", "video", 1));
        Network.Opens = how != "never opened";
        Assert.True(Show(AdLocation.KEYWORD_PURCHASE_LIVE));
        Session.StepFor(0.5f);
        // While an ad shows, the game is silent and the overlay covers it.
        Assert.Equal((AdServices.STATE_SHOWING_AD, 0, true), (AdServices.state, Volume, Session.Kept.Child("Services")!.Child("AdOverlay")!.Active));
        if (how is "completed" or "closed")
            Network.Close(how == "completed");
        // An ad that never opens is given up within 6 seconds and still answers true. One that
        // never closes is given up within 61 seconds, answers false and is abandoned at the
        // network.
        Session.StepFor(seconds);
        Assert.Equal([completed], answers);
        Assert.Equal((AdServices.STATE_ENABLED, 1, false), (AdServices.state, Volume, Session.Kept.Child("Services")!.Child("AdOverlay")!.Active));
        Assert.Equal(how == "never closed" ? 1 : 0, Network.Abandoned);
        // Another show must be possible at once, so nothing of the last one may linger.
        Assert.True(Show(AdLocation.KEYWORD_PURCHASE_LIVE));
    }

    [Fact]
    public void AnAdThatWasOpenLongEnoughCounts()
    {
        Configure(",\"ad_reward_time\":10", ("purchase_live", "video", 1));
        Show(AdLocation.KEYWORD_PURCHASE_LIVE);
        Session.StepFor(11);
        // The network says not completed, but 11 seconds are more than the reward time of 10, so
        // the answer is true.
        Network.Close(false);
        Session.StepFor(0.1f);
        Assert.Equal([true], answers);
    }

    [Fact]
    public void PlacesThatInterruptWait()
    {
        Configure(",\"first_ad_delay\":30,\"next_ad_delay\":90", ("between_scenes", "interstitial", 1), ("map_panel", "interstitial", 2));
        // The map panel need not wait, although its ad is an interstitial too: the delays depend
        // on the place.
        Assert.True(AdServices.CanShowAd(AdLocation.KEYWORD_MAP_PANEL));
        // Asks about a second before and a second after the limit: at 29 and 31 seconds for the
        // first ad, and at 89 and 91 after the close for the next.
        Session.StepFor(29);
        Assert.False(AdServices.CanShowAd(AdLocation.KEYWORD_BETWEEN_SCENES));
        Session.StepFor(2);
        Assert.True(Show(AdLocation.KEYWORD_BETWEEN_SCENES));
        Network.Close(true);
        Session.StepFor(89);
        Assert.False(AdServices.CanShowAd(AdLocation.KEYWORD_BETWEEN_SCENES));
        Session.StepFor(2);
        Assert.True(AdServices.CanShowAd(AdLocation.KEYWORD_BETWEEN_SCENES));
    }

    [Fact]
    public void FailedLoadsAreTriedLaterEachTime()
    {
        // Set before Configure, which already steps the session and so may begin to load.
        Network.Loads = false;
        Configure("", ("start", "interstitial", 1));
        Session.StepFor(30);
        var times = Network.Asked.Select(asked => asked.At).ToList();
        // The wait doubles after each failure. Three waits take 21 seconds, and a fourth of 24
        // would end after the 30 that are played.
        Assert.Equal([3, 6, 12], times.Zip(times.Skip(1), (first, next) => next - first));
    }

    [Fact]
    public void TheSmallestPriorityGoesFirstAndReadingTwiceChangesNothing()
    {
        for (var reading = 0; reading < 2; reading++)
        {
            Configure(",\"interstitial_ads_enabled\":false", ("start_panel", "video", 2), ("start_panel", "video", 1), ("movie_theater", "interstitial", 1));
            Assert.Equal([1, 2], AdServices.SelectLocations("start_panel").Select(location => location.priority));
            // The second reading must leave three of each and not six.
            Assert.Equal((3, 3, 3), (AdServices.unique_ads.Count, AdServices.AdLocations.Count, Network.ads.Count));
            Assert.False(AdServices.CanShowAd(AdLocation.KEYWORD_MOVIE_THEATER));
        }
    }

    [Fact]
    public void APreferredNetworkGoesFirstOnce()
    {
        Configure($$"""
            ,"ad_priorities":[{"type":"video","ad_networks":[8,{{FakeId}}]}]
            """, ("start_panel", "video", 2), ("start_panel", "video", 1));
        Assert.Equal([1, 2], AdServices.SelectLocations("start_panel").Select(location => location.priority));
        // Choosing must not change the stored order or leave an ad in it twice, so the same
        // question gets the same answer.
        Assert.Equal([1, 2], AdServices.SelectLocations("start_panel").Select(location => location.priority));
    }

    [Fact]
    public void APlaceWithoutAdsIsReportedOnce()
    {
        // An empty type switches the ad off, so "start" has a place but nothing to show.
        Configure("", ("start", "", 1), ("start_panel", "panel", 1));
        Session.Scene.Add(new PanelAdController());
        for (var i = 0; i < 10; i++)
        {
            AdServices.forced_ads_timeout = -1;
            Assert.False(AdServices.CanShowAd(AdLocation.KEYWORD_START));
            Session.Step();
        }
        // The quotes belong to the search, so that an error about 'start_panel' would not be
        // counted.
        Assert.Single(Errors, error => error.Contains("'start'", StringComparison.Ordinal));
    }

    [Fact]
    public void TestAdsAnswerAsTheirButtonsSay()
    {
        Configure("", ("purchase_live", "video", 1), ("double_coins", "video", 2));
        // Setting up twice must leave one test service and one ad.
        for (var press = 0; press < 2; press++)
            AdServices.SetupTestAds();
        Assert.Equal((1, 1), (AdServices.unique_ads.Count, AdServices.ad_services.Count(service => service.service_id == AdService.SERVICE_TEST_ADS)));
        foreach (var button in new[] { "Completed", "Not completed" })
        {
            // After the first round the ad has been used up and may need a moment to be ready
            // again.
            Assert.True(Session.StepUntil(() => AdServices.CanShowAd(AdServices.AdLocations[0].keyword), 2));
            Assert.True(Show(AdServices.AdLocations[0].keyword));
            Session.StepFor(0.5f);
            Tap(Session.Kept.Child("TestAd")!.Child(button)!.Rect!.OnScreen.Center);
            Session.StepFor(0.5f);
            Assert.Null(Session.Kept.Child("TestAd"));
        }
        Assert.Equal([true, false], answers);
    }
}
