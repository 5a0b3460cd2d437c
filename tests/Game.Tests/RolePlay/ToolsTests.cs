/*
 * Plays tools, camera, slide shows and scene changes as a player would: OnScreen turns world
 * places into screen points, and Tap, Drag or Session.Input put fingers there. Objects are built
 * first, and a step of 0.1 s comes before they are touched or started. The spawning and drawing
 * tools work between StartTool and StopTool, and some tests keep a finger down across that border
 * to see what is left over. The field scene is the one from construction; after Session.Open the
 * new scene has to be read from Session.Scene.
 */
namespace Wumbles.Game.Tests;

public sealed class ToolsTests : GameTest
{
    private readonly Camera camera;
    private readonly Node scene;

    public ToolsTests()
    {
        scene = Session.Scene;
        camera = scene.Add("Camera").Add(new Camera());
    }

    /// <summary>
    /// The result depends on where the camera is at the time of the call. Both ends of a drag are
    /// worked out before it begins, so they do not shift while the camera moves.
    /// </summary>
    private Vector2 OnScreen(float x, float y = 0) => camera.WorldToScreen(new(x, y, 0));

    /// <summary>
    /// The node comes back with a collider alone; callers add the component they want to test.
    /// </summary>
    private Node AddRound(string name, float x, float size = 0.6f)
    {
        var node = scene.Add(name, new(x, 0, 0));
        node.Add(new CircleCollider { Radius = size });
        return node;
    }

    [Fact]
    public void ANetCarriesWhatItTouchesWhereItBelongs()
    {
        var basket = AddRound("Basket", 6, 1.5f);
        basket.Get<Collider>()!.CatchesTouches = false;
        var target = basket.Add(new DraggableTarget());
        // All three fish share one target, so it has to stay usable after the first has arrived;
        // that is why both switches that disable it are off.
        DraggableToTargetObject[] fish = [.. new[] { -2f, 0, 2 }.Select(x => AddRound("Fish", x).Add(new DraggableToTargetObject { Target = target, DisableTargetAfterDragged = false, DisableTargetOnStart = false, IsAutoInteractionDetectionEnabled = false }))];
        AddRound("Net", -6, 1).Add(new DraggablesDraggingTool { ObjectsToDragToTarget = fish, AllowMultipleObjectsDragging = true });
        Session.StepFor(0.1f);
        // The net has a radius of 1 and sweeps from -6 to 6, so it passes the fish at -2, 0 and 2
        // before it reaches the basket. The second after the drag gives them time to arrive at its
        // middle.
        Drag(OnScreen(-6), OnScreen(6), seconds: 1);
        Session.StepFor(1);
        Assert.All(fish, one => Assert.True(one.IsDraggedToTarget));
        Assert.All(fish, one => Assert.Equal(6, one.Node.X, 0.01f));
    }

    [Fact]
    public void TheOldestStickerComesAlongWhenThereAreEnough()
    {
        var tool = scene.Add("Stickers").Add(new ClickObjectSpawningTool
        {
            InteractionDetector = AddRound("Paper", 0, 5).Add(new InteractionDetector()),
            SpawnParent = scene.Add("Parent"),
            ObjectsToSpawn = [static parent => parent.Add("Sticker").Add(new ObjectAppearAnimation { AutoPlay = true }).Node],
            MaxAmountToSpawn = 2,
        });
        Session.StepFor(0.1f);
        Tap(OnScreen(-3));
        Assert.Empty(tool.SpawnedObjects); // not begun yet
        tool.StartTool();
        // The limit is 2: the taps at -3 and 0 fill it, and the tap at 3 costs the sticker at -3
        // its place. That leaves 0 and 3, the oldest in front.
        foreach (var x in (float[])[-3, 0, 3])
            Tap(OnScreen(x));
        Assert.Equal([0, 3], tool.SpawnedObjects.Select(sticker => MathF.Round(sticker.X)));
        Session.StepFor(1);
        // Both stickers have reached scale 1 by now. This tap takes the older one, from 0, and
        // puts it at the end of the list at 1, where it is still growing, so its scale rounds down
        // to 0.
        Tap(OnScreen(1));
        Assert.Equal([1, 0], tool.SpawnedObjects.Select(sticker => MathF.Floor(sticker.Scale.X))); // it pops in like a new one
    }

