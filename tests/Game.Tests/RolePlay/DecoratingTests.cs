/*
 * Covers two ways of decorating: stamping an area with a chosen tool, and dragging pieces to
 * places that hold them. The constructor supplies the camera and the reset button, which each test
 * hands to the manager it builds. After the wiring a test steps the session so that the components
 * can start, then works by touches alone and reads counts, places or visibility.
 */
namespace Wumbles.Game.Tests;

public sealed class DecoratingTests : GameTest
{
    private readonly Camera camera;
    private readonly Node scene;
    private readonly InteractionDetector reset;

    public DecoratingTests()
    {
        scene = Session.Scene;
        camera = scene.Add("Camera").Add(new Camera());
        reset = DecorationsManagerBase.AddResetButton(scene, 1800, 100, 0.5f, 1);
    }

    /// <summary>
    /// The position is read at the moment of the touch, so a piece that has moved is touched where
    /// it lies now.
    /// </summary>
    private void Touch(Node thing) => Tap(camera.WorldToScreen(thing.WorldPosition));

    /// <summary>All stamps share one area, and each palette keeps the others' tools down.</summary>
    [Fact]
    public void OnlyTheChosenToolStampsAndTheResetClearsAll()
    {
        var cake = Props.At(960, 400);
        var area = scene.Add("Cake", cake).Add(new CircleCollider { Radius = 2 }).Node.Add(new InteractionDetector());
        // All three tools listen to the same area, but each spawns beneath a node of its own.
        var stamps = Enumerable.Range(1, 3).Select(i => new ToolSelection(AddButton(200 * i), scene.Add("Tool").Add(new ClickObjectSpawningTool
        {
            InteractionDetector = area,
            SpawnParent = scene.Add($"Stamps {i}"),
            ObjectsToSpawn = [parent => DecorationObject.Add(parent, [Art.ItemStar], 1, parts: 3, places: [new(-1, 0), new(1, 0)])],
        }))).ToArray();
        // The first palette holds two stamps and keeps one of them in use. The second holds the
        // remaining stamp and may have none selected.
        var always = scene.Add("Palette").Add(new DecorationToolsController { ToolSelectionButtons = stamps[..2], OneMustBeSelected = true });
        var other = scene.Add("Palette").Add(new DecorationToolsController { ToolSelectionButtons = stamps[2..] });
        var manager = scene.Add("Manager").Add(new DecorationToolsManager { AutoStart = false, ResetDecorationsButton = reset, DecorationControllers = [always, other] });
        Session.StepFor(0.1f);
        Touch(area.Node);
        Assert.Equal([0, 0, 0], Counts()); // not begun yet
        manager.Initialize();
        Touch(area.Node);
        Touch(stamps[0].Button.Node); // stays in use
        Assert.False(stamps[0].Button.IsUp);
        Touch(area.Node);
        Touch(stamps[1].Button.Node);
        Touch(area.Node);
        Touch(stamps[2].Button.Node);
        Touch(area.Node);
        // The first stamp is in use from the start, without a tap, and tapping its button does not
        // put it away, which makes two. The others stamp once each after being chosen.
        Assert.Equal([2, 1, 1], Counts());
        // IsUp means put away. Choosing the third stamp has raised the second one's button, though
        // it belongs to the other palette.
        Assert.Equal([true, true, false], stamps.Select(stamp => stamp.Button.IsUp));
        var parts = scene.GetBelow<DecorationObject>()!.Renderers.Select(part => part.Node.X);
        Assert.Equal(2, parts.Distinct().Count()); // the third one shares a place
        Touch(reset.Node);
        Assert.Equal([0, 0, 0], Counts());
        Assert.Empty(scene.AllBelow<DecorationObject>());
        // The reset takes away the stamps but not the tool, so the third one stamps once more
        // here. Its palette allows none to be selected, so the next tap on its button puts it
        // down, and the last touch of the area adds nothing.
        Touch(area.Node);
        Touch(stamps[2].Button.Node); // put away
        Touch(area.Node);
        Assert.Equal([0, 0, 1], Counts());

        int[] Counts() => [.. stamps.Select(stamp => ((ClickObjectSpawningTool)stamp.Tool).SpawnedObjects.Count)];

        DecorateButton AddButton(float x)
        {
            var button = scene.Put(Art.ItemStar, x, 900, 0.4f);
            button.Add(new CircleCollider { Radius = 1 });
            button.Add(new InteractionDetector());
            return button.Add(new DecorateButton());
        }
    }

