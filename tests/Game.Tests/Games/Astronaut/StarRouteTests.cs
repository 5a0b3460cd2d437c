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
        Drag(OnScreen(way.At(way.ParameterAt(2.5f))), OnScreen(way.At(way.ParameterAt(4))), 1);
        Assert.InRange(rocket.LastNormalizedT, 0.1f, 0.5f);
    }

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(place.WithZ(0));
}
