using Zudadezadar.Gameplay.Mechanic;
using Zudadezadar.Gameplay.Sandbox;

namespace Wumbles.Game.Tests.Games.Sandbox;

public sealed class GarageCarTests : GameTest
{
    [Fact]
    public void TheCarFromTheGarageDrivesThroughTheTown()
    {
        Start.Services(Session);
        Session.Open("Garage", MechanicScene.Build);
        PlayUntil("the dressed-up car", () => CarParts.Chosen.Count == 4);
        Session.Open("Town", SandboxScene.Build);
        Session.StepFor(1);
        var road = Session.Scene.GetBelow<GarageCar>()!;
        var others = road.Town.Items.Where(static item => item.Kind.HasMotor).ToArray();
        var lanes = others.Select(static car => car.Node.Y).ToArray();
        Assert.True(Session.StepUntil(() => road.Car.Node.ActiveInTree, 30));
        Assert.Equal(2, road.Car.Node.AllBelow<SpriteRenderer>().Count(part => part.Sprite!.Picture.Name.Contains("wheel-", StringComparison.Ordinal) && !part.Sprite!.Picture.Name.EndsWith("light", StringComparison.Ordinal)));
        Session.StepFor(5);
        Vector2 OnCar() => road.Town.Eye.WorldToScreen(road.Car.Body.ToWorld(new(0, 1, 0)));
        Assert.True(Session.StepUntil(() => Session.Pick(OnCar())?.IsBelow(road.Car.Node) == true, 5)); // a Wumble may walk past it
        var (place, onRoof) = (road.Car.Node.X, road.OnRoof!.Position);
        Tap(OnCar());
        Session.StepFor(1);
        Assert.Equal(place, road.Car.Node.X, 0.3f);
        Assert.InRange(Vector3.Distance(onRoof, road.OnRoof.Position), 0, 0.01f);
        Session.StepFor(60);
        Assert.False(road.Car.Node.ActiveInTree);
        Assert.Equal(lanes, others.Select(static car => car.Node.Y)); // they have made room, and are back
        Assert.Empty(Errors);
    }
}
