using Activities;
using Wumbles.Analytics;
using Wumbles.Engine.Testing;
using Wumbles.Shell;

namespace Wumbles.Game.Tests.Analytics;

/// <summary>What arrives at the service when a child plays every game, with a restart and an hour without a connection.</summary>
public sealed class EveningTests : GameTest
{
    [Fact]
    public void EachGameIsReportedOnceAndInOrder()
    {
        using var server = new ReportServer();
        var games = ActivityCatalogue.Make().Where(activity => activity.IsBuilt && activity.Data.DifficultyDataset != null)
            .Select(activity => activity.Data).DistinctBy(data => data.Scene).ToList();
        server.Start(Session);
        Settle(server);
        for (var i = 0; i < games.Count; i++)
        {
            if (i == games.Count / 3)
            {
                Settle(server);
                Relaunch();
                server.Start(Session);
                Settle(server);
            }
            server.TakesReports = i != games.Count / 2; // this game is played without a connection
            Play(games[i]);
        }
        server.TakesReports = true;
        AnalyticsTracker.TrackEvent(EventKeyword.Engagement, "Good night", null, null);
        Settle(server);

        var records = server.Records;
        Assert.Equal(records.Count, records.Select(record => record.Text).Distinct().Count());
        Assert.Equal(games.Select(game => game.ActivityName.ToString()), Names("Activity started"));
        Assert.Equal(games.Select(game => game.ActivityName.ToString()), Names("Activity completed"));
        Assert.Equal("first_open", records[0].Event);
        Assert.Equal(2, records.Count(record => record.Event == "app_open"));
        Assert.Contains(records, record => record["a"] == "Session_1");
        Assert.Contains(records, record => record["c"] == "Good night");

        IEnumerable<string?> Names(string category) => records.Where(record => record["c"] == category)
            .OrderBy(record => (int)record.Json["sn"]!.GetValue<string>()[0]).ThenBy(record => record.Time).Select(record => record["a"]).Distinct();
    }

    private void Play(BaseActivityData data)
    {
        PersistentActivityData.SetCurrentActivityData(data, BranchName.Lumiva);
        SceneLoader.LoadScene(data.Scene);
        Assert.True(Session.StepUntil(() => Session.SceneName == data.Scene.ToString() && Session.Scene.IsAwake, 5));
        var fault = new Robot(Session).Play(600);
        Assert.True(fault == null, fault);
    }

    /// <summary>Until what was posted has arrived.</summary>
    private void Settle(ReportServer server)
    {
        for (var (posts, still) = (-1, 0); still < 20; still = server.Posts == posts ? still + 1 : 0)
        {
            posts = server.Posts;
            Session.Step();
            Thread.Sleep(5);
        }
    }
}
