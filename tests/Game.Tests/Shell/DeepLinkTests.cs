/*
 * Follows app links before, during and after the start of the program and checks which scene they
 * lead to. Most tests save the onboarding as completed, start the game, send a link and step the
 * session until the wanted scene is open and awake. Others look at what a change of game carries
 * along: the activity data, the position of the music, and the report that a game was left.
 */
using Wumbles.Game.Tests.Analytics;

namespace Wumbles.Game.Tests.Shell;

public sealed class DeepLinkTests : GameTest
{
    [Theory]
    [InlineData("wumbleslumiva://games/CountingBites", "CountingBites")]
    [InlineData("wumbleslumiva://games/Bootloader", "MainMenu")]
    [InlineData("wumbleslumiva://nonsense", "MainMenu")]
    public void ALinkThatStartsTheProgramIsFollowed(string url, string scene)
    {
        // Without this the start would lead to the onboarding instead of the menu.
        SavedData.SetInt("Onboarding_Completed", 1);
        // Has to be set before the start, as this is the link that launches the program.
        AppLinks.LaunchUrl = url;
        Start.Game(Session, withLogo: false);
        Assert.True(Session.StepUntil(() => Session.SceneName == scene && Session.Scene.IsAwake, 10), $"{Session.SceneName} is open.");
    }

    [Fact]
    public void ALinkFollowedDuringAGameBringsItsOwnData()
    {
        SavedData.SetInt("Onboarding_Completed", 1);
        Start.Game(Session, withLogo: false);
        Session.StepFor(3);
        // Another game's data is put in place first, so the last check can pass only if the link
        // replaces it.
        PersistentActivityData.SetCurrentActivityData(ActivityCatalogue.Find(ActivityName.NumbersParty).Data, BranchName.Lumiva);
        AppLinks.Follow("wumbleslumiva://games/CountingBites");
        Assert.True(Session.StepUntil(() => Session.SceneName == "CountingBites" && Session.Scene.IsAwake, 10));
        Assert.Equal(ActivityName.CountingBites, PersistentActivityData.LastPlayedActivityName);
    }

    /// <summary>While the logo shows, nobody listens yet.</summary>
    [Fact]
    public void ALinkDuringTheLogoIsKept()
    {
        SavedData.SetInt("Onboarding_Completed", 1);
        Start.Game(Session);
        Session.StepFor(0.5f);
        AppLinks.Follow("wumbleslumiva://games/CountingBites");
        Assert.True(Session.StepUntil(() => Session.SceneName == "CountingBites" && Session.Scene.IsAwake, 15), $"{Session.SceneName} is open.");
    }

    /// <summary>The second comes while the sheet closes for the first.</summary>
    [Fact]
    public void OfTwoLinksTheNewerOneWins()
    {
        SavedData.SetInt("Onboarding_Completed", 1);
        Start.Game(Session, withLogo: false);
        Session.StepFor(3);
        AppLinks.Follow("wumbleslumiva://games/VadoZurez");
        // The moment matters: the first link must be under way but its game not yet open. A much
        // shorter or longer wait would test something else.
        Session.StepFor(2.1f);
        AppLinks.Follow("wumbleslumiva://games/Tracing");
        Assert.True(Session.StepUntil(() => Session.SceneName == "Tracing" && Session.Scene.IsAwake, 15), $"{Session.SceneName} is open.");
        Assert.Empty(Errors);
    }

    /// <summary>Both games play the same piece, the second one with a beat over it.</summary>
    [Theory]
    [InlineData("HappyScales", "SortingWorld")]
    [InlineData("RozivedArad", "CountAndFly")]
    public void MusicKeepsStepWithItsBeatFromGameToGame(string from, string to)
    {
        SavedData.SetInt("Onboarding_Completed", 1);
        Start.Game(Session, withLogo: false);
        foreach (var game in new[] { from, to })
        {
            AppLinks.Follow($"wumbleslumiva://games/{game}");
            // An awake scene is not enough here; the game itself has to be initialized before its
            // music is compared.
            Assert.True(Session.StepUntil(() => Session.SceneName == game && Session.Scene.GetBelow<IActivityVisit>() is { IsInitialized: true }, 15), $"{Session.SceneName} is open.");
            Session.StepFor(12.3f);
        }
        var layers = Session.Get<SoundMixer>().Playing.Where(static source => source.Clip!.Name.StartsWith("music/", StringComparison.Ordinal)).ToList();
        Assert.Equal(2, layers.Count);
        // The piece is expected first in the list and the beat second. The beat repeats within the
        // longer piece: if it lasted 8 s and the piece stood at 20.5 s, it would have to stand at
        // 4.5 s.
        Assert.Equal(layers[0].Time % layers[1].Clip!.Length, layers[1].Time, 0.01f);
    }

    /// <summary>It is reported as left, and whoever comes back hears again what to do.</summary>
    [Fact]
    public void ALinkEndsTheGameThatItLeaves()
    {
        using var server = new ReportServer();
        server.Start(Session);
        // This test does not go through Start.Game, so the manager is fetched here just for what
        // fetching it sets up. Its result is not needed.
        _ = SharedServices.DeepLinkManager.Instance;
        for (var visit = 0; visit < 2; visit++)
        {
            PersistentActivityData.SetCurrentActivityData(ActivityCatalogue.Find(ActivityName.VuzaDadaraz).Data, BranchName.Lumiva);
            SceneLoader.LoadScene(Scenes.VuzaDadaraz);
            WaitForGame("VuzaDadaraz");
            // Starts at -1 because 0 is the part that is expected. Being declared inside the loop,
            // it is a new variable for each visit, so the handler left from the first visit cannot
            // answer for the second.
            var explained = -1;
            NarrationRequests.OnPartAnnouncementRequest += (part, _) => explained = part;
            Session.StepFor(2);
            Assert.Equal(0, explained);
            AppLinks.Follow("wumbleslumiva://games/CountingBites");
            WaitForGame("CountingBites");
        }
        // Reports reach the server in their own time, so this waits for them. Both visits must
        // have been reported as left, hence two.
        Session.WaitFor(() => server.Records.Count(record => record["c"] == "Activity exited" && record["a"] == "VuzaDadaraz") == 2);

        void WaitForGame(string name) =>
            Assert.True(Session.StepUntil(() => Session.SceneName == name && Session.Scene.GetBelow<IActivityVisit>() is { IsInitialized: true }, 15), $"{Session.SceneName} is open.");
    }
}
