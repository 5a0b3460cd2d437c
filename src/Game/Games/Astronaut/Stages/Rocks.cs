using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Up and down between the rocks. Stars come along, and rocks that are hit fly off.</summary>
internal static class Rocks
{
    private const float Seconds = 28;

    private static readonly float[] heights = [-3.2f, -1.2f, 0.8f, 2.8f];

    public static void Add(Mission mission)
    {
        var camera = mission.Scene.GetBelow<Camera>()!;
        var sky = mission.AddPlace("Rocks", backdrop: null);
        InfiniteBackground.Add(sky, -90, 0, Wumbles.Art.Games.CountingGalaxy.BgSpace);
        var flight = sky.Add("Flight", new(-4, 0, 0));
        var rocket = Mission.AddRocket(flight, new(-1.6f, 0, 0), 0.6f, 20);
        rocket.Angle = -90;
        rocket.Child("Passenger")!.Angle = 90;
        rocket.Child("Passenger")!.Position = new(1.35f, 3, 0); // upright at the window
        var fire = rocket.Put(Wumbles.Art.Games.CountAndFly.Flame, 960, 560, 0.8f, 19);
        fire.ScaleTo(0.95f, 0.12f, Ease.InOutSine).Loop(Cycle.Yoyo);
        flight.Add(new BoxCollider { Offset = new(0.4f, 0), Size = new(2.6f, 1.6f), CatchesTouches = false });
        var finish = sky.Put(PlanetStar, 960, 540, 1.2f, 10);
        var movement = flight.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 3.4f, BottomY = -3.8f, MovementSpeed = 6 });
        var game = sky.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = Seconds,
            FinishObject = finish,
            PlayerController = flight.Add(new RunnerPlayerController { MovementController = movement }),
            CameraController = sky.Add("Follower").Add(new RunnerCameraController { TransformToFollow = flight, Offset = 4 }),
            ObjectsGenerators =
            [
                sky.Add("Asteroids").Add(new ObjectsGenerator { ObjectsPrefabs = [.. new[] { Asteroid1, Asteroid2, Asteroid3 }.Select(rock => (Func<Node, RunnerObject>)(parent => AddThing(parent, rock, 0.8f).Add(new ObstacleObject())))], SpawnLines = heights, SpawnInterval = (1.2f, 2.4f) }),
                sky.Add("Stars").Add(new ObjectsGenerator { ObjectsPrefabs = [static parent => AddThing(parent, Wumbles.Art.ItemStar, 0.45f).Add(new CollectableObject { CollectAudio = "Astronaut/Planet" })], SpawnLines = heights, SpawnInterval = (1.6f, 3) }),
            ],
        });
        ProgressBar.Add(mission.Scene, game);
        sky.Add(new LaterPictures { Sprites = [Asteroid1, Asteroid2, Asteroid3, Wumbles.Art.ItemStar] });

        mission.Script.AddMilestone("Rocks")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Tell("RocksIntroduction")
            .Say("Rocks")
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Tell("RocksDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });
    }

    private static Node AddThing(Node parent, DrawingName drawing, float scale)
    {
        var thing = parent.Put(drawing, 960, 540, scale, order: 12);
        thing.Add(new CircleCollider { Size = 1, CatchesTouches = false });
        return thing;
    }
}
