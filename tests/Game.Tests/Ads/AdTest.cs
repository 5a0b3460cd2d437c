/*
 * Gives ad tests a started set of services, a network under their control and a configuration made
 * from a few tuples. Configure starts the services if needed, registers the network, hands over
 * the configuration and lets the services read it. After that a test sets Loads and Opens to
 * decide how the network behaves, calls Close to end a show, and reads Asked and Abandoned to see
 * what was asked of it.
 */
using Wumbles.Ads;

namespace Wumbles.Game.Tests.Ads;

/// <summary>A game whose configuration names networks and ads.</summary>
public abstract class AdTest : GameTest
{
    protected const int FakeId = 3;

    /// <summary>A network that does only what a test says.</summary>
    protected sealed class FakeNetwork : AdService
    {
        public List<(string Type, double At)> Asked { get; } = [];
        public bool Loads { get; set; } = true;
        public bool Opens { get; set; } = true;
        public int Abandoned { get; private set; }

        public override int service_id => FakeId;

        public override void Init() => state = STATE_ENABLED;

        public override bool LoadAd(AdData ad, AdPreferences prefs)
        {
            // Rounded to whole seconds, so that tests can compare the gaps between requests
            // exactly.
            Asked.Add((ad.type, Math.Round(Time.UnscaledNow)));
            // Loading begins and ends within this call. A failure is told through SetEmpty, while
            // the return value stays true.
            ad.SetStartedLoading();
            if (Loads)
                ad.SetLoaded();
            else
                ad.SetEmpty();
            return true;
        }

        public override bool ShowAd(AdData ad)
        {
            base.ShowAd(ad);
            state = STATE_SHOWING_AD;
            // A shown ad is used up and must be loaded again before the next show.
            ad.SetEmpty();
            // Without this call the network stays in its showing state but never reports that the
            // ad has opened.
            if (Opens)
                AdStarted();
            return true;
        }

        public override void AbandonAd()
        {
            Abandoned++;
            base.AbandonAd();
        }

        public void Close(bool completed) => AdCompleted(completed);
    }

    protected FakeNetwork Network => field ??= new(); // it listens to the session, which begins first

    /// <param name="settings">More of them, each with a comma before it.</param>
    /// <param name="ads">Keyword, type and priority of each; without a type it is switched off.</param>
    protected void Configure(string settings, params (string Place, string Type, int Priority)[] ads)
    {
        // A test may configure more than once, but the services are started only the first time.
        if (Session.Kept.Child("Services") == null)
            Start.Services(Session);
        Session.StepFor(0.1f);
        // The network must be known before the configuration that names it is read, and must not
        // be added twice.
        if (!AdServices.unintialized_ad_services.Contains(Network))
            AdServices.unintialized_ad_services.Add(Network);
        // Ads of the same place are gathered under one keyword: two for "start_panel" become one
        // place with two ads.
        var places = ads.GroupBy(ad => ad.Place).Select(place => $$"""{"keyword":"{{place.Key}}","ad":[{{string.Join(',', place.Select(Describe))}}]}""");
        // The spaces between closing braces are needed, as two in a row would end an interpolation
        // in this kind of string.
        Assert.True(AppConfig.InitData($$"""
            {"info":{"country":"LT"},"ads":[{{string.Join(',', places)}}],
             "ad_networks":[{"ad_network_id":{{FakeId}},"title":"Fake","settings":{"enabled":true} }],
             "settings":{"ads_enabled":true,"interstitial_ads_enabled":true,"rewarded_ads_enabled":true{{settings}}} }
            """));
        // Sends the services back to reading their configuration, which they do in the steps that
        // follow.
        AdServices.state = AdServices.STATE_LOADING_CONFIG;
        Session.StepFor(0.1f);
    }

    private static string Describe((string Place, string Type, int Priority) ad) => $$"""
        {"ad_network_id":{{FakeId}},"enabled":{{(ad.Type.Length > 0 ? "true" : "false")}},"type":"{{ad.Type}}","priority":{{ad.Priority}},"key":"{{ad.Priority}}"}
        """;
}
