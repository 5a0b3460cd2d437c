namespace Wumbles.Game.Tests;

/// <summary>What a family does on its first day, with touches alone.</summary>
public sealed class WholeRoadTests : GameTest
{
    private readonly List<string> celebrated = [];

    private void Launch()
    {
        Relaunch();
        Start.Game(Session);
        MainMenuRow.OnParticlesRequest += card => celebrated.Add(card.Node.Name);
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
        WaitFor("the next level", () => Session.Scene.GetBelow<IActivityVisit>() is { HasEnded: false, IsInitialized: true, CurrentLevel: 2 });

        Tap(Session.Scene.GetBelow<BaseActivityUI>()!.MenuButton!.Node);
        WaitFor("the menu again", () => IsIn(Scenes.MainMenu));
        Session.StepFor(4);
        Assert.Equal([Card(game).Name], celebrated);

        Launch();
        PlayUntil("the menu on the next day", () => IsIn(Scenes.MainMenu));
        OpenCard(game);
        Assert.Equal(2, Visit.CurrentLevel);
    }

    private IActivityVisit Visit => Session.Scene.GetBelow<IActivityVisit>()!;

    private bool IsIn(Scenes scene) => Session.SceneName == scene.ToString() && Session.Scene.IsAwake;

    private void WaitFor(string what, Func<bool> isReached) => Assert.True(Session.StepUntil(isReached, 15), $"{what} did not come");

    private void OpenCard(ActivityName game)
    {
        Session.StepFor(3);
        Tap(Card(game));
        WaitFor(game.ToString(), () => Session.SceneName == game.ToString() && Visit.IsInitialized);
    }

    private Node Card(ActivityName game) => Session.Scene.AllBelow<ActivityCard>().First(card => card.ActivityData.ActivityName == game).Node;

    private void Tap(Node thing) => Tap(RobotTouch.OnScreen(thing));
}
