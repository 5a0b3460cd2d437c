/*
 * Drags a rocket along a road that bends back on itself and checks that it keeps to the road
 * whatever the finger does. The constructor builds the road, the target and the rocket and allows
 * dragging; the tests then move a finger and read the rocket's place or its LastNormalizedT.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class RocketShipTests : GameTest
{
    private readonly RocketShip rocket;

    // There and back again: the end lies close above the start.
    public RocketShipTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var sky = Session.Scene.Add("Sky");
        var end = sky.Add("End", new(-5, 2, 0));
        end.Add(new CircleCollider { Radius = 1, CatchesTouches = false });
        var flight = sky.Add("Flight");
        flight.Add(new CircleCollider { Radius = 0.5f });
        var hull = flight.Add("Hull");
        // The road runs 10 to the right, 3 up and 10 back, so its end is 23 away by road but only
        // 3 from the start.
        rocket = flight.Add(new RocketShip
        {
            SplineToFollow = Spline.Straight(new(-5, -1), new(5, -1), new(5, 2), new(-5, 2)),
            Arrival = 0.9f,
            Hull = hull,
            Passenger = hull.Add("Passenger"),
            RocketAnimator = new() { Bools = new Dictionary<string, Action<bool>> { [RocketShip.AnimFlyParam] = _ => { } } },
            Target = end.Add(new DraggableTarget()),
            AutoSnap = true,
        });
        Session.StepFor(0.1f);
        rocket.SetIsDraggingAllowed(true);
    }

    [Fact]
    public void ItNeverJumpsAcrossItsWay()
    {
        Session.Input.Press(OnScreen(new(-5, -1)));
        Session.StepFor(0.05f);
        Session.Input.Move(OnScreen(new(-5, 2)));
        Session.StepFor(0.5f);
        // The finger is already at the end, yet after half a second the rocket must still be on
        // its way. It arrives later, with the finger held still.
        Assert.InRange(rocket.LastNormalizedT, 0.1f, 0.6f);
        Assert.False(rocket.IsDraggedToTarget);
        Session.StepFor(2);
        Assert.True(rocket.IsDraggedToTarget);
        Session.StepFor(1);
        Assert.Equal(1, rocket.LastNormalizedT); // past the last star
    }

    [Fact]
    public void ItWaitsWhereItIsLetGo()
    {
        Drag(OnScreen(new(-5, -1)), OnScreen(new(1, 0)));
        Session.StepFor(1);
        // The finger ends 1 above the road. The rocket must have left its start at -5, not have
        // gone back there, and still be at the road's height.
        Assert.InRange(rocket.Node.X, -4.9f, 1);
        Assert.Equal(-1, rocket.Node.Y, 0.01f);
    }

    [Fact]
    public void ItIsWhereASlowFingerIs()
    {
        Session.Input.Press(OnScreen(new(-5, -1)));
        // Steps of 0.15 with 0.2 s for each: at this pace the rocket may lag by no more than 0.02.
        foreach (var x in new[] { -4.85f, -4.7f, -4.55f })
        {
            Session.Input.Move(OnScreen(new(x, -1)));
            Session.StepFor(0.2f);
            Assert.Equal(x, rocket.Node.X, 0.02f);
        }
    }

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(place.WithZ(0));
}
