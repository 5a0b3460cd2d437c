/*
 * Plays the astronaut's star road in its real scene, where RocketShip's own tests use a road built
 * by hand. Both tests wait until the rocket can be dragged and is shown, then move a finger and
 * read how far along the road it has come.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class StarRouteTests : GameTest
{
    [Fact]
    public void AFingerOnTheRoadBesideTheRocketTakesItAlong()
    {
        OpenStage(ActivityName.Professions_Astronaut, "Star road", AstronautScene.Build);
        var rocket = Session.Scene.AllBelow<RocketShip>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => rocket.IsDraggableEnabled() && rocket.Node.ActiveInTree, 30));
        Session.StepFor(1);
        var way = rocket.SplineToFollow;
        // Both points are taken from the road itself, and the first lies ahead of the rocket, so
        // the finger never touches down at its middle.
        Drag(OnScreen(way.At(way.ParameterAt(2.5f))), OnScreen(way.At(way.ParameterAt(4))), 1);
        Assert.InRange(rocket.LastNormalizedT, 0.1f, 0.5f);
    }

    [Fact]
    public void WhoLetsGoAtTheLastStarHasArrived()
    {
        OpenStage(ActivityName.Professions_Astronaut, "Star road", AstronautScene.Build);
        var rocket = Session.Scene.AllBelow<RocketShip>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => rocket.IsDraggableEnabled() && rocket.Node.ActiveInTree, 30));
        // The places are worked out before the finger goes down, in the order in which the stars
        // are found in the scene.
        var stars = Session.Scene.AllBelow<RouteStar>().Select(star => OnScreen(star.Node.WorldPosition.XY())).ToArray();
        Session.Input.Press(OnScreen(rocket.Node.WorldPosition.XY()));
        foreach (var star in stars)
        {
            Session.Input.Move(star);
            Session.StepFor(0.3f);
        }
        Session.Input.Release(stars[^1]);
        Session.StepFor(1);
        // The last star isn't quite the end: the rocket has a second to go the rest by itself.
        Assert.Equal(1, rocket.LastNormalizedT);
    }

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(place.WithZ(0));
}
