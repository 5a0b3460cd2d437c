/*
 * Feeds touches into a Session's Input and checks who hears of them. Press, Move and Release only
 * note what happened; the next steps hand it to the components, so each test steps before it looks
 * at the results. Button and Slider write what they hear into the shared list of events, in order.
 * The tests about picking leave Input out and ask the session directly what a finger at some place
 * means.
 */
namespace Wumbles.Engine.Tests;

public sealed class InputTests : IDisposable
{
    private readonly Session session = new();
    private readonly List<string> events = [];

    public void Dispose() => session.Dispose();

    /// <summary>
    /// A square around its node that can be touched without any picture.
    /// </summary>
    private sealed class Area(float size) : Component, IPickable
    {
        public bool CatchesTouches => true;

        public bool IsUnder(Vector2 point) => Rect.Around(Node.WorldPosition.XY(), new(size)).Contains(point);
    }

    private sealed class Button(List<string> events) : Component, IPressHandler, IReleaseHandler, IClickHandler
    {
        public void OnPressed(PointerEvent pointer) => events.Add($"{Node.Name} pressed");
        public void OnReleased(PointerEvent pointer) => events.Add($"{Node.Name} released");
        public void OnClicked(PointerEvent pointer) => events.Add($"{Node.Name} clicked");
    }

    /// <summary>
    /// OnDragged writes nothing, so the events don't depend on how many steps a drag takes.
    /// </summary>
    private sealed class Slider(List<string> events) : Component, IDragHandler
    {
        public void OnDragBegan(PointerEvent pointer) => events.Add($"{Node.Name} drag");
        public void OnDragged(PointerEvent pointer) { }
        public void OnDragEnded(PointerEvent pointer) => events.Add($"{Node.Name} drop");
    }

    /// <summary>
    /// The card has the area and hears presses, while drags are heard by its parent, the row. The
    /// step at the end brings the nodes and the camera to life before the first touch.
    /// </summary>
    private void BuildCardInARow()
    {
        var row = session.Scene.Add("row");
        row.Add(new Slider(events));
        var card = row.Add("card");
        card.Add(new Area(2));
        card.Add(new Button(events));
        session.Scene.Add("camera").Add(new Camera());
        session.Step();
    }

    [Fact]
    public void ATapBetweenTwoStepsIsNotLost()
    {
        BuildCardInARow();
        session.Input.Press(new(960, 540));
        session.Input.Release(new(960, 540));
        session.StepFor(0.1f);
        Assert.Equal(["card pressed", "card released", "card clicked"], events);
    }

