namespace Wumbles.Engine.Tests;

public sealed class InputTests : IDisposable
{
    private readonly Session session = new();
    private readonly List<string> events = [];

    public void Dispose() => session.Dispose();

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

    private sealed class Slider(List<string> events) : Component, IDragHandler
    {
        public void OnDragBegan(PointerEvent pointer) => events.Add($"{Node.Name} drag");
        public void OnDragged(PointerEvent pointer) { }
        public void OnDragEnded(PointerEvent pointer) => events.Add($"{Node.Name} drop");
    }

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
        Assert.Equal(["card pressed", "row drag", "card released", "row drop"], events);
    }

    [Fact]
    public void TheNearerThingTakesTheTouch()
    {
        BuildCardInARow();
        var near = session.Scene.Add("near", new(0, 0, -1));
        near.Add(new Area(1));
        near.Add(new Button(events));
        session.Step();
        session.Input.Press(new(960, 540));
        session.Step();
        Assert.Equal(["near pressed"], events);
    }
}
