using Activities;
using Wumbles.Engine.Testing;
using Wumbles.Shell;
using Zudadezadar.Gameplay.Shared;

namespace Wumbles.Game.Tests;

/// <summary>What must hold for every place to play.</summary>
public sealed class PlacesTests : GameTest
{
    public static TheoryData<string> Names => ScenesWhere(entry => entry.Home == SceneHome.Professions);

    /// <summary>Those with a story; the little town has none.</summary>
    public static TheoryData<string> Stories => ScenesWhere(entry => entry.Home == SceneHome.Professions && entry.Scene != Scenes.Sandbox);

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

    /// <returns>What is to be seen as each stage begins.</returns>
    private Dictionary<string, string> StagesOf(string name, bool skips)
    {
        Relaunch();
        Start.Services(Session);
        Session.Open(name, SceneList.Find(name)!.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == name && Session.Scene.IsAwake, 5));
        var stages = new Dictionary<string, string>();
        foreach (var milestone in Session.Scene.AllBelow<Milestone>())
            milestone.Started += () => stages[milestone.MilestoneName] = Seen(Session.Scene);
        if (skips)
            SkipAll();
        else
            Assert.Null(new Robot(Session).Play(600));
        Assert.Empty(Errors);
        return stages;
    }

    private void SkipAll()
    {
        var button = RobotTouch.OnScreen(Session.Scene.GetBelow<MilestoneSkipButton>()!.Node);
        Assert.True(Session.StepUntil(() =>
        {
            if (!Session.Input.Touches.Any())
                Tap(button);
            return Session.Scene.AllBelow<IReachesEnd>().Any(end => end.HasEnded);
        }, 120), "It can't be skipped to its end.");
    }

    // How many pictures belong to each thing: which ones may be the child's choice. What comes along a road is chance.
    private static string Seen(Node scene) => string.Join(", ",
        from thing in scene.Children
        let pictures = thing.AllBelow<SpriteRenderer>().Count(static picture => picture.Alpha > 0 && picture.Node.GetAbove<ParticleSystem>() == null && picture.Node.GetAbove<RunnerObject>() == null)
        where pictures > 0
        orderby thing.Name
        select $"{thing.Name} {pictures}");
}