    /// <summary>The window looked once for the next five steps, and the pull was over by then.</summary>
    [Fact]
    public void AQuickPullOnASlowComputerGoesItsWay()
    {
        session.Input.Press(new(100, 0));
        session.Input.Move(new(400, 0));
        session.Input.Release(new(400, 0));
        // Tells the input that five steps share what has come in. The start and the end take one
        // step each, and the way of 300 is split over the three between, 100 for each.
        session.Input.BeginPicture(5);
        var way = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            session.Step();
            way.AddRange(session.Input.Touches.Select(static touch => $"{touch.Phase} {touch.Position.X:0}"));
        }
        Assert.Equal(["Began 100", "Moved 200", "Moved 300", "Moved 400", "Ended 400"], way);
    }

    [Fact]
    public void ADragGoesToTheRowAndCancelsTheClick()
    {
        BuildCardInARow();
        session.Input.Press(new(960, 540));
        session.Step();
        session.Input.Move(new(1000, 540));
        session.Step();
        session.Input.Release(new(1000, 540));
        session.StepFor(0.1f);
        // The card can't be dragged, so the drag goes up to the row. The card still hears the
        // release, but no click follows.
        Assert.Equal(["card pressed", "row drag", "card released", "row drop"], events);
    }

    [Fact]
    public void TheNearerThingTakesTheTouch()
    {
        BuildCardInARow();
        // A smaller z is nearer to the camera, so this area wins although the card lies at the
        // same spot.
        var near = session.Scene.Add("near", new(0, 0, -1));
        near.Add(new Area(1));
        near.Add(new Button(events));
        session.Step();
        session.Input.Press(new(960, 540));
        session.Step();
        Assert.Equal(["near pressed"], events);
    }

    /// <summary>
    /// Both circles have a radius of 1 and overlap at the finger, so the pictures decide, and
    /// beside them the distance. With the things 1.2 apart the pictures end at 0.5 and begin at
    /// 0.7: a finger at 0.55 is 0.55 from the left and 0.65 from the right, and at 0.65 it is the
    /// other way round.
    /// </summary>
    [Theory]
    [InlineData(1.2f, 0.4f, "left")] // on its picture, in the area of the other one
    [InlineData(1.2f, 0.55f, "left")] // between them, and nearer to it
    [InlineData(1.2f, 0.65f, "right")]
    [InlineData(0.6f, 0.2f, "right")] // it lies upon the other one, and is seen there
    [InlineData(0.9f, 0.4f, "left", 0.6f)] // each area reaches the middle of the other one
    public void AFingerMeansWhatItSeesOrElseTheNearest(float apart, float finger, string expected, float picture = 1)
    {
        session.Scene.Add("camera").Add(new Camera());
        AddThing("left", default, picture, touchRadius: 1);
        AddThing("right", new(apart, 0, 0), picture, touchRadius: 1);
        session.Step();
        Assert.Equal(expected, session.Pick(session.MainCamera!.WorldToScreen(new(finger, 0, 0)))?.Name);
    }

    /// <summary>
    /// Both circles end before the finger, at 1 and at 2.2. Being 0.4 beyond one still counts for
    /// that thing; at 1.6 it is 0.6 beyond either, and the sky behind them is meant.
    /// </summary>
    [Theory]
    [InlineData(1.4f, "left")]
    [InlineData(1.6f, "sky")]
    [InlineData(1.8f, "right")]
    public void BesideAThingAFingerStillMeansIt(float finger, string expected)
    {
        session.Scene.Add("camera").Add(new Camera());
        AddThing("sky", new(0, 0, 1), picture: 40, touchRadius: 20);
        AddThing("left", default, picture: 1, touchRadius: 1);
        AddThing("right", new(3.2f, 0, 0), picture: 1, touchRadius: 1);
        session.Step();
        Assert.Equal(expected, session.PickNear(session.MainCamera!.WorldToScreen(new(finger, 0, 0)))?.Name);
    }

    [Fact]
    public void ASmallThingKeepsItsMarginOnALargeOne()
    {
        session.Scene.Add("camera").Add(new Camera());
        AddThing("board", default, picture: 6, touchRadius: 3);
        AddThing("button", new(0.8f, 0, 0), picture: 0.4f, touchRadius: 0.7f);
        session.Step();
        // The finger is on the board's picture and nearer to its middle, 0.2 against 0.6, but also
        // within the button's radius of 0.7. The small thing has to win, or its margin would be
        // useless here.
        Assert.Equal("button", session.Pick(session.MainCamera!.WorldToScreen(new(0.2f, 0, 0)))?.Name);
    }

    /// <summary>A button moves a row, which comes to lie over it, or beside it.</summary>
    [Theory]
    [InlineData(0.05f, 0, "")]
    [InlineData(0.4f, 0.8f, "")]
    [InlineData(0.6f, 0, "row clicked")]
    [InlineData(0.05f, 3, "row clicked")] // elsewhere it is meant
    [InlineData(0.05f, 0, "button clicked", false)]
    public void WhatComesBelowTheFingerDoesNotHearTheSecondTap(float pause, float aside, string expected, bool isCovered = true)
    {
        session.Scene.Add("camera").Add(new Camera());
        AddArea("button", 1).Add(new Mover());
        var row = AddArea("row", 8);
        row.Z = -1;
        row.Active = false;
        session.Step();
        Tap(default);
        row.Active = isCovered;
        session.StepFor(pause);
        events.Clear();
        Tap(new(aside, 0, 0));
        // A click is written after the press and the release, so the last event tells whether one
        // came; an empty list counts as "".
        Assert.Equal(expected, events.LastOrDefault() ?? "");
    }

    private Node AddArea(string name, float size)
    {
        var thing = session.Scene.Add(name);
        thing.Add(new Area(size));
        thing.Add(new Button(events));
        return thing;
    }

    private sealed class Mover : Component, IClickHandler
    {
        public void OnClicked(PointerEvent pointer) => Session.Input.IgnoreSecondTap(except: Node);
    }

    /// <summary>
    /// Press and release both come before the next step, which makes this the shortest tap there
    /// is. The steps after it hand the events out and add 0.04 seconds to any pause.
    /// </summary>
    private void Tap(Vector3 where)
    {
        var place = session.MainCamera!.WorldToScreen(where);
        session.Input.Press(place);
        session.Input.Release(place);
        session.StepFor(0.04f);
    }

    /// <summary>
    /// The picture's side and the touch radius are both in units and independent, so a thing can be
    /// touched beyond what is seen of it.
    /// </summary>
    private void AddThing(string name, Vector3 place, float picture, float touchRadius)
    {
        var thing = session.Scene.Add(name, place);
        thing.Add(new SpriteRenderer { Sprite = new(new Picture(name, 10, 10), new(10, 10)), Size = new(picture) });
        thing.Add(new CircleCollider { Radius = touchRadius });
        thing.Add(new Button(events));
    }
}
