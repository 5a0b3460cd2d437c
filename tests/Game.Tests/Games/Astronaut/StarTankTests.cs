/*
 * Holds a pouring hose over the funnel or beside it and checks how full the tank gets. The
 * constructor joins hose, tank and filling step and starts the step, so each test begins with it
 * working. HoldAt does the rest: it drags the hose to a place, waits, lets go and gives it time to
 * fly home.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class StarTankTests : GameTest
{
    private static readonly Vector3 overFunnel = Props.At(1267, 200);
    private static readonly Vector3 overGround = Props.At(500, 400);

    private readonly DraggableObject hose;
    private readonly StarTank tank;
    private readonly AnimateScaleOnParticleHit fill;

    public StarTankTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var place = Session.Scene.Add("Place");
        var nozzle = place.Add("Nozzle", Props.At(1700, 300));
        nozzle.Add(new CircleCollider { Radius = 0.5f });
        hose = nozzle.Add(new DraggableObject());
        tank = StarTank.Add(place, hose, nozzle);
        fill = place.Add("Step").Add(new AnimateScaleOnParticleHit { DraggableObject = hose, StarTank = tank });
        Session.StepFor(0.1f);
        fill.StartAction();
    }

    [Fact]
    public void OnlyWhatFallsIntoTheFunnelFillsTheTank()
    {
        var misses = 0;
        tank.Missed += () => misses++;
        HoldAt(overGround, 6);
        Assert.InRange(tank.Share, 0, 0.1f); // one or two on its way home
        Assert.True(misses > 0);
        HoldAt(overFunnel, 12);
        // Share stops at exactly 1, and the step ends by itself.
        Assert.Equal((1, false), (tank.Share, fill.IsWorking));
        fill.StartAction();
        Assert.False(fill.IsWorking); // there is no room for more
    }

    [Fact]
    public void ItFlowsOnlyWhileItIsHeld()
    {
        HoldAt(overFunnel, 1);
        // Twelve seconds in the hand are enough to fill the tank, so a share below 0.9 after as
        // long without a finger shows that the flow has stopped.
        Session.StepFor(12);
        Assert.InRange(tank.Share, 0.1f, 0.9f);
        HoldAt(overFunnel, 12);
        Assert.Equal((1, false), (tank.Share, fill.IsWorking));
    }

    private void HoldAt(Vector3 place, float seconds)
    {
        var camera = Session.MainCamera!;
        // Starts from where the hose is now and keeps the finger down, as it pours only while
        // held.
        Drag(camera.WorldToScreen(hose.Node.WorldPosition), camera.WorldToScreen(place), release: false);
        Session.StepFor(seconds);
        Session.Input.Release(camera.WorldToScreen(place));
        Session.StepFor(1); // it flies home
    }
}