    [Fact]
    public void SprinklesStopWithTheToolEvenUnderAFinger()
    {
        // A MaxAmountToSpawn of 0 does not mean none: three or four objects appear below within a
        // second.
        var tool = scene.Add("Sprinkles").Add(new DragToSpawnObjectTool
        {
            InteractionDetector = AddRound("Cake", 0, 5).Add(new InteractionDetector()),
            SpawnParent = scene.Add("Parent"),
            ObjectsToSpawn = [parent => parent.Add("Sprinkle")],
            MaxAmountToSpawn = 0,
        });
        Session.StepFor(0.1f);
        tool.StartTool();
        Session.Input.Press(OnScreen(1));
        Session.StepFor(1);
        var count = tool.SpawnedObjects.Count;
        Assert.InRange(count, 3, 4);
        // The finger is still down, as no release follows the press. The count has to hold for
        // another second all the same, so the tool itself must end the spawning.
        tool.StopTool();
        Session.StepFor(1);
        Assert.Equal(count, tool.SpawnedObjects.Count);
    }

    [Fact]
    public void AFingerPaintsAgainAfterAStopInMidStroke()
    {
        var picture = scene.Add("Picture");
        // The strokes run between -1 and 1 at heights 0 and 0.6, inside the collider's half size
        // of 1.6 by 1.1.
        picture.Add(new BoxCollider { Size = new(3.2f, 2.2f) });
        var paint = new DrawingFunctionality { DrawingRenderer = picture.Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Sponge }) };
        var finger = scene.Add("Finger");
        var tool = finger.Add(new FingerDrawingTool
        {
            InteractionDetector = picture.Add(new InteractionDetector()),
            DrawingController = finger.Add(new DrawingController { DetectionTransform = finger, BrushRadius = 0.12f, DrawingFunctionalities = [paint] }),
        });
        Session.StepFor(0.1f);
        tool.StartTool();
        // The finger stays down past the stop, so its release comes when the tool no longer runs.
        // The stop has to close the stroke by itself, or the next one could not begin properly.
        Drag(OnScreen(-1), OnScreen(0), release: false);
        tool.StopTool();
        Session.Input.Release(OnScreen(0));
        Session.StepFor(0.1f);
        var before = paint.DrawingProgressDetector.CompletionPercentage;
        Assert.True(before > 0);
        tool.StartTool();
        // This stroke runs 0.6 above the first, well beyond the brush radius of 0.12. Going over
        // the same line again could leave the percentage unchanged and would prove nothing.
        Drag(OnScreen(0, 0.6f), OnScreen(1, 0.6f));
        Assert.True(paint.DrawingProgressDetector.CompletionPercentage > before);
    }

    [Fact]
    public void TheCameraStaysWithinTheScene()
    {
        var area = RunnerMovementControllerBase.AddTouchArea(camera);
        camera.Node.Add(new HorizontalCameraMovement { TouchArea = area, MinX = -15, MaxX = 15 });
        Session.StepFor(0.1f);
        // Pulling the ground from 2 to 0 moves the camera the opposite way, from 0 to 2.
        Drag(OnScreen(2), OnScreen(0), seconds: 0.5f);
        Session.StepFor(2);
        Assert.Equal(2, camera.Node.X, 0.05f);
        // Three long swipes, given in screen points, push further than the area allows. MaxX
        // limits the right edge of the view, so the camera's middle stops half a view width before
        // 15.
        for (var i = 0; i < 3; i++)
            Drag(new(1800, 500), new(100, 500));
        Session.StepFor(2);
        Assert.Equal(15 - camera.View.Width / 2, camera.Node.X, 0.05f);
    }

    /// <summary>Nobody sees it between the scenes, and another child neither finds nor loses it.</summary>
    [Fact]
    public void WhatWasMadeIsFoundInTheNextScene()
    {
        var (cake, sweets, lamps) = (scene.Add("Cake"), scene.Add("Sweet").Add(new SpriteRenderer()), new[] { scene.Add("On"), scene.Add("Off") });
        lamps[1].Active = false;
        DataTransferService.Current.Set("cake", cake);
        DataTransferService.Current.Set("sweets", new[] { sweets });
        DataTransferService.Current.Set("isSweet", true);
        Do(new DataTransferSetGameObjectStatesAction { DataSetter = new("lamps", lamps) });
        Session.Open("Next", _ => { });
        Session.StepFor(0.1f);
        Assert.False(cake.ActiveInTree);

        var first = ProfileDataController.CurrentSelectedProfile;
        ProfileDataController.AddProfile(ProfileDataController.GenerateNewProfileData);
        // Stored values belong to the profile in use: the second does not find them, and they are
        // back with the first. Index 1 counts on one profile having been there before.
        ProfileDataController.CurrentSelectedProfile = ProfileDataController.ProfileDataWrapper!.List[1];
        Assert.False(DataTransferService.Current.TryGet("isSweet", out bool _));
        ProfileDataController.CurrentSelectedProfile = first;

        // Taking the cake out moves it into the current scene and makes it active again. It also
        // empties the entry, so the later TryGet for the same key fails.
        Assert.True(DataTransferService.Current.TryGetAndRemove("cake", out Node? found));
        Assert.Equal((cake, Session.Scene, true), (found, found?.Root, cake.ActiveInTree));
        Assert.True(DataTransferService.Current.TryGetAndRemove("sweets", out SpriteRenderer[]? kept) && !kept![0].Node.IsDestroyed);
        Assert.True(DataTransferService.Current.TryGet("isSweet", out bool isSweet) && isSweet);
        Assert.False(DataTransferService.Current.TryGet("cake", out Node? _));
        // The states go by position, not by name: A gets that of "On", B that of "Off".
        Node[] others = [Session.Scene.Add("A"), Session.Scene.Add("B")];
        Do(new DataTransferApplyGameObjectStatesAction { DataGetter = new("lamps"), GameObjects = others });
        Assert.Equal([true, false], others.Select(lamp => lamp.Active));

        // Reads Session.Scene at the call, so the same helper serves the old scene and the next
        // one.
        void Do(ActionBase step)
        {
            Session.Scene.Add("Step").Add(step);
            Session.StepFor(0.1f);
            step.StartAction();
        }
    }

    /// <summary>A burst of taps leaves out none.</summary>
    [Fact]
    public void OnlyATapLeadsThePictureStoryOn()
    {
        var show = SlideShowCinematic.Add(scene, 1);
        var seen = new List<string>();
        foreach (var name in (string[])["Once", "Then", "Now"])
            show.AddSlide(name, () => seen.Add(name));
        var watch = scene.Add("Step").Add(new CompleteCinematicAction { CinematicPlayer = show });
        Session.StepFor(0.1f);
        watch.StartAction();
        Session.StepFor(10);
        Assert.Equal(["Once"], seen);
        // Three quick taps lead on by one slide, from "Once" to "Then"; the other two come too
        // early and are dropped. After a second a tap counts again.
        for (var i = 0; i < 3; i++)
            Tap(OnScreen(0));
        Assert.Equal(["Once", "Then"], seen);
        Session.StepFor(1);
        Tap(OnScreen(0));
        Session.StepFor(1);
        Assert.Equal("Now", Assert.Single(show.Node.Children, slide => slide.Active).Name);
        Assert.True(watch.IsWorking);
        // "Now" is the last slide, so this tap ends the show and with it the action that waits for
        // it.
        Tap(OnScreen(0));
        Assert.False(watch.IsWorking);
    }

    [Fact]
    public void APictureThatDoesNotFadeTakesThePlaceOfTheOneBeforeAtOnce()
    {
        var show = SlideShowCinematic.Add(scene, 1);
        show.AddSlide("Dark");
        var light = show.AddSlide("Light", useTransitionAnimation: false);
        Session.StepFor(0.1f);
        show.PlayCinematicRequest(null);
        // No StepFor lies between the tap and the asserts, so the new slide must be fully visible,
        // and the dark one off, straight away.
        Tap(OnScreen(0));
        Assert.Same(light, Assert.Single(show.Node.Children, slide => slide.Active));
        Assert.Equal(1, light.Get<UiGroup>()!.Alpha);
    }

    [Fact]
    public void AStoppedPictureStoryLeavesTheSceneToItsFingers()
    {
        var touches = 0;
        var toy = scene.Add("Toy");
        toy.Add(new BoxCollider { Size = new(2) });
        toy.Add(new InteractionDetector()).OnTouchDown += (_, _) => touches++;
        var show = SlideShowCinematic.Add(scene, 1);
        // Show and toy lie under the same screen point. The show takes the tap while it plays;
        // after StopCinematic the same tap reaches the toy.
        show.Node.Z = -1;
        show.AddSlide("Once");
        Session.StepFor(0.1f);
        show.PlayCinematicRequest(null);
        Tap(OnScreen(0));
        Assert.Equal(0, touches);
        show.StopCinematic();
        Tap(OnScreen(0));
        Assert.Equal(1, touches);
    }
}
