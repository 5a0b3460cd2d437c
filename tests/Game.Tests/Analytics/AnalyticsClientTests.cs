using Wumbles.Analytics;
using Wumbles.Game.Tests.Sdk;

namespace Wumbles.Game.Tests.Analytics;

public sealed class AnalyticsClientTests : GameTest
{
    private void StartReady(ReportServer server)
    {
        server.Start(Session);
        string[] first = ["app_open", "app_config", "nobibeacon_config"];
        Session.WaitFor(() => first.All(name => server.Records.Any(record => record.Event == name)));
    }

    [Fact]
    public void AFirstStartTellsWhoAndWhereInOrder()
    {
        using var server = new ReportServer();
        server.Start(Session);
        AnalyticsTracker.TrackEvent(EventKeyword.Subscription, "a \"quoted\"\nline", "back\\slash", "Žąsų", 0.5);
        Session.WaitFor(() => server.Records.Any(record => record.Event == "Subscription"));
        var first = server.Batches[0];
        Assert.Equal(["first_open", "app_open"], first.Select(record => record.Event).Take(2));
        var custom = server.Records.First(record => record.Event == "Subscription");
        Assert.Equal(("a \"quoted\"\nline", "back\\slash", "Žąsų", "0.5"), (custom["c"], custom["a"], custom["l"], custom["v"]));
        Assert.Equal(("1", "2", "1", "desktop", "n"), ((string)custom.Json["sn"]!, (string)custom.Json["nbmaj"]!, (string)custom.Json["nbmin"]!,
            (string)custom.Json["dt"]!, (string)custom.Json["up"]!["m"]!));
        Assert.Equal(ReportServer.Time.ToString(null as IFormatProvider), (string)custom.Json["it"]!);
        Assert.Equal(first.Select(record => record.Time).Order(), first.Select(record => record.Time));
    }

    [Fact]
    public void AnAnswerThatCannotBeReadHoldsNoReportUp()
    {
        using var server = new LoopbackServer(static _ => new("ok", ContentType: "text/plain; charset=unheard-of"));
        var transport = new HttpTransport(server.Address);
        var answers = 0;
        foreach (var report in (string[])["first", "second"])
            transport.Post(new(server.Address), report, (_, _) => answers++);
        Session.WaitFor(() => answers == 2);
    }

    [Fact]
    public void WithoutConsentNothingIsAskedOrSent()
    {
        using var server = new ReportServer();
        server.Start(Session, allowed: false);
        AnalyticsTracker.TrackEvent(EventKeyword.Engagement, "before", null, null);
        Session.StepFor(5);
        Thread.Sleep(50);
        Assert.Equal((0, 0), (server.ConfigRequests, server.Posts));

        UsageReports.AreAllowed = true;
        Session.WaitFor(() => NobiBeaconWrapper.IsInitialized);
        AnalyticsTracker.TrackEvent(EventKeyword.Engagement, "after", null, null);
        Session.WaitFor(() => server.Records.Any(record => record["c"] == "after"));
        Assert.DoesNotContain(server.Records, record => record["c"] == "before");

        UsageReports.AreAllowed = false;
        var posts = server.Posts;
        AnalyticsTracker.TrackEvent(EventKeyword.Engagement, "again without", null, null);
        Session.StepFor(5);
        Thread.Sleep(50);
        Assert.Equal(posts, server.Posts);
    }

    /// <summary>The switch lies in the parents' area, which the first start hasn't reached yet.</summary>
    [Fact]
    public void TheInstallIsReportedWithTheFirstStartAfterConsent()
    {
        using var server = new ReportServer();
        Begin(isAllowed: false);
        for (var start = 1; start <= 2; start++)
        {
            Begin(isAllowed: true);
            AnalyticsTracker.TrackEvent(EventKeyword.Engagement, $"start {start}", null, null);
            Session.WaitFor(() => server.Records.Any(record => record["c"] == $"start {start}"));
            Assert.Single(server.Records, record => record["c"] == "game_installed");
        }

        void Begin(bool isAllowed)
        {
            Relaunch();
            server.Start(Session, isAllowed);
            SceneLoader.LoadScene(Scenes.Bootloader);
            Session.StepFor(1);
        }
    }

