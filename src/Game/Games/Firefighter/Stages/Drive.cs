using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// Through the town. The engine goes to the lane that is touched or along with a finger that drags it, and its cannon sprays as long as it is held.
/// </summary>
internal static class Drive
{
    private const float Seconds = 35;
    private const float AloneSeconds = 12; // later there are two fires at once, and who steers to one of them saves both
    private const float Size = 0.72f;
    private const int OnRoad = 10, Vehicle = 20, BeforeEngine = 40, BeforeAll = 45;
    private const int Neighbours = 4;
    private const float ExplanationPause = 12; // how to spray, until the child has done it once
    private const float FiresApart = 3.5f;
    private const float GateNear = 8.5f; // to the middle of the screen
    private const float EveningFrom = 0.66f; // of the way
    private const int EveningSteps = 24; // as what is far away is painted anew with each

    private static readonly Color evening = Color.Hex("#C3B4E6");

    /// <summary>Where the tyres stand.</summary>
    private static readonly float[] lanes = [Props.At(0, 842).Y, Props.At(0, 706).Y, Props.At(0, 980).Y];

    private static readonly Sprite[] things = [ObstacleBarrel, ObstacleBin, ObstacleCrate, ObstacleHay, ObstacleLogs];

    public static void Add(Brigade brigade)
    {
        var camera = brigade.Scene.GetBelow<Camera>()!;
        var road = brigade.Places.Add("Road");
        InfiniteBackground[] farAway = [InfiniteBackground.Add(road, -90, 0, BgDriveSky), InfiniteBackground.Add(road, -89, 0.2f, BgDriveHills)];
        InfiniteBackground.Add(road, -88, 1, BgDriveStreet1, BgDriveStreet2, BgDriveStreet3);
        var stripes = road.Put(RoadLanes, 960, 798, 1, -87);
        stripes.Scale = new(3, 1, 1); // the same everywhere, so one piece goes along and has no seams
        InfiniteBackground.Add(road.Add("Lanes"), 0, [stripes]);
        InfiniteBackground.Add(road, 60, 1.3f, BgDriveFront);
        var engine = Engine.Add(road, WumbleSkins.BubbleFluff, new(Props.At(330, 0).X, lanes[0], 0), Size, Vehicle, mate: WumbleSkins.OrangeFluff);
        engine.Node.Add(new BoxCollider { Offset = new(5.5f, 0.8f), Size = new(9, 1.2f), CatchesTouches = false });
        var kerb = road.Add("Kerb");
        InfiniteBackground.Add(kerb, 1, [.. Enumerable.Range(0, Neighbours).Select(AddNeighbour)], width: 9);
        List<FireToolTarget> fires = [];
        var cannon = WaterCannon.Add(engine, BeforeAll, fires);
        var hasSprayed = false;
        var explainsAgainAt = 0d;
        var gate = AddGate(road);
        var caught = road.Put(BonusDrop, 960, 540, 0.65f, BeforeAll);
        caught.Active = false;
        Tween catching = default;
        var movement = engine.Node.Add(new RunnerLinesMovementController
        {
            TouchArea = RunnerMovementControllerBase.AddTouchArea(camera),
            Handles = [.. engine.Node.AllBelow<InteractionDetector>()],
            MovementLinesY = lanes,
            MiddleAboveLine = 0.4f,
            SwapDuration = 0.3f,
            MovementSpeed = 5,
            LineSwapAudioPlayer = "role-play/PickUp",
        });
        Tween tilting = default;
        movement.OnLineChanged += () =>
        {
            tilting.Complete();
            var nose = 2.5f * MathF.Sign(movement.LineY - engine.Node.Y); // it goes ahead
            tilting = engine.Node.PunchAngles(new(0, 0, nose), 0.45f, 2).Play();
        };
        LaneLight.Add(road, movement, OnRoad - 2);
        List<IObjectsProvider> onRoad = []; // all keep apart: who steers for a drop must not hit a fire
        ObjectsGeneratorBase[] generators =
        [
            road.Add("Fires").Add(new ObstaclesGenerator { ObjectsPrefabs = [AddFire], SpawnLines = lanes, SpawnInterval = (2.4f, 3.6f), ObjectsToAvoidProviders = onRoad }),
            road.Add("Second fires").Add(new ObstaclesGenerator { ObjectsPrefabs = [AddFire], SpawnLines = lanes, SpawnInterval = (4, 6), InitialSpawnStartDelay = AloneSeconds, ObjectsToAvoidProviders = onRoad }),
            road.Add("Drops").Add(new CollectablesGenerator { ObjectsPrefabs = [AddDrop], SpawnLines = lanes, SpawnInterval = (3, 5), ObjectsToAvoidProviders = onRoad }),
        ];
        onRoad.AddRange(generators.Cast<IObjectsProvider>());
        var game = road.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = Seconds,
            FinishObject = gate,
            RequiredDistanceFromFinish = 6,
            PlayerController = engine.Node.Add(new RunnerPlayerController { MovementController = movement }),
            CameraController = road.Add("Follower").Add(new RunnerCameraController { TransformToFollow = engine.Node, Offset = 7.3f }), // it lags behind a little
            ObjectsGenerators = generators,
        });
        game.OnMinigameCompleted += () => gate.Children[0].Part("badge").TurnTo(360, 0.8f, Ease.InOutSine).Play();
        var latestShare = 0f;
        var isGateNear = false;
        var progress = game.Node.Add(new ProgressBarInfoProvider { MinigameManager = game });
        progress.OnProgressUpdated += share => LetEveningCome(MathF.Round(Math.Clamp((share - EveningFrom) / (1 - EveningFrom), 0, 1) * EveningSteps) / EveningSteps);
        var bar = ProgressBarManager.Add(brigade.Scene, progress);
        progress.OnProgressUpdated += _ => MakeRoomForGate();
        RunnerHint.Add(game, Remind, engine.Cannon);
        road.Add(new LaterPictures { Sprites = [BonusDrop, Flame, FlameGlow, Smoke, Foam, .. things] });

        brigade.Script.AddMilestone("Drive")
            .Behind(brigade.Script.TransitionScreen, () => brigade.Places.Enter(road))
            .Then(new PlayAudioAction("Firefighter/Siren"))
            .Then(Explain)
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Tell("DriveDone")
            .IfSkipped(() => brigade.Places.Enter(road))
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        // While it drives already.
        void Explain() => Line("DriveIntroduction").Play(forcePlay: true, onComplete: () =>
        {
            if (game.IsStarted)
                Line("Drive").Play();
        });

        // It is dusk at the house.
        void LetEveningCome(float share)
        {
            if (share == latestShare)
                return;
            latestShare = share;
            var light = Color.Lerp(Color.White, evening, share);
            foreach (var piece in farAway.SelectMany(static layer => layer.Backgrounds))
                piece.Get<Backdrop>()!.Color = light;
        }

        // Its badge would pass behind the bar.
        void MakeRoomForGate()
        {
            if (!gate.ActiveInTree || gate.WorldPosition.X - camera.Node.WorldPosition.X > GateNear)
                return;
            bar.SpawnedProgressBar!.SetProgress(1);
            if (isGateNear)
                return;
            isGateNear = true;
            bar.SpawnedProgressBar.Hide();
        }

        // Two that come at once would look like one.
        void KeepApart(ObstacleOnFire thing)
        {
            foreach (var fire in fires)
            {
                var ahead = fire.Node.Parent!;
                if (fire != thing.Fire && ahead.ActiveInTree && MathF.Abs(ahead.WorldPosition.X - thing.Node.WorldPosition.X) < FiresApart)
                    thing.Node.X += ahead.WorldPosition.X + FiresApart - thing.Node.WorldPosition.X;
            }
        }

        static VoiceoverFunctionality Line(string name) => new(ActivityName.Professions_Firefighter, name);

        void Remind()
        {
            engine.Mate!.MeetThePlayer();
            brigade.Script.Remark("DriveReminder");
        }

        Node AddNeighbour(int i)
        {
            var neighbour = BackgroundWumble.Add(kerb, Props.At(960, 580), 1.9f + 0.15f * i, engine, Brigade.Behind);
            if (i == 0) // or the others' calls would leave no time for what helps
                neighbour.Greeted += () => brigade.Script.Remark("DriveWave");
            return neighbour.Node;
        }

        ObstacleObject AddFire(Node parent)
        {
            var thing = parent.Put(ObstacleBarrel, 960, 540, 1, OnRoad + 2, new(110, 194));
            var shadow = thing.PutShadow(default, 2.6f, OnRoad);
            thing.Add(new BoxCollider { Offset = new(0, 0.6f), Size = new(1.6f, 1), CatchesTouches = false });
            var fire = FireToolTarget.Add(thing, Props.At(960, 400), 0.9f, OnRoad + 4, isTouched: true);
            fires.Add(fire);
            cannon.Obey(fire.Node.Add(new InteractionDetector()), fire);
            thing.Add(new ObstacleRandomGraphicsSelector { GraphicsRenderer = thing.Get<SpriteRenderer>()!, GraphicsPool = things });
            var burning = thing.Add(new ObstacleOnFire { Fire = fire, Shadow = shadow, Car = engine.Node, CarLength = Engine.Length * Size, Order = OnRoad + 5 });
            burning.OnObstacleHit += _ => brigade.Script.Remark("DriveBump");
            burning.Sprayed += () =>
            {
                hasSprayed = true;
                engine.Mate!.PlayReaction(NPCResponseType.GoodChoice);
                brigade.Script.Remark("DriveWork");
            };
            burning.OnObstacleSpawned += _ =>
            {
                KeepApart(burning);
                if (!hasSprayed && Time.Now >= explainsAgainAt && brigade.Script.Remark("DriveSpray"))
                    explainsAgainAt = Time.Now + ExplanationPause;
            };
            thing.Add(new RoadDepth { Car = engine.Node });
            return burning;
        }

        CollectableObject AddDrop(Node parent)
        {
            var drop = parent.Add("Drop");
            drop.PutShadow(default, 1, OnRoad);
            drop.Put(BonusDrop, 960, 540, 0.65f, OnRoad + 1, new(80, 190)).Add(new CollectableIdleAnimation { MoveDuration = 0.5f });
            drop.Add(new CircleCollider { Radius = 0.8f, Offset = new(0, 0.8f), CatchesTouches = false });
            drop.Add(new RoadDepth { Car = engine.Node });
            var thing = drop.Add(new CollectableObject { AudioToPlay = ["role-play/Drop"] });
            thing.Collected += () =>
            {
                FillTank(drop.WorldPosition);
                brigade.Script.Remark("DriveDrop");
            };
            return thing;
        }

        void FillTank(Vector3 from)
        {
            caught.Active = true;
            caught.WorldPosition = from + new Vector3(0, 0.8f, 0);
            caught.Scale = new(0.65f);
            Motion.Together(caught.HopTo(() => engine.Cannon.WorldPosition, 2.4f, 0.45f, Ease.InSine), caught.ScaleTo(0.25f, 0.45f, Ease.InQuad)).Play(ref catching, () =>
            {
                caught.Active = false;
                cannon.Refill();
                ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, caught.WorldPosition);
            });
        }
    }

    /// <summary>The end of the way, with the hydrant of the house behind it.</summary>
    private static Node AddGate(Node road)
    {
        const float Middle = 1010 - 490; // its drawing stands on the road
        var gate = road.Add("Gate");
        // The engine drives through: only the far post stands behind it.
        var parts = gate.Add("Parts", Props.At(960, Middle)).AddParts(ArrivalGate, BeforeEngine);
        parts.Part("post-far").Get<SpriteRenderer>()!.Order = OnRoad;
        foreach (var flag in parts.Children.Where(static part => part.Name.StartsWith("flag", StringComparison.Ordinal)))
        {
            flag.Angle = -7;
            flag.Add(new IdleRotateAnimation { RotationAngle = 14, RotationDuration = road.Session.Random.Range(0.3f, 0.45f) });
        }
        gate.PutShadow(Props.At(1420, 570), 1.3f, Brigade.Behind - 1);
        gate.Put(Hydrant, 1420, 572, 0.42f, Brigade.Behind, new(90, 320));
        return gate;
    }
}
