using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class StarHuntTests : GameTest
{
    /// <summary>A flight that nobody steers never ends; one along the comet's way does.</summary>
    [Fact]
    public void StarsAreOnlyForThoseWhoSteer()
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var sky = Session.Scene.Add("Sky");
        var flight = sky.Add("Flight");
        flight.Add(new BoxCollider { Size = new(4, 1.8f), CatchesTouches = false });
        var comet = Comet.Add(sky, flight);
        var hunt = sky.Add("Game").Add(new StarHunt
        {
            Stars = 20,
            FinishObject = sky.Add("Finish"),
            PlayerController = flight.Add(new RunnerPlayerController { MovementController = flight.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 3, BottomY = -3 }) }),
            CameraController = sky.Add("Follower").Add(new RunnerCameraController { TransformToFollow = flight, Offset = 4 }),
        });
        var caught = 0;
        comet.Caught += () => caught++;
        comet.Caught += hunt.Catch;
        Session.StepFor(3);
        hunt.StartMinigame();
        Session.StepFor(40);
        Assert.Equal(0, caught);
        Assert.True(hunt.IsStarted);

        for (var i = 0; i < 1500 && hunt.IsStarted; i++)
        {
            flight.Y = comet.HeightAt(flight.X);
            Session.Step();
        }
        Assert.False(hunt.IsStarted);
    }
}