    [Fact]
    public void TheTimeOnAPageBeginsWithConsent()
    {
        using var server = new ReportServer();
        server.Start(Session, allowed: false);
        Session.StepFor(20);
        AnalyticsTracker.TrackPageViewEvent("before");
        Session.StepFor(600);
        UsageReports.AreAllowed = true;
        Session.WaitFor(() => NobiBeaconWrapper.IsInitialized);
        Session.StepFor(10);
        AnalyticsTracker.TrackPageViewEvent("after");
        Session.WaitFor(() => server.Records.Any(record => record["l"] == "after"));
        var seconds = int.Parse(server.Records.First(record => record["l"] == "after")["t"]!, null);
        Assert.InRange(seconds, 10, 599);
    }

    [Fact]
    public void WhoeverHesitatesAtTheSwitchIsReportedAllTheSame()
    {
        using var server = new ReportServer();
        server.Start(Session, allowed: false);
        foreach (var isOn in (bool[])[true, false, true])
            UsageReports.AreAllowed = isOn;
        AnalyticsTracker.TrackEvent(EventKeyword.Engagement, "decided", null, null);
        Session.WaitFor(() => server.Records.Any(record => record["c"] == "decided"));
    }

    [Fact]
    public void TheTimeOfAClosedGameBelongsToThatGame()
    {
        using var server = new ReportServer();
        StartReady(server);
        Session.StepFor(30);
        Relaunch();
        StartReady(server);
        Session.WaitFor(() => server.Records.Any(record => record.Event == "gameplay_time"));
        var time = server.Records.First(record => record.Event == "gameplay_time");
        Assert.Equal(("1", true), ((string)time.Json["sn"]!, int.Parse(time["c"]!, null) >= 30));
    }

    /// <summary>The configuration takes consents away that could only be a child's. This one is a grown-up's.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheSwitchIsRemembered(bool isOn)
    {
        Start.Services(Session);
        Session.StepFor(1);
        UsageReports.AreAllowed = isOn;
        Relaunch();
        Start.Services(Session);
        Session.StepFor(1);
        Assert.Equal((AppConfig.STATE_LOADED, isOn), (AppConfig.state, UsageReports.AreAllowed));
    }

    [Theory]
    [InlineData("http://reports.example.com", false)]
    [InlineData("https://reports.example.com", true)]
    [InlineData("http://127.0.0.1:8080", true)]
    [InlineData("ftp://127.0.0.1", false)]
    public void OnlySafeAddressesAreUsed(string address, bool isSafe) => Assert.Equal(isSafe, Web.IsSafe(new(address)));

    [Fact]
    public void WhatFailedGoesOutOnceWithTheNextEvent()
    {
        using var server = new ReportServer();
        StartReady(server);
        var results = new List<SendResult>();
        server.IsReachable = false;
        NobiBeacon.TrackEvent("Engagement", "one", null, null, null, result => results.Add((SendResult)result));
        Session.WaitFor(() => results.Count == 1);
        server.IsReachable = true;
        NobiBeacon.TrackEvent("Engagement", "two", null, null, null, result => results.Add((SendResult)result));
        Session.WaitFor(() => results.Count == 2);
        Assert.Equal([SendResult.FailedServerError, SendResult.Success], results);
        Assert.Equal(["one", "two"], server.Records.Where(record => record.Event == "Engagement").Select(record => record["c"]));
        Assert.Contains(server.Batches, batch => batch.Count > 1 && batch.Any(record => record["c"] == "one")); // "two", or what others report meanwhile
    }

