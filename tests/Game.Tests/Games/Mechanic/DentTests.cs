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
        Drag(place + new Vector2(500, 300), place - new Vector2(200, 0));
        Assert.Equal(1, struck);
        Session.StepFor(1);
        Assert.Equal(1, spring.HitsAmount);
    }
}
