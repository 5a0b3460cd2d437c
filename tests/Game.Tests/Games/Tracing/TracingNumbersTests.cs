/*
 * Plays the numbers game from Nine on and checks its background and its sleepers while one leafs
 * to other numbers. OpenAtNine prepares the stored progress and the activity before it opens the
 * game; the cases then tap the arrows and look at the places while they move or after they have
 * settled.
 */
using Activities.Tracing;

namespace Wumbles.Game.Tests.Games.Tracing;

public sealed class TracingNumbersTests() : ActivityTest<TracingActivityManager>(ActivityName.Tracing_NumbersSingles)
{
    [Fact]
    public void APlaceThatComesAgainFallsAsleepFirst()
    {
        OpenAtNine();
        // Wakes the background first, or there would be nothing that has to fall asleep.
        Game.BackgroundController.TryActivateBackground();
        Tap(RobotTouch.OnScreen(Game.UIController.NextCollectionButton.Node));
        Session.StepFor(0.5f);
        Assert.Equal("One", Game.CurrentCollectionName); // on the same stage
        Assert.DoesNotContain(Game.BackgroundController.Node.AllBelow<TracingAnimatedBackgroundPart>(), part => part.IsActive);
    }

    [Fact]
    public void WhoLeafsQuicklySeesOnePlaceInTheEnd()
    {
        OpenAtNine();
        for (var i = 0; i < 3; i++)
        {
            // Each tap comes 0.2 seconds after the last, and all three must count: from Nine to
            // One, Two and Three.
            Tap(RobotTouch.OnScreen(Game.UIController.NextCollectionButton.Node));
            Session.StepFor(0.2f);
        }
        Session.StepFor(1);
        Assert.Equal("Three", Game.CurrentCollectionName);
        var place = Assert.Single(Game.BackgroundController.Places, static place => place.Node.Active);
        Assert.Equal(0, place.Node.X);
        var ground = Assert.Single(Game.BackgroundController.Node.Children, static child => child.Get<Backdrop>() != null);
        Assert.Equal(0, ground.X);
    }

    [Fact]
    public void ThePlaceBeforeComesFromTheOtherSide()
    {
        OpenAtNine();
        Tap(RobotTouch.OnScreen(Game.UIController.PreviousCollectionButton.Node));
        Assert.True(Session.StepUntil(() => Game.CurrentCollectionName == "Eight", 1));
        // Short enough to catch the place while it is still left of the middle.
        Session.StepFor(0.2f);
        Assert.True(Game.BackgroundController.Places.First(static place => Equals(place.Theme, TracingNumberTheme.Spring)).Node.X < -0.1f);
    }

    [Fact]
    public void ASleeperLooksUpWhenItIsPoked()
    {
        OpenAtNine();
        var sleeper = Game.NumberSpineController!;
        Tap(Session.MainCamera!.WorldToScreen(sleeper.Middle));
        Assert.True(IsAwake());
        Session.StepFor(1);
        Assert.False(IsAwake());

        // All is also true when there are no figures, but then the check for false a second later
        // would fail.
        bool IsAwake() => sleeper.Node.AllBelow<NumberFigure>().All(static figure => figure.IsAwake);
    }

    /// <summary>Where one can leaf: who begins sees no arrows.</summary>
    private void OpenAtNine()
    {
        // Has to be stored before Open, as the game looks up where to begin when it opens.
        ChildProgress.Set("Tracing_NumbersSingles_LastOpenedCollection", "Nine");
        PersistentActivityData.SetCurrentActivityData(TracingActivityData.Numbers(), BranchName.Lumiva); // letters open the same scene
        Open(level: 1);
    }
}
