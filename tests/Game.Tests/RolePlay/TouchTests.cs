/*
 * Checks how a finger's press, click and release reach an InteractionDetector, and what may cover
 * it or take the finger away. The constructor writes the detector's events into the list told, and
 * tests compare that list, so the order of events counts as well as their number. Other tests ask
 * TouchManager directly what lies under a point, or push one collider into another.
 */
namespace Wumbles.Game.Tests;

/// <summary>Who gets a finger in a place, and for how long.</summary>
public sealed class TouchTests : GameTest
{
    private readonly Camera camera;
    private readonly InteractionDetector thing;
    private readonly List<string> told = [];

    public TouchTests()
    {
        camera = Session.Scene.Add("Camera").Add(new Camera());
        thing = AddThing("Thing", 0);
        thing.OnTouchDown += (_, place) => told.Add($"down {place.X:0}");
        thing.OnTouchUp += (_, place) => told.Add($"up {place.X:0}");
        thing.OnClick += () => told.Add("click");
        Session.StepFor(0.1f);
    }

    private InteractionDetector AddThing(string name, float x)
    {
        var node = Session.Scene.Add(name, new(x, 0, 0));
        node.Add(new CircleCollider { Radius = 1 });
        return node.Add(new InteractionDetector());
    }

    private Vector2 OnScreen(float x) => camera.WorldToScreen(new(x, 0, 0));

    /// <summary>
    /// A click needs a short touch that stays on the thing: 0.1 s gives one, while 0.7 s or a quick
    /// drag to 4, beyond the radius of 1, does not. It is told before the release.
    /// </summary>
    [Theory]
    [InlineData(0, 0.1f, "down 0, click, up 0")]
    [InlineData(0, 0.7f, "down 0, up 0")]
    [InlineData(4, 0.1f, "down 0, up 4")] // it has the finger, wherever that goes
    public void AFingerBelongsToWhatItHasPressed(float to, float seconds, string expected)
    {
        Drag(OnScreen(0), OnScreen(to), seconds);
        Assert.Equal(expected, string.Join(", ", told));
    }

    [Fact]
    public void AThingThatIsHiddenByItsClickIsLetGoOnce()
    {
        // The constructor's handler was added earlier, so "click" is noted before the node goes
        // off. Hiding it and lifting the finger may together give just one "up".
        thing.OnClick += () => thing.Node.Active = false;
        Tap(OnScreen(0));
        Assert.Equal(["down 0", "click", "up 0"], told);
    }

    [Fact]
    public void AFingerThatIsTakenAwayTellsNobodyAnyMore()
    {
        Drag(OnScreen(0), OnScreen(2), release: false);
        TouchManager.Instance.ForceCancelTouch(0);
        Assert.False(thing.IsPressed);
        // Drops what the press and the cancelling have told, so that the assert speaks of the
        // later release alone.
        told.Clear();
        Session.Input.Release(OnScreen(2));
        Session.StepFor(0.1f);
        Assert.Empty(told);
    }

    [Fact]
    public void AButtonCoversWhatLiesBehindIt()
    {
        var button = MilestoneSkipButton.Add(Session.Scene.AddCanvas("Buttons")).Node;
        button.Active = true;
        Session.StepFor(0.1f);
        var middle = button.Rect!.OnScreen.Center;
        Assert.True(TouchManager.Instance.IsTouchOverUI(middle));
        Assert.False(TouchManager.Instance.IsTouchOverInteractiveObject(middle));
        // The answer has to change at once, without a step in between.
        button.Active = false;
        Assert.False(TouchManager.Instance.IsTouchOverUI(middle));
        Assert.True(TouchManager.Instance.IsTouchOverInteractiveObject(OnScreen(0.5f)));
    }

    [Fact]
    public void WhoeverComesInIsToldOnceWithThePlaceWhereTheyMeet()
    {
        List<Vector3> met = [];
        thing.Node.Add(new TriggerEnterDetector()).OnTriggerEnters += (_, place) => met.Add(place);
        var box = Session.Scene.Add("Box", new(9, 0, 0));
        box.Add(new BoxCollider { Size = new(4, 2) });
        Session.StepFor(0.1f);
        Assert.Empty(met);
        // The box is 4 wide, so at 2.5 its left edge lies at 0.5, within the thing's radius of 1.
        // The place told is the box's nearest point to the thing's middle.
        box.X = 2.5f;
        Session.StepFor(0.1f);
        Assert.Equal([new(0.5f, 0, 0)], met);
    }
}