    /// <summary>Two children decorate one head.</summary>
    [Fact]
    public void APlaceIsSeenUntilNobodyCarriesAPieceForIt()
    {
        var place = scene.Put(Art.ItemStar, 960, 300).Add(new DecorationPlace());
        var hats = Enumerable.Range(1, 2).Select(i => scene.Put(Art.ItemStar, 300 * i, 900, 0.5f).Add(new DragToTargetDecoration { SizeThere = 1, OrderThere = 3 })).ToArray();
        scene.Add("Manager").Add(new DragToTargetDecorationsManager { ResetDecorationsButton = reset, DecorationSettings = [.. hats.Select(hat => new DragToTargetDecorationSettings(hat, place))] });
        Session.StepFor(0.1f);
        // Both hats are held at the same time, each by a finger of its own, and both are meant for
        // the one place.
        for (var finger = 0; finger < 2; finger++)
            Session.Input.Press(OnScreen(hats[finger]), finger);
        Session.StepFor(0.5f);
        Session.Input.Release(OnScreen(hats[0]), 0);
        Session.StepFor(0.5f);
        // The first finger has left, but the second hat is still in the hand and needs the hint.
        Assert.True(place.Get<SpriteRenderer>()!.Alpha > 0);
        Session.Input.Release(OnScreen(hats[1]), 1);
        Session.StepFor(0.5f);
        Assert.Equal(0, place.Get<SpriteRenderer>()!.Alpha);

        Vector2 OnScreen(DragToTargetDecoration hat) => camera.WorldToScreen(hat.Node.WorldPosition);
    }

    /// <summary>Let go near its place a piece sits there, and whoever sat there before flies home.</summary>
    [Fact]
    public void APlaceHasOnePieceAtATime()
    {
        var head = scene.Add("Head", Props.At(960, 300));
        // The place lies at the head's own spot, 960, 300 from the top, where the first hat is
        // carried. Being beneath the head, it turns with it.
        DecorationPlace[] places = [head.Put(Art.ItemStar, 960, 540).Add(new DecorationPlace())];
        var hats = Enumerable.Range(1, 2).Select(i => scene.Put(Art.ItemStar, 300 * i, 900, 0.5f).Add(new DragToTargetDecoration { SizeThere = 1, OrderThere = 3 })).ToArray();
        scene.Add("Manager").Add(new DragToTargetDecorationsManager { ResetDecorationsButton = reset, DecorationSettings = [.. hats.Select(hat => new DragToTargetDecorationSettings(hat, places))] });
        // Noted before anything moves, as the later checks compare with these exact positions.
        var homes = hats.Select(hat => hat.Node.WorldPosition).ToArray();
        Session.StepFor(0.1f);
        Carry(hats[0], new(960, 300));
        Assert.Equal((true, false), (hats[0].IsDecorationSet, hats[1].IsDecorationSet));
        Carry(hats[1], new(1050, 400)); // near enough
        // The second hat was let go 90 across and 100 down from the place, about 135 away, and
        // still got it. That drove the first one out.
        Assert.Equal((false, true), (hats[0].IsDecorationSet, hats[1].IsDecorationSet));
        Assert.Equal(homes[0], hats[0].Node.WorldPosition);
        Carry(hats[0], new(300, 500));
        Assert.Equal(homes[0], hats[0].Node.WorldPosition);
        // The second hat sits on the head while it turns. The reset has to give it back its
        // upright angle as well as its home.
        head.Angle = 15;
        Touch(reset.Node);
        Session.StepFor(1);
        Assert.Equal(homes, hats.Select(hat => hat.Node.WorldPosition));
        Assert.Equal(0, hats[1].Node.WorldAngle, 0.1f);
        Touch(hats[0].Node); // a tap is enough
        Session.StepFor(1);
        Assert.Equal((true, false), (hats[0].IsDecorationSet, hats[1].IsDecorationSet));

        void Carry(DragToTargetDecoration hat, Vector2 fromTop)
        {
            // Callers count from the top, the screen from the bottom: 300 becomes 780.
            Drag(camera.WorldToScreen(hat.Node.WorldPosition), fromTop with { Y = 1080 - fromTop.Y });
            Session.StepFor(1);
        }
    }
}
