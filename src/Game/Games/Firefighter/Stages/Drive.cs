using Utility;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Through the town. A tap changes the lane; a tap on something that burns sprays it off the road.</summary>
internal static class Drive
{
    private const float Seconds = 35;
    private const float Size = 0.78f;

    /// <summary>Where the tyres stand.</summary>
    private static readonly float[] lanes = [Props.At(0, 842).Y, Props.At(0, 706).Y, Props.At(0, 980).Y];

    private static readonly DrawingName[] things = [ObstacleBarrel, ObstacleBin, ObstacleCrate, ObstacleHay, ObstacleLogs];

    public static void Add(Brigade brigade)
    {
        var camera = brigade.Scene.GetBelow<Camera>()!;
        var road = brigade.AddPlace("Road", backdrop: null);
        InfiniteBackground.Add(road, -90, 0, BgDriveSky);
        InfiniteBackground.Add(road, -89, 0.2f, BgDriveHills);
        InfiniteBackground.Add(road, -88, 1, BgDriveStreet1, BgDriveStreet2, BgDriveStreet3);
        InfiniteBackground.Add(road, 60, 1.3f, BgDriveFront);
        var engine = Engine.Add(road, WumbleSkins.BubbleFluff, new(Props.At(70, 0).X, lanes[0], 0), Size, 20);
        engine.Node.Add(new BoxCollider { Offset = new(5.5f, 0.8f), Size = new(9, 1.2f), CatchesTouches = false });
        var jet = WaterJet.Add(engine.Node, new(6.2f, 6, 0), 40);
        var finish = road.Put(FinishGate, 960, 1010, 1, 10, new(350, 980));
        var movement = engine.Node.Add(new RunnerLinesMovementController { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), MovementLinesY = lanes, SwapDuration = 0.3f, MovementSpeed = 7 });
        var game = road.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = Seconds,
            FinishObject = finish,
            RequiredDistanceFromFinish = 6,
            PlayerController = engine.Node.Add(new RunnerPlayerController { MovementController = movement }),
            CameraController = road.Add("Follower").Add(new RunnerCameraController { TransformToFollow = engine.Node, Offset = 8.9f }),
            ObjectsGenerators =
            [
                road.Add("Fires").Add(new ObjectsGenerator { ObjectsPrefabs = [.. things.Select(thing => (Func<Node, RunnerObject>)(parent => AddFire(parent, thing)))], SpawnLines = lanes, SpawnInterval = (2, 3.5f) }),
                road.Add("Drops").Add(new ObjectsGenerator { ObjectsPrefabs = [AddDrop], SpawnLines = lanes, SpawnInterval = (3, 5) }),
            ],
        });
        ProgressBar.Add(brigade.Scene, game);
        road.Add(new LaterPictures { Sprites = [BonusDrop, .. things.Select(static thing => (Sprite)thing)] });

        brigade.Script.AddMilestone("Drive")
            .Behind(brigade.Script.TransitionScreen, () => brigade.Enter(road, default, 0))
            .Tell("DriveIntroduction")
            .Say("Drive")
            .Then(new PlayAudioAction("Firefighter/Siren"))
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Tell("DriveDone")
            .IfSkipped(() => brigade.Enter(road, default, 0))
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        RunnerObject AddFire(Node parent, DrawingName drawing)
        {
            var thing = parent.Put(drawing, 960, 540, 1, 15, new(110, 194));
            thing.Add(new BoxCollider { Offset = new(0, 0.6f), Size = new(1.6f, 1), CatchesTouches = false });
            var flame = Flame.Add(thing, 960, 400, 0.9f, 16);
            var detector = flame.Node.Add(new InteractionDetector());
            var obstacle = thing.Add(new ObstacleObject());
            obstacle.OnObstacleSpawned += () =>
            {
                flame.BurnAgain(0.9f);
                thing.Scale = Vector3.One;
            };
            detector.OnTouchDown += (_, _) =>
            {
                jet.SprayAt(flame.Node.WorldPosition + new Vector3(0, 0.8f, 0));
                thing.Get<BoxCollider>()!.IsEnabled = false; // the road is free
                flame.PutOut();
                thing.ScaleTo(0, 0.6f, Ease.InBack).Play(0.6f);
            };
            return obstacle;
        }

        static RunnerObject AddDrop(Node parent)
        {
            var drop = parent.Put(BonusDrop, 960, 540, 0.65f, 14, new(80, 180));
            drop.Add(new CircleCollider { Size = 0.8f, Offset = new(0, 0.8f), CatchesTouches = false });
            return drop.Add(new CollectableObject { CollectAudio = "Firefighter/FireOut" });
        }
    }
}
