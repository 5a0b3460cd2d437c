using Wumbles.Characters;

namespace Wumbles.Playground;

/// <summary>Roads, runners and their bar.</summary>
internal static class PlaceKitRunning
{
    public static void Add(Node scene, RolePlayScript script)
    {
        AddRun(scene, script, "Lanes", (camera, runner) =>
        {
            var button = camera.Node.Put(Art.Ui.RoundLeaf, 1700, 900, order: 30);
            button.Active = false;
            button.Add(new CircleCollider { Radius = 1.2f });
            var arrow = button.Add("Arrow");
            arrow.Put(Art.Ui.ArrowLeft, 960, 540, order: 31, angle: 90);
            var movement = runner.Add(new RunnerLinesMovementController
            {
                TouchArea = RunnerMovementControllerBase.AddTouchArea(camera),
                MovementLinesY = [-3.6f, -2.2f, -0.8f],
                ChangeLineButtons = [button.Add(new InteractionDetector())],
            });
            button.Add(new ChangeLineButtonGraphicsUpdater { Movement = movement, Arrow = arrow });
            return movement;
        });
        AddRun(scene, script, "Up and down", (camera, runner) => runner.Add(new RunnerUpDownMovement
        {
            TouchArea = RunnerMovementControllerBase.AddTouchArea(camera),
            TopY = 2,
            BottomY = -4,
        }));
        AddRun(scene, script, "Pedals", (camera, runner) => runner.Add(new RunnerGasBrakeMovement { Pedals = AddPedals(runner.Parent!), MovementSpeed = 8 }));
    }

    private static void AddRun(Node scene, RolePlayScript script, string name, Func<Camera, Node, RunnerMovementControllerBase> steer)
    {
        var camera = scene.GetBelow<Camera>()!;
        var road = scene.Add(name);
        InfiniteBackground.Add(road, -90, 1, Art.BgMeadow);
        var runner = road.AddWumble("Runner", WumbleSkins.OrangeFluff, new(0, -3.6f, 0), height: 2.4f, order: 10).Node;
        runner.Add(new BoxCollider { Offset = new(0, 1), Size = new(1.4f, 1.6f), CatchesTouches = false });
        var movement = steer(camera, runner);
        var finish = road.Put(Art.ItemRocket, 960 + 6000, 700, order: 5);
        RunnerPlayerController player = movement is RunnerGasBrakeMovement
            ? new GasBrakeRunnerPlayerController { MovementController = movement, FinalStopPosition = finish, CrosswalkSituations = [AddCrosswalk(road)] }
            : new RunnerPlayerController { MovementController = movement };
        float[] lines = [-2.6f, -1.2f, 0.2f];
        var crates = road.Add("Crates").Add(new ObstaclesGenerator { ObjectsPrefabs = [AddCrate], SpawnLines = lines });
        var game = road.Add("Game").Add(new RunnerMinigameParallaxEdition
        {
            FinishObject = finish,
            PlayerController = runner.Add(player),
            CameraController = road.Add("Follower").Add(new RunnerCameraController { TransformToFollow = runner, Offset = 4 }),
            ObjectsGenerators = [crates, road.Add("Stars").Add(new CollectablesGenerator { ObjectsPrefabs = [AddStar], SpawnLines = lines, ObjectsToAvoidProviders = [crates] })],
        });
        ProgressBarManager.Add(scene, game.Node.Add(new InfoProviderParallaxEdition { MinigameManager = game }));
        road.Active = false;
        script.AddMilestone(name)
            .Then(() => (road.Active, camera.Node.X) = (true, 0))
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Wait(1)
            .Then(new ObjectsEnableSwitchAction { Off = [road] })
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game })
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [road] });
    }

    private static ObstacleObject AddCrate(Node parent)
    {
        var crate = AddThing(parent, Art.Games.HappyScales.ItemPumpkin);
        var obstacle = crate.Add(new ObstacleObject());
        crate.Add(new ObstacleOnHitOutOfScreenMover());
        return obstacle;
    }

    private static CollectableObject AddStar(Node parent) => AddThing(parent, Art.ItemStar).Add(new CollectableObject());

    private static Node AddThing(Node parent, DrawingName drawing)
    {
        var thing = parent.Put(drawing, 960, 540, 0.5f, order: 8);
        thing.Add(new CircleCollider { Radius = 1, CatchesTouches = false });
        return thing;
    }

    private static GasBrakePedals AddPedals(Node road)
    {
        var pedals = road.Add("Pedals");
        return pedals.Add(new GasBrakePedals { GasDetector = AddPedal(Art.Ui.RoundLeaf, 1640), BrakeDetector = AddPedal(Art.Ui.RoundTomato, 280) });

        InteractionDetector AddPedal(DrawingName drawing, float x)
        {
            var pedal = pedals.Put(drawing, x, 920, order: 30);
            pedal.Add(new CircleCollider { Radius = 1.4f });
            return pedal.Add(new InteractionDetector());
        }
    }

    private static CrosswalkSituation AddCrosswalk(Node road)
    {
        var walker = road.AddBlob("Walker", "Sky", new(32, 0, 0), height: 1.6f, order: 9).Node;
        return road.Add("Crosswalk").Add(new CrosswalkSituation
        {
            StopPosition = road.Add("Line", new(30, 0, 0)),
            Pedestrians = [(walker, road.Add("Goal", new(32, -4.6f, 0)))],
            StopSign = road.Put(Art.Ui.RoundTomato, 960 + 3400, 400, order: 4),
            GoSign = road.Put(Art.Ui.RoundLeaf, 960 + 3400, 400, order: 4),
        });
    }
}
