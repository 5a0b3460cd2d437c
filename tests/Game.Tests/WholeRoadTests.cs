using Activities;
using Wumbles.Engine.Testing;
using Wumbles.Shell;

namespace Wumbles.Game.Tests;

/// <summary>What a family does on its first day, with touches alone.</summary>
public sealed class WholeRoadTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("whole-road").FullName;
    private readonly Queue<string> celebrated = [];
    private Session session = null!;
    private Goal goal = null!;

    public void Dispose()
    {
        session.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private void Launch()
    {
        session?.Dispose();
        session = new Session(new() { DataFolder = folder });
        Start.Game(session);
        goal = session.Kept.Add("Goal").Add(new Goal());
        MainMenuRow.OnParticlesRequest += card => celebrated.Enqueue(card.Node.Name);
    }

    [Theory]
    [InlineData(ActivityName.NumbersParty)]
    [InlineData(ActivityName.CountingBites)]
    public void FromTheFirstLaunchThroughAGameToTheNextDay(ActivityName game)
    {
        Launch();
        PlayUntil("the menu", () => IsIn(Scenes.MainMenu));
        OpenCard(game);
        Assert.Equal(1, Visit.CurrentLevel);

        PlayUntil("the end screen", () => Visit.HasEnded);
        WaitFor("the next level", () => session.Scene.GetBelow<IActivityVisit>() is { HasEnded: false, IsInitialized: true, CurrentLevel: 2 });

        Tap(session.Scene.GetBelow<BaseActivityUI>()!.MenuButton!.Node);
        WaitFor("the menu again", () => IsIn(Scenes.MainMenu));
        session.StepFor(4);
        Assert.Equal([Card(game).Name], celebrated);

        Launch();
        PlayUntil("the menu on the next day", () => IsIn(Scenes.MainMenu));
        OpenCard(game);
        Assert.Equal(2, Visit.CurrentLevel);
    }

    private IActivityVisit Visit => session.Scene.GetBelow<IActivityVisit>()!;

    private bool IsIn(Scenes scene) => session.SceneName == scene.ToString() && session.Scene.IsAwake;

    private void PlayUntil(string what, Func<bool> isReached)
    {
        goal.IsReached = isReached;
        var fault = new Robot(session).Play(600);
        Assert.True(fault == null, $"On the way to {what}: {fault}");
    }

    private void WaitFor(string what, Func<bool> isReached) => Assert.True(session.StepUntil(isReached, 15), $"{what} did not come");

    private void OpenCard(ActivityName game)
    {
        session.StepFor(3);
        Tap(Card(game));
        WaitFor(game.ToString(), () => session.SceneName == game.ToString() && Visit.IsInitialized);
    }

    private Node Card(ActivityName game) => session.Scene.AllBelow<ActivityCard>().First(card => card.ActivityData.ActivityName == game).Node;

    private void Tap(Node thing)
    {
        var place = RobotTouch.OnScreen(thing);
        session.Input.Press(place);
        session.StepFor(0.05f);
        session.Input.Release(place);
        session.StepFor(0.05f);
    }

    private sealed class Goal : Component, IReachesEnd
    {
        public Func<bool> IsReached { get; set; } = () => false;

        public bool HasEnded => IsReached();
    }
}
