/*
 * Flies the runner game from three heights with no finger on the screen and checks that stars are
 * caught all the same. The comet and the player share one flight node, and each catch reaches a
 * local counter through the Caught event.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class CometTests : GameTest
{
    /// <summary>It comes by itself.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.2f)]
    [InlineData(-2.5f)]
    public void WhoDoesntSteerCatchesStarsToo(float height)
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var sky = Session.Scene.Add("Sky");
        var flight = sky.Add("Flight", new(0, height, 0));
        flight.Add(new BoxCollider { Size = new(4, 1.8f), CatchesTouches = false });
        var comet = Comet.Add(sky, flight);
        var game = sky.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = 25,
            FinishObject = sky.Add("Finish"),
            PlayerController = flight.Add(new RunnerPlayerController { MovementController = flight.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 3, BottomY = -3, MovementSpeed = 5 }) }),
            CameraController = sky.Add("Follower").Add(new RunnerCameraController { TransformToFollow = flight, Offset = 4 }),
        });
        var caught = 0;
        // Subscribed before the start, so that no early catch is missed.
        comet.Caught += () => caught++;
        game.StartMinigame();
        // The finish is due after 25 seconds, which leaves ten more to reach it.
        Assert.True(Session.StepUntil(() => !game.IsStarted, 35));
        Assert.True(caught > 50, $"{caught}");
    }
}
