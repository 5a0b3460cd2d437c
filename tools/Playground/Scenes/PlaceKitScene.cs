using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared.HittingMinigame;
using Zudadezadar;

namespace Wumbles.Playground;

/// <summary>What places to play can use besides their steps: hitting, and running along a road in three ways.</summary>
internal static class PlaceKitScene
{
    public static void Build(Node scene)
    {
        var script = new RolePlayScript(scene, new() { ActivityName = ActivityName.Professions_Police, Scene = Activities.Scenes.None, DisplayName = "Kit" }, TransitionScreenController.Add(scene, Color.Hex("#3C7A4E"), Art.ItemStar));
        scene.AddBackdrop(Art.BgMeadow);
        var canvas = scene.AddCanvas("Buttons", order: 10, showsSurroundings: true);
        canvas.Add(new UIBranchCanvas(FillsWindow.Add(canvas, "Corners")));
        AddPicnic(scene, AddMeeting(scene, script));
        PlaceKitBadge.Add(scene, script);
        AddHitting(scene, script);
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
        PlaceKitSound.Add(scene, script);
        PlaceKitFingers.Add(scene, script);
        PlaceKitScreen.Add(scene, script);
        PlaceKitFigures.Add(scene, script);
        PlaceKitMemory.Add(scene, script);
        PlaceKitThings.Add(scene, script);
        PlaceKitPieces.Add(scene, script);
        PlaceKitDragging.Add(scene, script);
        PlaceKitRunning.Add(scene, script);
        PlaceKitHammering.Add(scene, script);
        AddLaterPhoto(scene, script);
    }

    // The photo is only fetched when the script gets there.
    private static void AddLaterPhoto(Node scene, RolePlayScript script)
    {
        var (load, loadAfterSkip) = (AddLoading(), AddLoading());
        script.AddMilestone("Fetch")
            .Then(load)
            .Then(new StartLoadedMilestoneAction { LoadObjectAction = load })
            .IfSkipped(loadAfterSkip)
            .IfSkipped(new StartLoadedMilestoneAction { LoadObjectAction = loadAfterSkip });

        LoadAddressableAction AddLoading() => new() { AssetReference = "PlaceKit_Photo", Template = content => AddPhoto(scene, script, content) };
    }

