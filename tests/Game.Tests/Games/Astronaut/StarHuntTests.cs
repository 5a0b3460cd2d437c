/*
 * Flies a StarHunt to its end, steered along the comet's height or left alone at three heights,
 * and checks that it stops in time. The comet's Caught event feeds the hunt's Catch, and no time
 * for the finish is set here, only a number of stars.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class StarHuntTests : GameTest
{
    /// <summary>Who follows the comet is soon there, and to who doesn't steer it comes by itself.</summary>
    [Theory]
    [InlineData(true, 0, 25)]
    [InlineData(false, 0, 35)]
    [InlineData(false, 1.2f, 45)]
    [InlineData(false, -2.5f, 35)]
    public void EveryFlightArrives(bool steers, float height, float mostSeconds)
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var sky = Session.Scene.Add("Sky");
        var flight = sky.Add("Flight", new(0, height, 0));
        flight.Add(new BoxCollider { Size = new(4, 1.8f), CatchesTouches = false });
        var comet = Comet.Add(sky, flight);
        var hunt = sky.Add("Game").Add(new StarHunt
        {
            Stars = 90,
            FinishObject = sky.Add("Finish"),
            PlayerController = flight.Add(new RunnerPlayerController { MovementController = flight.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 3, BottomY = -3, MovementSpeed = 5 }) }),
            CameraController = sky.Add("Follower").Add(new RunnerCameraController { TransformToFollow = flight, Offset = 4 }),
        });
        // This is how the hunt hears of a star, so it is joined up before the start.
        comet.Caught += hunt.Catch;
        hunt.StartMinigame();
        // The condition also does the steering: whenever it is asked, it first sets the flight to
        // the comet's height, without any touch, and then tells whether the hunt is over.
        Assert.True(Session.StepUntil(() =>
        {
            if (steers)
                flight.Y = comet.HeightAt(flight.X);
            return !hunt.IsStarted;
        }, mostSeconds));
    }
}
