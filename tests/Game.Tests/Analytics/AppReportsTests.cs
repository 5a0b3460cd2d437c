using Wumbles.Analytics;

namespace Wumbles.Game.Tests.Analytics;

/// <summary>What the app itself makes of a child's and a parent's doings.</summary>
public sealed class AppReportsTests : GameTest
{
    private readonly List<string> heard = [];

    private sealed class Listener(List<string> heard) : INobiBeaconBaseListener
    {
        public void TrackCustomEvent(string eventName, string? category, string? action, string? label, double? value, Action<int>? actionOnSent) =>
            heard.Add(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{eventName}|{category}|{action}|{label}|{value}"));

        public void TrackConfigLoaded(string source, int loadTime) { }
        public void TrackFPS(int seconds, int fps_total, int fps_minute) { }
        public void TrackLocationFPS(string source, int fps) { }
        public void TrackPageView(string? label, int? timeSpent) { }
        public void TrackAdLoaded(int adLoadTime, bool adLoadSuccess, string? loadFailReason, int loadAttempt, string adNetworkName, string adFormat) { }
        public void TrackDirirereConfigLoaded(string url, int time) { }
        public void TrackInstall(InstallTrackerData data) { }
        public void TrackAdFinished(string network, string? source, string format, string location) { }
        public void TrackAdClick(string network, string? source, string format, string location) { }
        public void TrackAdMisconfiguration(string location, List<AppConfigAd> locationAds) { }
    }

    private void Listen() => NobiBeaconListener.SetListener(new Listener(heard));

    [Fact]
    public void AFunnelReportsOnlyInTheRunInWhichItBegan()
    {
        void Reach(string point) => AnalyticsDropOffTracker.TryTrackActivityDropOffPoint(ActivityName.CountingBites, DifficultyRating.Easy, point, 7);
        Listen();
        Reach("Activity_Started");
        Reach("Activity_Completed");
        AnalyticsDropOffTracker.TryTrackDropOffPoint(DropOffPointContext.MainMap, "Opened", 1);
        AnalyticsDropOffTracker.TryStopTrackDropOff(DropOffPointContext.MainMap);
        AnalyticsDropOffTracker.TryTrackDropOffPoint(DropOffPointContext.MainMap, "Left", 2);
        Assert.Equal(["DropOff|CountingBites|Easy|1. Activity_Started|7", "DropOff|CountingBites|Easy|2. Activity_Completed|7", "DropOff|MainMap|1. Opened||1"], heard);
        heard.Clear();
        Relaunch();
        Listen();
        Reach("Activity_Started");
        Reach("Activity_Started");
        Assert.Empty(heard);
    }

    /// <summary>Children play first, and grown-ups find the switch later.</summary>
    [Fact]
    public void WhatWasPlayedWithoutConsentUsesUpNoFunnel()
    {
        for (var start = 1; start <= 2; start++)
        {
            Relaunch();
            Session.Enter();
            SdkSettings.Current = SdkSettings.Current with { AnalyticsHost = "https://reports.example.com" };
            UsageReports.AreAllowed = start == 2;
            Listen();
            AnalyticsDropOffTracker.TryTrackActivityDropOffPoint(ActivityName.CountingBites, DifficultyRating.Easy, "Activity_Started", start);
            AnalyticsDropOffTracker.TryStopTrackActivityDropOff(ActivityName.CountingBites, DifficultyRating.Easy);
        }
        Assert.Equal(["DropOff|CountingBites|Easy|1. Activity_Started|2"], heard);
    }

    [Fact]
    public void PlayTimeIsReportedAtTheNextStart()
    {
        Start.Services(Session);
        AnalyticsTrackerPersistentData.AddTimeSpentInScene(Scenes.Tracing, 40);
        AnalyticsTrackerPersistentData.AddTimeSpentInScene(Scenes.LogicLink, 2);
        Relaunch();
        Listen();
        Session.Scene.Add(new AnalyticsTrackerPersistentData());
        Assert.Equal(["Engagement|Session playtime|Session_1|Playtime_42|42"], heard);
        Assert.Equal(0, SavedData.GetInt("secondsSpent_Tracing"));
    }

    [Fact]
    public void AParentsStepsAreNumbered()
    {
        Listen();
        var tracker = new ParentalAreaAnalyticsTracker();
        tracker.TrackActionFunnel("early");
        tracker.ResetActionIndex();
        tracker.TrackViewOpened("Settings");
        tracker.TrackProfileCreated();
        tracker.TrackProfileCreated();
        SdkSettings.Current = SdkSettings.Current with { AnalyticsHost = "https://reports.example.com" };
        tracker.TrackProfileUpdated("Fox", "Ona");
        Assert.Equal(["ParentalArea|View Opened|Settings|Settings|", "ParentalArea|Funnel|1_Opened_Settings||", "ParentalArea|Profile Created|1||1",
            "ParentalArea|Profile Created|2||2", "ParentalArea|Profile Updated|Fox||"], heard.Skip(1));
    }
}
