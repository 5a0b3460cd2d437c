namespace Wumbles.Game.Tests;

/// <summary>What must hold for every place to play.</summary>
public sealed class PlacesTests : GameTest
{
    public static TheoryData<string> Names => ScenesWhere(entry => entry.Home == SceneHome.Professions);

    /// <summary>Those with a story; the little town has none.</summary>
    public static TheoryData<string> Stories => ScenesWhere(IsStory);

    public static MatrixTheoryData<string, float> Moments
    {
        get
        {
            using var session = new Session();
            return new(SceneList.All.Where(IsStory).Select(static entry => entry.Name), [3, 5, 7, 9]);
        }
    }

    /// <summary>Sounds and lines are asked for by their names, and a wrong one is only warned of.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void EverythingIsHeard(string name)
    {
        Start.Services(Session);
        SceneList.Find(name)!.Build(Session.Scene.Add(name));
        Assert.Empty(Session.LogBook.Latest.Where(entry => entry.Type != LogType.Log).Select(entry => entry.Story));
    }

    /// <summary>Whoever skips a stage finds the scene as if it had been played.</summary>
    [Theory]
    [MemberData(nameof(Stories))]
    public void SkippedStagesLeaveTheSceneAsPlayedOnesDo(string name)
    {
        var played = StagesOf(name, skips: false);
        var skipped = StagesOf(name, skips: true);
        Assert.Equal(played.Keys, skipped.Keys);
        Assert.All(played, stage => Assert.Equal(stage.Value, skipped[stage.Key]));
    }

    /// <summary>Whatever lies about then: a tool in the hand, a bite in the treat.</summary>
    [Theory]
    [MemberData(nameof(Moments))]
    public void AStageCanBeLeftInTheMiddle(string name, float seconds)
    {
        Start.Services(Session);
        Open(name, []);
        for (var turn = 0; !IsOver(); turn++)
        {
            Assert.True(turn < 30, $"{Milestone.CurrentlyActiveMilestone?.MilestoneName} can't be left.");
            var moment = Session.Clock.Now + seconds;
            PlayUntil("a moment in the middle", () => IsOver() || Session.Clock.Now > moment);
            if (!IsOver())
                Tap(RobotTouch.OnScreen(Session.Scene.GetBelow<MilestoneSkipButton>()!.Node));
            Session.StepFor(3);
        }
        Assert.Empty(Errors);

        bool IsOver() => Session.SceneName != name || Session.Scene.AllBelow<IReachesEnd>().Any(static end => end.HasEnded);
    }

    /// <summary>
    /// Home in the middle: the stage that was open begins anew, in the scene that belongs to it. No other one is begun for it. Who
    /// went while there was only the end to watch begins a new story, in which somebody may have a medal already.
    /// </summary>
    [Theory]
    [MemberData(nameof(Stories))]
    public void WhoComesBackFindsTheStoryWhereItWas(string name)
    {
        var expected = StagesOf(name, skips: true).ToArray();
        Relaunch();
        Start.Services(Session);
        _ = SharedServices.DeepLinkManager.Instance;
        var begun = new List<KeyValuePair<string, string>>();
        var chance = "";
        for (var i = 0; ; i++)
        {
            begun.Clear();
            var drawn = Open(name, begun);
            Assert.True(Session.StepUntil(() => begun.Count > 0, 10));
            var isOver = i == expected.Length - 1 && Session.Scene.AllBelow<Milestone>().Last().Node.GetBelow<ChildsTurnAction>() == null;
            if (isOver)
                Assert.Equal(expected[0].Key, Assert.Single(begun).Key);
            else
                Assert.Equal(expected[i], Assert.Single(begun));
            if (i > 0 && !isOver)
                Assert.Equal(chance, drawn);
            chance = drawn;
            if (i == expected.Length - 1)
                return;
            SkipUntil(() => begun.Count > 1);
            Session.StepFor(3); // for the cover to open
            if (i % 2 == 0)
                Tap(RobotTouch.OnScreen(Session.Scene.GetBelow<HomeButton>()!.Node));
            else
                AppLinks.Follow("wumbleslumiva://games/MainMenu");
            Assert.True(Session.StepUntil(() => Session.SceneName != name, 10));
        }
    }

    private static bool IsStory(SceneEntry entry) => entry.Home == SceneHome.Professions && entry.Scene != Scenes.Sandbox;

    /// <returns>What is to be seen as each stage begins.</returns>
    private Dictionary<string, string> StagesOf(string name, bool skips)
    {
        Relaunch();
        Start.Services(Session);
        var stages = new List<KeyValuePair<string, string>>();
        Open(name, stages);
        if (skips)
            SkipUntil(() => Session.Scene.AllBelow<IReachesEnd>().Any(end => end.HasEnded));
        else
            Assert.Null(new Robot(Session).Play(600));
        Assert.Empty(Errors);
        return new(stages);
    }

    /// <param name="stages">Gets what is to be seen as each stage begins.</param>
    /// <returns>All its drawings, also those that chance has chosen.</returns>
    private string Open(string name, List<KeyValuePair<string, string>> stages)
    {
        var drawn = "";
        Session.Open(name, scene =>
        {
            SceneList.Find(name)!.Build(scene);
            drawn = string.Join(", ", scene.AllBelow<SpriteRenderer>(inactiveToo: true).Select(static picture => picture.Sprite?.Picture.Name));
            foreach (var milestone in scene.AllBelow<Milestone>())
                milestone.Started += () => stages.Add(new(milestone.MilestoneName, Seen(scene)));
        });
        Assert.True(Session.StepUntil(() => Session.SceneName == name && Session.Scene.IsAwake, 5));
        return drawn;
    }

    private void SkipUntil(Func<bool> isReached)
    {
        var button = RobotTouch.OnScreen(Session.Scene.GetBelow<MilestoneSkipButton>()!.Node);
        Assert.True(Session.StepUntil(() =>
        {
            if (!Session.Input.Touches.Any())
                Tap(button);
            return isReached();
        }, 120), "It can't be skipped.");
    }

    // How many pictures belong to each thing: which ones may be the child's choice. What comes along a road is chance, so is a car that shows its rainbow, and faces change all the time.
    private static string Seen(Node scene) => string.Join(", ",
        from thing in scene.Children
        let pictures = thing.AllBelow<SpriteRenderer>().Count(static picture => picture.Alpha > 0 && picture.Sprite?.Picture.Name != Art.Games.Mechanic.MistRainbow.Path && picture.Node.GetAbove<ParticleSystem>() == null && picture.Node.GetAbove<ObstacleObject>() == null && picture.Node.GetAbove<CollectableObject>() == null && picture.Node.GetAbove<FaceMoods>() == null)
        where pictures > 0
        orderby thing.Name
        select $"{thing.Name} {pictures}");
}
