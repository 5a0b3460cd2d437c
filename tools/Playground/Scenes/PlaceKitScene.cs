using Wumbles.Characters;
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
        PlaceKitHammering.Add(scene, script);
        PlaceKitRunning.Add(scene, script);
        PlaceKitSound.Add(scene, script);
        PlaceKitFingers.Add(scene, script);
        PlaceKitScreen.Add(scene, script);
        PlaceKitFigures.Add(scene, script);
        PlaceKitMemory.Add(scene, script);
        PlaceKitThings.Add(scene, script);
        PlaceKitPieces.Add(scene, script);
        PlaceKitDragging.Add(scene, script);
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
}
