namespace Wumbles.Game.Tests.Toolkit;

public sealed class SwipeAndStretchTests : GameTest
{
    [Fact]
    public void ASwipeIsToldOnceForEachDirection()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var node = Session.Scene.Add("Card");
        node.Add(new BoxCollider { Size = new(2, 2) });
        var card = node.Add(new SwipeDetector());
        List<Direction> told = [];
        card.OnNewSwipeDetected += told.Add;
        Session.Step();
        Vector2[] way = [new(0.8f, 0), new(2, 0), new(2.5f, 0), new(2, 3), new(2, 2.2f), new(0, 0.5f), new(-2, 1), new(0, -2)];
        var start = Session.MainCamera!.WorldToScreen(default);
        Session.Input.Press(start);
        Session.StepFor(0.1f);
        foreach (var place in way)
        {
            Session.Input.Move(start + place * 100);
            Session.StepFor(0.1f);
        }
        Session.Input.Release(start);
        Assert.Equal([Direction.Right, Direction.Up, Direction.None, Direction.Left, Direction.Down], told);
    }

    /// <summary>Items cling to the side they are pulled away from, and come back to their shape.</summary>
    [Theory]
    [InlineData(200, 0, 0)]
    [InlineData(-2200, 1, 1)]
    [InlineData(-1000, 0.5f, -1)]
    public void ARowStretchesPastItsEnds(float x, float pivot, int side)
    {
        var canvas = Session.Scene.AddCanvas("Canvas");
        var view = canvas.AddScroll("Row", new(1000, 300), vertical: false);
        view.Content!.Rect!.SizeDelta = view.Content.Rect.SizeDelta with { X = 3000 };
        var item = view.Content.AddUi("Item", new(400, 200), at: new(300, 0), anchor: new(0, 0.5f));
        view.Node.Add(new StretchyHorizontalScrollRect());
        Session.StepFor(0.3f);
        var (left, right) = Edges();
        view.Movement = ScrollMovement.Unrestricted;
        view.Content.Rect.Offset = view.Content.Rect.Offset with { X = x };
        Session.Step();
        Assert.Equal(pivot, item.Rect!.Pivot.X);
        Assert.Equal(side < 0 ? 1 : 1.06f, item.Scale.X, 0.001f);
        Assert.Equal(side == 1 ? left - 24 : left, Edges().Left, 0.1f);
        Assert.Equal(side == 0 ? right + 24 : right, Edges().Right, 0.1f);

        view.Content.Rect.Offset = view.Content.Rect.Offset with { X = 0 };
        Session.Step();
        Assert.Equal((left, right, 0.5f), (Edges().Left, Edges().Right, item.Rect.Pivot.X));

        (float Left, float Right) Edges()
        {
            var frame = item.Rect!.OnScreen;
            var start = view.Content!.Rect!.OnScreen.X;
            return (frame.X - start, frame.Right - start);
        }
    }
}
