/*
 * Builds small trees of rectangles and checks where layouts, anchors, canvases and groups put
 * them, and who gets a touch there. Layouts are given one step to settle before their sizes are
 * read; anchored rectangles are read directly after a change. The canvas measures 1920 by 1080
 * with Y upwards, so its middle is (960, 540).
 */
namespace Wumbles.Engine.Tests.Ui;

public sealed class LayoutTests : IDisposable
{
    private readonly Session session = new(new() { ContentFolder = TestContent.Folder });
    private readonly Node canvas;

    public LayoutTests() => canvas = session.Scene.AddCanvas("ui");

    public void Dispose() => session.Dispose();

    [Fact]
    public void SettlesFromTextToPageWithinOneStep()
    {
        var column = canvas.AddUi("column", new(400, 10));
        column.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Padding = 20, Spacing = 10 });
        var text = column.AddUi("text", new(100, 10));
        // Height depends on width here: the column first sets the width, which decides the number
        // of lines, which gives the text its height, which moves the row and sizes the column. All
        // of it has to happen in one step.
        var label = text.Add(new Label { Text = "This long line needs more than one row in a narrow column", Size = 40 });
        text.Add(new FitContent());
        var row = column.AddUi("row", new(100, 10));
        row.Add(new RowLayout { FitsHeight = true });
        row.AddUi("a", new(50, 70));
        row.AddUi("b", new(50, 30));
        session.Step();

        // The column's 400 less a padding of 20 on both sides.
        Assert.Equal(360, text.Rect!.Size.X);
        Assert.True(label.LineCount > 1);
        Assert.Equal(label.LineCount * 48, text.Rect.Size.Y, 2);
        // The taller of the two children decides.
        Assert.Equal(70, row.Rect!.Size.Y);
        Assert.Equal(20 + text.Rect.Size.Y + 10 + 70 + 20, column.Rect!.Size.Y, 2);

        // Children gather around the middle: the two stand side by side there.
        Assert.Equal(row.Rect.OnScreen.Center.X, row.Child("a")!.Rect!.OnScreen.Right, 2);
        text.Active = false;
        session.Step();
        // A child that is switched off takes its spacing with it: 20 + 70 + 20.
        Assert.Equal(110, column.Rect.Size.Y, 2);
    }

    [Fact]
    public void AGridFollowsItsGrowingCells()
    {
        var frame = canvas.AddUi("grid", new(330, 10));
        // Three columns fit, as 3 * 100 + 2 * 10 = 320 is within 330. Five cells then need two
        // rows: 50 + 10 + 50 = 110.
        var grid = frame.Add(new GridLayout { CellSize = new(100, 50), Spacing = new(10, 10), FitsHeight = true, Align = new(0, 1) });
        for (var i = 0; i < 5; i++)
            frame.AddUi($"{i}", new(10, 10));
        session.Step();
        Assert.Equal(110, frame.Rect!.Size.Y);
        // The fifth cell is the second of the lower row, one cell and one gap from the left.
        var last = frame.Child("4")!.Rect!.OnScreen;
        Assert.Equal(frame.Rect.OnScreen.X + 110, last.X, 2);
        Assert.Equal(frame.Rect.OnScreen.Y, last.Y, 2);
        grid.CellSize = new(150, 60);
        session.Step();
        // At a width of 150 only two columns fit (310), so the five cells need three rows with two
        // gaps.
        Assert.Equal(3 * 60 + 20, frame.Rect.Size.Y);
    }

    [Fact]
    public void AMovedObjectKeepsItsDistanceWhenTheFrameAboveGrows()
    {
        var panel = canvas.AddUi("panel", new(400, 400));
        // Anchored to the upper right corner, so its offset counts from there and not from the
        // middle.
        var badge = panel.AddUi("badge", new(40, 40), new(-30, -30), Vector2.One);
        badge.X += 10;
        Assert.Equal(new(-20, -30), badge.Rect!.Offset);
        panel.Rect!.SetSize(600, 500);
        Assert.Equal(new(-20, -30), badge.Rect.Offset);
        // The panel's right edge has moved, and the badge's middle is still 20 to the left of it.
        Assert.Equal(panel.Rect.OnScreen.Right - 20, badge.Rect.OnScreen.Center.X, 3);
    }

    [Fact]
    public void TheCanvasTurnsWithTheScreen()
    {
        var corner = canvas.AddUi("corner", new(10, 10), anchor: Vector2.One);
        var all = canvas.AddUiFill("all", 20);
        session.Step();
        // 20 off each side: 1920 - 40 and 1080 - 40. Upright, the two numbers change places.
        Assert.Equal(new(20, 20, 1880, 1040), all.Rect!.OnScreen);
        session.Screen.IsPortrait = true;
        // Read without a step, so the turn has to reach the rectangles by itself.
        Assert.Equal(new(20, 20, 1040, 1880), all.Rect.OnScreen);
        Assert.Equal(new(1080, 1920), corner.Rect!.OnScreen.Center);
    }

    [Fact]
    public void ABoardInTheWorldIsSeenAndTouchedThere()
    {
        session.Scene.Add("camera", new(1, 0, 0)).Add(new Camera());
        var clicked = false;
        var board = session.Scene.AddWorldCanvas("board", new(400, 200), new(2, 1, 0));
        var button = board.AddUi("button", new(100, 100), anchor: Vector2.One);
        button.Add(new UiImage());
        button.Add(new UiButton()).Clicked += () => clicked = true;
        session.Step();
        // 100 units of the board make one unit of the world: the corner is 200 and 100 from the
        // board's middle, so (2 + 2, 1 + 1).
        Assert.Equal(new(4, 2, 0), button.WorldPosition);
        // The camera stands at X = 1, so the corner is 3 to the right and 2 up, at 100 pixels for
        // each unit.
        session.Tap(new(960 + 300, 540 + 200));
        Assert.True(clicked);
    }

    /// <summary>
    /// A group that isn't interactable still catches the touch, so nobody is clicked. One that
    /// doesn't block lets it through to the button behind, though its own button would be ready.
    /// </summary>
    [Theory]
    [InlineData(true, true, "front")]
    [InlineData(false, true, "")]
    [InlineData(true, false, "back")]
    public void AGroupDecidesForAllBelowIt(bool interactable, bool blocks, string touched)
    {
        var clicked = "";
        // Added before the panel and so behind it; both cover the middle, where the tap lands.
        canvas.AddUi("back", new(500, 500)).Add(new UiImage()).Node.Add(new UiButton()).Clicked += () => clicked = "back";
        var panel = canvas.AddUi("panel", new(500, 500));
        panel.Add(new UiGroup { IsInteractable = interactable, BlocksTouches = blocks });
        panel.AddUi("front", new(300, 300)).Add(new UiImage()).Node.Add(new UiButton()).Clicked += () => clicked = "front";
        session.Step();
        session.Tap(new(960, 540));
        Assert.Equal(touched, clicked);
    }
}
