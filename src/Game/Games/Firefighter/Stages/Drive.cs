using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Through the town. A tap on the road changes the lane; what burns there is sprayed, and rolls off.</summary>
internal static class Drive
{
    private const float Seconds = 35;
    private const float Size = 0.78f;
    private const int OnRoad = 10, Vehicle = 20;

    /// <summary>Where the tyres stand.</summary>
    private static readonly float[] lanes = [Props.At(0, 842).Y, Props.At(0, 706).Y, Props.At(0, 980).Y];

    private static readonly DrawingName[] things = [ObstacleBarrel, ObstacleBin, ObstacleCrate, ObstacleHay, ObstacleLogs];

    private static readonly (WumbleSkins Skin, float X)[] friends =
        [(WumbleSkins.StrawberryFluff, 12), (WumbleSkins.FlowerFluff, 13.6f), (WumbleSkins.LemonadeFluff, 24), (WumbleSkins.StarlightFluff, 35), (WumbleSkins.CloverFluff, 36.7f)];

    public static void Add(Brigade brigade)
    {
        var camera = brigade.Scene.GetBelow<Camera>()!;
        var road = brigade.Places.Add("Road");
        InfiniteBackground.Add(road, -90, 0, BgDriveSky);
        InfiniteBackground.Add(road, -89, 0.2f, BgDriveHills);
        InfiniteBackground.Add(road, -88, 1, BgDriveStreet1, BgDriveStreet2, BgDriveStreet3);
        InfiniteBackground.Add(road, 60, 1.3f, BgDriveFront);
        var engine = Engine.Add(road, WumbleSkins.BubbleFluff, new(Props.At(70, 0).X, lanes[0], 0), Size, Vehicle);
        engine.Node.Add(new BoxCollider { Offset = new(5.5f, 0.8f), Size = new(9, 1.2f), CatchesTouches = false });
        List<FireToolTarget> fires = [];
        var cannon = WaterCannon.Add(engine.Cannon, 45, () => fires);
        foreach (var (skin, x) in friends)
            Onlooker.Add(road, skin, Props.At(0, 576) with { X = x }, 1.9f, engine.Node, Brigade.Behind, comesBackAfter: 48).Cheered += () => brigade.Script.Remark("DriveWave");
        var finish = road.Put(FinishGate, 960, 1010, 1, OnRoad, new(350, 980));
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
                road.Add("Fires").Add(new ObjectsGenerator { ObjectsPrefabs = [.. things.Select(thing => (Func<Node, RunnerObject>)(parent => AddFire(parent, thing)))], SpawnLines = lanes, SpawnInterval = (2.4f, 3.8f) }),
                road.Add("Drops").Add(new ObjectsGenerator { ObjectsPrefabs = [AddDrop], SpawnLines = lanes, SpawnInterval = (3, 5) }),
            ],
        });
        ProgressBar.Add(brigade.Scene, game);
        RunnerHint.Add(game, () => brigade.Script.Remark("DriveReminder"));
        road.Add(new LaterPictures { Sprites = [BonusDrop, Flame, FlameGlow, Smoke, .. things.Select(static thing => (Sprite)thing)] });

        brigade.Script.AddMilestone("Drive")
            .Behind(brigade.Script.TransitionScreen, () => brigade.Places.Enter(road))
            .Then(new PlayAudioAction("Firefighter/Siren"))
            .Tell("DriveIntroduction")
            .Say("Drive")
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Tell("DriveDone")
            .IfSkipped(() => brigade.Places.Enter(road))
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        RunnerObject AddFire(Node parent, DrawingName drawing)
        {
            var thing = parent.Put(drawing, 960, 540, 1, OnRoad + 2, new(110, 194));
            var shadow = thing.PutShadow(default, 2.6f, OnRoad);
            thing.Add(new BoxCollider { Offset = new(0, 0.6f), Size = new(1.6f, 1), CatchesTouches = false });
            var fire = FireToolTarget.Add(thing, Props.At(960, 400), 0.9f, OnRoad + 4, isTouched: true);
            fires.Add(fire);
            var isFirst = fires.Count == 1;
            fire.Node.Add(new InteractionDetector()).OnTouchDown += (_, _) => cannon.Spray(fire);
            fire.OnTargetCompleted += _ => brigade.Script.Remark("DriveWork");
            var obstacle = thing.Add(new ObstacleObject());
            obstacle.OnObstacleSpawned += () =>
            {
                if (isFirst)
                    brigade.Script.Remark("DriveSpray");
            };
            obstacle.OnObstacleHit += _ => brigade.Script.Remark("DriveBump");
            thing.Add(new ObstacleOnFire { Fire = fire, Shadow = shadow });
            thing.Add(new RoadDepth { Car = engine.Node });
            return obstacle;
        }

        RunnerObject AddDrop(Node parent)
        {
            var drop = parent.Add("Drop");
            drop.PutShadow(default, 1, OnRoad);
            drop.Put(BonusDrop, 960, 540, 0.65f, OnRoad + 1, new(80, 190)).MoveYTo(0.2f, 0.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
            drop.Add(new CircleCollider { Size = 0.8f, Offset = new(0, 0.8f), CatchesTouches = false });
            drop.Add(new RoadDepth { Car = engine.Node });
            var thing = drop.Add(new CollectableObject { CollectAudio = "Firefighter/Drop" });
            thing.Collected += () => brigade.Script.Remark("DriveDrop");
            return thing;
        }
    }
}
