namespace Wumbles.Game.Tests.Toolkit.Ui;

/// <summary>A list of rows of cards, as in the menu.</summary>
public sealed class ScrollTests : GameTest
{
    private static readonly Vector2 middle = new(960, 540);

    private readonly ExtendedScrollRect list;
    private readonly NestedScrollRect row;
    private readonly List<string> events = [];

    public ScrollTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        list = Session.Scene.AddCanvas("UI").AddUi("List", new(1600, 900)).AddScroll(new ExtendedScrollRect { Horizontal = false });
        list.Content!.Add(new ColumnLayout { FitsHeight = true });
        NestedScrollRect? third = null;
        for (var i = 0; i < 8; i++)
        {
            var cards = list.Content.AddUi($"Row {i}", new(1600, 300)).AddScroll(new NestedScrollRect { Vertical = false });
            cards.Content!.Add(new RowLayout { FitsWidth = true });
            for (var j = 0; j < 10; j++)
            {
                var card = cards.Content.AddUi($"Card {j}", new(400, 280));
                card.Add(new UiImage());
                card.Add(new AnimatableButton()).OnClick += () => events.Add(card.Name);
            }
            third = i == 1 ? cards : third;
        }
        row = third!;
        list.OnVerticalDragBegin += () => events.Add("list drag");
        list.OnDragEnd += () => events.Add("list drop");
        Session.StepFor(0.1f);
    }

    [Theory]
    [InlineData(-200, 60, true, false)]
    [InlineData(60, 200, false, true)]
    [InlineData(150, 150, false, true)]
    public void TheDirectionDecidesOnceWhoScrolls(float x, float y, bool rowMoves, bool listMoves)
    {
        Drag(middle, middle + new Vector2(x, y));
        Assert.Equal(rowMoves, row.HorizontalPosition > 0);
        Assert.Equal(listMoves, list.VerticalPosition < 1);
        Assert.Equal(listMoves ? ["list drag", "list drop"] : [], events);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ADragThatIsNotItsOwnGoesWhereItIsTold()
    {
        var other = Session.Scene.Child("UI")!.AddUi("Other", new(100, 100)).AddScroll(new ExtendedScrollRect { Horizontal = false });
        other.Content!.Rect!.SetSize(100, 1000);
        row.ParentScrollRect = other;
        Drag(middle, middle + new Vector2(0, 200));
        Assert.True(other.VerticalPosition < 1);
        Assert.Empty(events);
        other.Node.Active = false;
        Drag(middle, middle + new Vector2(0, 200));
        Assert.Equal(["list drag", "list drop"], events);
    }

    [Fact]
    public void ATapOpensACardAndADragDoesNot()
    {
        // At its very edge, from which the card draws back.
        Tap(middle + new Vector2(1, 0));
        Session.StepFor(0.5f);
        Assert.Equal(["Card 2"], events);
        Drag(middle, middle + new Vector2(-40, 0));
        Session.StepFor(1);
        Assert.Equal(["Card 2"], events);
    }

    [Fact]
    public void MovesItselfAndCallsBackOnce()
    {
        var calls = new List<string>();
        list.ScrollToFracAnimated(0, () => calls.Add("dropped"));
        Session.StepFor(0.1f);
        list.ScrollToFracAnimated(0.25f, 0.3f, () => calls.Add("arrived"));
        Drag(middle, middle + new Vector2(0, 200), 0.1f);
        Assert.DoesNotContain("list drag", events);
        Session.StepFor(0.3f);
        Assert.Equal(0.25f, list.VerticalPosition, 4);
        Assert.Equal(["arrived"], calls);
        list.ScrollToFracAnimated(1.7f, 0, () => calls.Add("at once"));
        Assert.Equal(1, list.VerticalPosition, 4);
        Assert.Equal(["arrived", "at once"], calls);
    }

    [Theory]
    [InlineData(7)]
    [InlineData(3)]
    public void BringsARowIntoView(int index)
    {
        var target = list.Content!.Children[index].Rect!;
        var arrived = false;
        list.ScrollToElement(target, () => arrived = true);
        Assert.False(arrived);
        Session.StepFor(0.6f);
        Assert.True(arrived);
        Assert.InRange(target.OnScreen.Y, list.Viewport!.OnScreen.Y - 0.1f, list.Viewport.OnScreen.Top - 299);
        arrived = false;
        list.ScrollToElement(target, () => arrived = true);
        Assert.True(arrived);
    }

    [Fact]
    public void SwitchedOffItStaysAndComesBackWithItsAxes()
    {
        list.DisableScrolling(true);
        Drag(middle, middle + new Vector2(0, 200));
        Assert.Equal(1, list.VerticalPosition);
        list.EnableScrolling();
        Assert.False(list.Horizontal);
        Drag(middle, middle + new Vector2(0, 200));
        Assert.True(list.VerticalPosition < 1);
    }

    [Fact]
    public void HiddenWhileItMovesItCanBeScrolledLater()
    {
        list.ScrollToFracAnimated(0.5f, null);
        Session.StepFor(0.1f);
        list.Node.Active = false;
        list.Node.Active = true;
        Session.Step();
        Drag(middle, middle + new Vector2(0, 100));
        Assert.Contains("list drag", events);
    }

    /// <summary>What is seen follows the finger and glides on, however often a child changes over.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void RunsInACircle(bool horizontal)
    {
        var circle = Session.Scene.AddCanvas("Circle", 1).AddUi("View", new(500, 500))
            .AddScroll(new ExtendedScrollRect { Horizontal = horizontal, Vertical = !horizontal, IsInfiniteScroll = true });
        Component layout = horizontal ? new RowLayout { FitsWidth = true, Spacing = 10 } : new ColumnLayout { FitsHeight = true, Spacing = 10 };
        circle.Content!.Add(layout);
        for (var i = 0; i < 12; i++)
            circle.Content.AddUi($"{i}", new(100, 100));
        Session.StepFor(0.1f);
        var axis = horizontal ? 0 : 1;
        var forth = horizontal ? -Vector2.UnitX : Vector2.UnitY;
        var first = circle.Content.Children[0];
        float Place() => (first.Rect!.OnScreen.Min[axis] - 540) * forth[axis];
        var before = Place();
        Session.Input.Press(middle);
        for (var step = 1; step <= 30; step++)
        {
            Session.Input.Move(middle + forth * step * 10);
            Session.Step();
        }
        Assert.Equal(260, Place() - before, 1); // it is a drag only after some way
        Session.Input.Release(middle + forth * 300);
        before = Place();
        Session.StepFor(0.1f);
        Assert.InRange(Place() - before, 20, 60);
        Assert.Equal(12, circle.Content.Children.Count);
        Session.StepFor(2);
        for (var i = 0; i < 12; i++)
            Drag(middle, middle + forth * 200);
        Assert.InRange(circle.NormalizedPosition[axis], 0.05f, 0.95f);
    }
}
