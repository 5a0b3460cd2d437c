/*
 * Checks that time runs faster for a child who taps while nothing can be touched, and that a
 * restarted activity is soon playable again. The first test sets up a narrator, a thing that can
 * be switched on and off, and the Haste component, then watches Time.Scale. The second runs for
 * each activity with more than one difficulty step.
 */
using Audio;

namespace Wumbles.Game.Tests;

/// <summary>How long a child has to wait.</summary>
public sealed class HasteTests : GameTest
{
    private static readonly Vector2 middle = new(960, 540);

    public static TheoryData<ActivityName> Games
    {
        get
        {
            // xunit reads this without an instance of the test, so the catalogue gets a session of
            // its own.
            using var session = new Session();
            return [.. ActivityCatalogue.Make().Where(static card => card.Data.DifficultyDataset is { DifficultyData.Count: > 1 }).Select(static card => card.Name)];
        }
    }

    [Fact]
    public void WhoeverTapsInVainWaitsLess()
    {
        Start.Services(Session);
        var narrator = Session.Scene.Add("Narrator").Add(new NarratorPlayer());
        var thing = Session.Scene.Add("Thing").Add(new Thing { IsThere = true });
        Session.Scene.Add("Haste").Add(new Haste());
        Session.StepFor(2);

        Tap(middle); // on the thing, and once more than it needs
        thing.IsThere = false;
        Tap(middle);
        // A surplus tap right after a useful one does not speed anything up. The same tap two
        // seconds later does.
        Assert.Equal(1, Time.Scale);

        Session.StepFor(2);
        Tap(middle);
        Assert.True(Time.Scale > 2);
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.NumbersParty, "Part3"));
        Session.StepFor(0.2f);
        Assert.Equal((true, 1), (narrator.IsPlayingNarration, Time.Scale)); // what is said is heard out
        // The speed returns after the narration without another tap.
        Assert.True(Session.StepUntil(() => Time.Scale > 2, 5));

        thing.IsThere = true;
        Session.StepFor(0.2f);
        Assert.Equal(1, Time.Scale);
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void TheNextGameBeginsSoon(ActivityName name)
    {
        OpenCard(Session, name, level: 1);
        Assert.True(Session.StepUntil(CanPlay, 20));
        // The old scene is playable too. Without comparing against it, the wait below would be
        // over before the restart had happened.
        var left = Session.Scene;
        Tap(RobotTouch.OnScreen(left.GetBelow<BaseActivityUI>()!.RestartButton!.Node));
        Assert.True(Session.StepUntil(() => Session.Scene != left && CanPlay(), 6));
    }

    /// <summary>
    /// Being initialized is not enough: there must also be something to touch.
    /// </summary>
    private bool CanPlay() => Session.Scene.GetBelow<IActivityVisit>() is { IsInitialized: true } && RobotTouch.AllOffered(Session).Count > 0;

    private sealed class Thing : Component, IOffersTouches
    {
        public bool IsThere { get; set; }

        public void OfferTouches(List<RobotTouch> touches)
        {
            if (IsThere)
                touches.Add(RobotTouch.Tap(middle));
        }
    }
}