    private static Milestone AddPhoto(Node scene, RolePlayScript script, Node content)
    {
        var star = content.Put(Art.ItemStar, 500, 800, order: 6);
        var photo = content.Add("Photo", Props.At(1300, 400));
        photo.Scale = new(0.7f);
        photo.Add(new TreeCopy { Of = star, Order = 7 });
        photo.Active = false;
        return script.AddLoadedMilestone(content, "Photo")
            .Then(() => scene.GetBelow<Camera>()!.Node.X = 0)
            .Then(new ShowMessageAction { MessageToShow = "Smile!" })
            .Then(new PlayAnimationsAction(new JumpAnimation { ObjectRoot = star, TargetPosition = () => Props.At(900, 800), SomersaultRotations = 1 }))
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(scene)))
            .Then(ObjectAppearAction.Grow(photo))
            .Wait(2)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction())
            .Milestone;
    }

    private static WumbleNPCAnimator AddMeeting(Node scene, RolePlayScript script)
    {
        var friend = scene.AddWumbleNpc("Friend", WumbleSkins.CloverFluff, Props.At(1000, 980), height: 6, order: 5);
        friend.Node.PutShadow(default, 5, order: 4);
        friend.Node.Add(new BoxCollider { Offset = new(0, 3), Size = new(4, 6) });
        var detector = friend.Node.Add(new InteractionDetector());
        friend.Node.Add(new ClickableObjectSpineOutlineInteractions());
        var garland = scene.Add("Garland", Props.At(360, 260)).Add(new TiledSpriteRenderer { Sprite = ((Sprite)Art.Particles.Star) with { Pivot = default }, Size = new(0, 1.28f) });
        script.AddMilestone("Meeting")
            .Then(new PlayAnimationsAction(new ObjectAppearFromSideFunctionality { CurrentObject = friend.Node, MovementDirection = CameraBorder.Right }))
            .Then(new ClickOrSwipeAction { InteractionDetectors = [detector] })
            .Then(() => friend.PlayReaction(NPCResponseType.Success))
            .Then(new TiledRendererSizeChangeAction { SpriteRenderer = garland, TargetWidth = 12 })
            .Wait(1)
            .Then(new PlayAnimationsAction(new ObjectDisappearToSideFunctionality { CurrentObject = friend.Node, EaseType = Ease.InBack }))
            .Then(new ObjectsEnableSwitchAction { Off = [garland.Node] })
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [friend.Node, garland.Node] });
        return friend;
    }

    /// <summary>A pear with two bowls that show themselves while it can be taken. Each one makes the friend laugh aloud.</summary>
    private static void AddPicnic(Node scene, WumbleNPCAnimator friend)
    {
        var laughing = friend.Node.Add(new EmptyState());
        friend.Node.Add(new StateSpineAnimationAudioPlayer { State = laughing, Figure = friend.SpineController.SkeletonAnimation, AnimationName = "HappyMix01", AudioToPlay = "Jingle01" });
        laughing.OnEnter();
        var pear = scene.Put(Art.Foods.Pear, 1700, 560, order: 7);
        pear.Add(new CircleCollider { Radius = 1.2f });
        var draggable = pear.Add(new DraggableObject { ReturnToStartPosition = false });
        var targets = new[] { 1590f, 1810 }.Select(AddBowl).ToArray();
        pear.Add(new DraggableObjectTargetsHandler { Targets = targets });
        scene.Add(new ToolkitGalleryScene.Every(float.MaxValue, () => draggable.SetIsDraggingAllowed(true)));

        DraggableTarget AddBowl(float x)
        {
            var bowl = scene.Put(Art.Ui.RoundLeaf, x, 860, 0.6f, order: 6);
            bowl.Add(new CircleCollider { Radius = 1.5f, IsTrigger = true });
            var target = bowl.Add(new DraggableTarget());
            target.OnObjectDraggingEnded += () =>
            {
                if (target.Collider.WorldBounds.Contains(pear.WorldPosition.XY()))
                    friend.SpineController.PlayAnimation(Wumbles.Characters.WumbleSpineAnimationName.HappyMix01, loop: false);
            };
            return target;
        }
    }

    private static void AddHitting(Node scene, RolePlayScript script)
    {
        var table = scene.Add("Table");
        Node[] places = [.. new[] { 400f, 800, 1200, 1600 }.Select(x => table.Add("Place", Props.At(x, 800)))];
        var locations = table.Add("Places").Add(new ObjectsToHitLocations { HitLocations = places });
        var hammer = table.Put(Art.ItemToothbrush, 960, 540, order: 20, pivot: new(128, 240)).Add(new HammerController { Offset = new(1.5f, -1, 0) });
        var game = table.Add("Game").Add(new HittingMinigameManager
        {
            Hammer = hammer,
            TutorialObjectsToHit = [AddThing(Art.Foods.Apple, null)],
            ObjectsToHit = [AddThing(Art.Foods.Lemon, (1.5f, 3)), AddThing(Art.Foods.Pear, (1.5f, 3))],
        });
        HittingProgressBarInfoProvider.Add(scene, game, Art.ItemStar);
        script.AddMilestone("Hitting").Then(new CompleteMinigameAction { MinigameManager = game }).IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        ObjectToHit AddThing(DrawingName drawing, Span? seconds)
        {
            var thing = table.Put(drawing, 960, 800, order: 5);
            thing.Add(new CircleCollider { Radius = 1.2f });
            return thing.Add(new ObjectToHit { Locations = locations, OnScreenSeconds = seconds });
        }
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
        var glow = pedals.Put(Art.Games.Shared.PedalGlow, 280, 920, order: 29);
        return pedals.Add(new GasBrakePedals { BrakeGlow = glow, GasDetector = AddPedal(Art.Ui.RoundLeaf, 1640), BrakeDetector = AddPedal(Art.Ui.RoundTomato, 280) });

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
