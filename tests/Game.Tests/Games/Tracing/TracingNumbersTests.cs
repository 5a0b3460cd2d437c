using Activities.Tracing;

namespace Wumbles.Game.Tests.Games.Tracing;

public sealed class TracingNumbersTests() : ActivityTest<TracingActivityManager>(ActivityName.Tracing_NumbersSingles)
{
    [Fact]
    public void APlaceThatComesAgainFallsAsleepFirst()
    {
        SavedData.SetString(ChildProgress.Key("Tracing_NumbersSingles_LastOpenedCollection"), "Nine");
        PersistentActivityData.SetCurrentActivityData(TracingActivityData.Numbers(), BranchName.Lumiva); // letters open the same scene
        Open(level: 1);
        Game.BackgroundController.ActivateBackground();
        Tap(RobotTouch.OnScreen(Game.UIController.NextCollectionButton.Node));
        Session.StepFor(0.5f);
        Assert.Equal("One", Game.CurrentCollectionName); // on the same stage
        Assert.DoesNotContain(Game.BackgroundController.Node.AllBelow<TracingAnimatedBackgroundPart>(), part => part.IsActive);
    }
}
