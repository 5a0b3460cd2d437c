using Wumbles.Analytics;

namespace Wumbles.Game.Tests.Analytics;

/// <summary>What arrives at the service when a child plays every game, with a restart and an hour without a connection.</summary>
public sealed class EveningTests : GameTest
{
    [Fact]
    public void EachGameIsReportedOnceAndInOrder()
    {
        using var server = new ReportServer();
        var goodNights = 0;
        // Letters are traced and hatched for as long as a child likes: nobody completes that.
        var games = ActivityCatalogue.Make().Where(activity => activity.Data.DifficultyDataset != null)
            .Select(activity => activity.Data).DistinctBy(data => data.Scene).Where(data => data.Scene is not (Scenes.Tracing or Scenes.RozivedArad)).ToList();
        server.Start(Session);
        foreach (var (i, game) in games.Index())
        {
            server.TakesReports = i != 1; // this one is played without a connection
            Play(game);
            if (server.TakesReports)
                WaitFor(game);
            if (i != 0)
                continue;
            // Closed before the service's answer, the game would report its first start once more.
            Session.WaitFor(() => SavedData.GetInt("nobibeacon_first_open_event_sent") == (int)DefaultEventsTracker.FirstOpenEventStatusEnum.EventSent);
            Relaunch();
            server.Start(Session);
        }
        server.TakesReports = true;
        foreach (var game in games)
            WaitFor(game);

        var records = server.Records;
        Assert.DoesNotContain(records.CountBy(record => record.Text), text => text.Value > 1);
        Assert.Equal(games.Select(game => game.ActivityName.ToString()), Names("Activity started"));
        Assert.Equal(games.Select(game => game.ActivityName.ToString()), Names("Activity completed"));
        Assert.Equal("first_open", records[0].Event);
        Assert.Equal(2, records.Count(record => record.Event == "app_open"));
        Assert.Contains(records, record => record["a"] == "Session_1");

        IEnumerable<string?> Names(string category) => records.Where(record => record["c"] == category)
            .OrderBy(record => (string)record.Json["sn"]!).ThenBy(record => record.Time).Select(record => record["a"]).Distinct();

        // Every new event takes along those that failed. Several may come in one step, so each has its number.
        void WaitFor(BaseActivityData game)
        {
            Session.WaitFor(() =>
            {
                AnalyticsTracker.TrackEvent(EventKeyword.Engagement, "Good night", $"{goodNights++}", null);
                return server.Records.Any(record => record["c"] == "Activity completed" && record["a"] == game.ActivityName.ToString());
            }, $"the report of {game.ActivityName}");
        }
    }

    private void Play(BaseActivityData data)
    {
        PersistentActivityData.SetCurrentActivityData(data, BranchName.Lumiva);
        SceneLoader.LoadScene(data.Scene);
        Assert.True(Session.StepUntil(() => Session.SceneName == data.Scene.ToString() && Session.Scene.IsAwake, 5));
        var fault = new Robot(Session).Play(600);
        Assert.True(fault == null, fault);
    }
}