    [Fact]
    public void TheFirstOpenSurvivesARestartAsItWas()
    {
        using var closed = new ReportServer { TakesReports = false };
        closed.Start(Session);
        Session.WaitFor(() => closed.Posts > 0);
        var kept = SavedData.GetJSON("nobi_beacon_cached_event_first_open");
        Assert.Contains("\"sn\":\"1\"", kept, StringComparison.Ordinal);

        using var server = new ReportServer();
        Relaunch();
        StartReady(server);
        Assert.Equal(kept, Assert.Single(server.Records, record => record.Event == "first_open").Text);
        Session.WaitFor(() => !SavedData.HasKey("nobi_beacon_cached_event_first_open"));
        Relaunch();
        server.Start(Session);
        Session.WaitFor(() => server.Records.Count(record => record.Event == "app_open") == 2);
        Assert.Single(server.Records, record => record.Event == "first_open");
    }

    [Fact]
    public void TheServiceDecidesWhatItWants()
    {
        using var server = new ReportServer(config =>
        {
            foreach (var entry in config["customEvents"]!.AsArray())
            {
                switch ((string)entry!["ev"]!)
                {
                    case "Engagement": entry["mts"] = 2; break;
                    case "Educational": entry["mp"] = 1; break;
                    case "Onboarding": entry["p"] = 0.4; break;
                    case "DropOff": entry["en"] = false; break;
                }
            }
        });
        StartReady(server);
        NobiBeaconWrapper.SetUserEventsPercentage(0.5);
        var results = new List<SendResult>();
        void Send(string name, string? action = null) => NobiBeacon.TrackEvent(name, "c", action, null, null, result => results.Add((SendResult)result));
        Send("Educational", "a");
        Send("Onboarding");
        Send("DropOff");
        Send("unheard of");
        Assert.Equal([SendResult.FailedParameterCountExceeded, SendResult.FailedEventPercentage, SendResult.FailedEventDisabled,
            SendResult.FailedEventConfigDoesNotExist], results);
        results.Clear();
        Send("Engagement");
        Send("Engagement", new('x', 81));
        Send("Engagement");
        Session.WaitFor(() => results.Count == 3);
        Assert.Equal([SendResult.Success, SendResult.SuccessTrimmed, SendResult.FailedEventTrackLimitsReached], results.Order());
    }

    [Fact]
    public void ManyOfOneKindSilenceIt()
    {
        using var server = new ReportServer(config =>
        {
            config["eventThrottlingEnabled"] = true;
            config["eventThrottlingWindow"] = 10;
            config["eventThrottlingThreshold"] = 3;
        });
        StartReady(server);
        var results = new List<SendResult>();
        for (var i = 0; i < 4; i++)
            NobiBeacon.TrackEvent("Engagement", "c", null, null, null, result => results.Add((SendResult)result));
        Session.WaitFor(() => results.Count == 4);
        Assert.Equal([SendResult.Success, SendResult.Success, SendResult.Success, SendResult.FailedThrottleLimitsReached], results.Order());
    }

    [Fact]
    public void OnlyTheLastHundredWait()
    {
        using var server = new ReportServer();
        server.IsReachable = false;
        server.Start(Session);
        for (var i = 0; i < 150; i++)
            DefaultEvents.TrackPageView($"{i}", 1);
        Session.StepFor(1);
        Assert.Empty(server.Batches);
        Assert.Equal(0, server.Posts);
        Relaunch();
        server.IsReachable = true;
        server.Start(Session);
        for (var i = 0; i < 150; i++)
            DefaultEvents.TrackPageView($"{i}", 1);
        Session.WaitFor(() => server.Batches.Count > 0);
        var pages = server.Batches[0].Where(record => record.Event == "page_view").Select(record => record["l"]).ToList();
        Assert.Equal(100, server.Batches[0].Count);
        Assert.Equal(Enumerable.Range(150 - pages.Count, pages.Count).Select(i => $"{i}"), pages);
    }
}
