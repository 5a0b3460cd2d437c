/*
 * Plays the hammering game until a spring is out, then touches it in ways other than one clean tap
 * and checks that it takes exactly one hit. Both tests let a second pass after the touch before
 * they read HitsAmount, as the hammer needs time to arrive.
 */
using Zudadezadar.Gameplay.Mechanic;
using Zudadezadar.Gameplay.Shared.HittingMinigame;

namespace Wumbles.Game.Tests;

public sealed class DentTests : GameTest
{
    /// <summary>Many children don't tap the spring, but bring the hammer there.</summary>
    [Fact]
    public void AFingerThatIsDraggedOverASpringStrikesIt()
    {
        Start.Services(Session);
        Session.Open("Mechanic", MechanicScene.Build);
        PlayUntil("a spring", () => Session.Scene.AllBelow<ObjectToHit>().Any(static thing => thing.IsOut));
        Session.StepFor(1);
        var spring = Session.Scene.AllBelow<ObjectToHit>().First(static thing => thing.IsOut);
        var struck = 0;
        spring.Struck += () => struck++;
        var place = RobotTouch.OnScreen(spring.Node);
        // Neither begins nor ends on the spring: the line passes about 79 pixels from its middle.
        Drag(place + new Vector2(500, 300), place - new Vector2(200, 0));
        Assert.Equal(1, struck);
        Session.StepFor(1);
        Assert.Equal(1, spring.HitsAmount);
    }

    /// <summary>The hammer is on its way to an empty dent when the child sees the spring.</summary>
    [Fact]
    public void ASpringIsHitThoughTheHammerKnocksElsewhere()
    {
        OpenStage(ActivityName.Professions_Mechanic, "Dents", MechanicScene.Build);
        PlayUntil("a spring", () => Session.Scene.AllBelow<ObjectToHit>().Any(static thing => thing.IsOut));
        Session.StepFor(1);
        // The lookup is filled at once, so its groups stay as they were before the taps: true
        // holds dents whose spring is out, false the empty ones.
        var dents = Session.Scene.AllBelow<Dent>().ToLookup(static dent => dent.Spring.IsOut);
        var spring = dents[true].First().Spring;
        Tap(RobotTouch.OnScreen(dents[false].First().Node));
        Tap(RobotTouch.OnScreen(spring.Node));
        Session.StepFor(1);
        Assert.Equal(1, spring.HitsAmount);
    }
}
