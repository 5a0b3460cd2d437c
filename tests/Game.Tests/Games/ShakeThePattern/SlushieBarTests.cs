using Activities;
using Activities.ShakeThePattern;
using Wumbles.Engine.Testing;

namespace Wumbles.Game.Tests.Games.ShakeThePattern;

public sealed class SlushieBarTests() : ActivityTest<ShakeThePatternActivityManager>(ActivityName.ShakeThePattern)
{
    private SlushInteractionManager Bar => Game.SlushInteractionManager;

    private CupSlushHolder Cup => Bar.CupSlushHolder;

    [Fact]
    public void AWrongDrinkIsSentBackAndTheSameIsWishedForAgain()
    {
        Open(level: 1);
        Wait();
        var wish = Bar.GameplayController.DesiredSlushiePairs;
        for (var layer = 0; layer < 3; layer++)
            Pour(SlotPositionType.Left);
        Assert.Equal(3, Cup.Slushies.Count);
        Serve();
        Assert.Empty(Cup.Slushies);
        Assert.Equal(0, Bar.DrinksServed);
        Assert.Same(wish, Bar.GameplayController.DesiredSlushiePairs);
    }

    [Fact]
    public void OnlyWhatFallsIntoTheCupCountsAndNoMoreThanItHolds()
    {
        Open(level: 1);
        Wait();
        Pour(SlotPositionType.Right); // the cup stands on the left
        Assert.Empty(Cup.Slushies);
        for (var layer = 0; layer < 5; layer++)
            Pour(SlotPositionType.Left);
        Assert.Equal(3, Cup.Slushies.Count);
    }

    private void Pour(SlotPositionType slot)
    {
        Tap(RobotTouch.OnScreen(Bar.Dispensers.First(dispenser => dispenser.SlotPositionType == slot).Knob.Node));
        Wait();
    }

    private void Serve()
    {
        Drag(RobotTouch.OnScreen(Cup.Node), RobotTouch.OnScreen(Bar.Wumble.Node));
        Wait();
    }

    private void Wait() => Assert.True(Session.StepUntil(() => Bar.IsOpen, 20));
}
