namespace Wumbles.Game.Tests.Toolkit.Ui;

public sealed class UiHelperTests : GameTest
{
    private readonly Node canvas;

    public UiHelperTests() => canvas = Session.Scene.AddCanvas("UI");

    [Theory]
    [InlineData("banana", "a", "#f00", "b<color=#FF0000>a</color>n<color=#FF0000>a</color>n<color=#FF0000>a</color>")]
    [InlineData("Ace", "a", "12345", "<color=#FFFFFF>A</color>ce")]
    [InlineData("1.5 or 1x5", "1.5", "00FF00", "<color=#00FF00>1.5</color> or 1x5")]
    public void ColoursAPattern(string input, string pattern, string color, string expected)
    {
        var tagged = StringTagInserter.InsertColorTagForPattern(input, pattern, color);
        Assert.Equal(expected, tagged);
        Assert.Equal(expected, StringTagInserter.InsertColorTagForPattern(tagged, pattern, color));
    }

    [Fact]
    public void LettersOfATagAreNotColoured() =>
        Assert.Equal("<b><color=#FF0000>b</color>oy</b>", StringTagInserter.InsertColorTagForPattern("<b>boy</b>", "b", "FF0000"));

    [Fact]
    public void ALinkCallsItsAction()
    {
        var clicked = "";
        var text = canvas.AddUi("Text", new(800, 100));
        text.Add(new Label { Text = "<link=terms>Terms</link> and <link=other>more</link>", Size = 60 });
        text.Add(new TextURLLink { Links = [new("terms", () => clicked += "terms ")] });
        Session.Step();
        Tap(new(840, 540));
        Tap(new(1060, 540));
        Assert.Equal("terms ", clicked);
    }

    [Fact]
    public void PipsFillOneByOneThenCelebrateTogether()
    {
        var spawner = canvas.AddUi("Pips", new(600, 100)).Add(new AnimatedImageFillSpawner
        {
            AnimatedImageFillPrefab = static parent =>
            {
                var pip = parent.AddUi("Pip", new(80, 80));
                return pip.Add(new AnimatedImageFill
                {
                    EmptyImageToFill = pip.AddUiFill("Slot").Add(new UiImage()),
                    FillImage = pip.AddUiFill("Fill").Add(new UiImage()),
                });
            },
        });
        spawner.SpawnDefault();
        spawner.Spawn(3);
        Session.Step();
        Assert.Equal(3, spawner.Node.Children.Count);
        for (var i = 0; i < 3; i++)
        {
            Assert.All(spawner.SpawnedFills, static pip => Assert.Equal(0, pip.FillImage.Node.Angle));
            spawner.FillNext();
            Session.StepFor(0.52f);
            Assert.True(spawner.SpawnedFills[i].IsFilled);
        }
        Session.StepFor(0.06f);
        Assert.True(spawner.SpawnedFills[0].FillImage.Node.Angle > 0);
        Assert.Equal(0, spawner.SpawnedFills[2].FillImage.Node.Angle);
        Session.StepFor(1);
        Assert.All(spawner.SpawnedFills, static pip => Assert.Equal(1, pip.FillImage.Node.Scale.X, 3));
        spawner.FillNext();
        Assert.Equal("All fills are already filled!", Session.LogBook.Latest.Last().Message);
    }

    [Fact]
    public void KeepsClearOfACameraHole()
    {
        var panel = canvas.AddUiFill("Panel", 50);
        var fitter = panel.Add(new SafeAreaFitter { Targets = [panel.Rect!], Offset = 10, UpdateContinuously = true, DirectionsToApply = [Direction.Left, Direction.Up] });
        Session.StepFor(0.1f);
        Assert.Equal(new(0, 0, 1920, 1080), panel.Rect!.OnScreen);
        DeviceScreen.Current.SafeArea = new(96, 0, 1824, 1080);
        Session.Step();
        Assert.Equal(106, panel.Rect.OnScreen.X, 2);
        Assert.Equal(1070, panel.Rect.OnScreen.Top, 2);
        Assert.Equal(1920, panel.Rect.OnScreen.Right, 2);
        Assert.False(fitter.HasScreenChanged);
    }

    [Fact]
    public void AStackIsAsHighAsItsActiveChildren()
    {
        var stack = canvas.AddUi("Stack", new(300, 10)).Add(new SimpleVerticalLayout { Spacing = 10, TopPadding = 5, BotPadding = 15 });
        var changes = 0;
        stack.OnSizeChanged += () => changes++;
        var first = stack.Node.AddUi("First", new(300, 100));
        stack.Node.AddUi("Second", new(300, 50));
        Session.Step();
        Assert.Equal(180, stack.Node.Rect!.Size.Y);
        first.Active = false;
        Session.Step();
        Assert.Equal(70, stack.Node.Rect.Size.Y);
        Assert.Equal(2, changes);
    }

    [Fact]
    public void ABoxGrowsWithItsText()
    {
        var box = canvas.AddUi("Box", new(400, 200)).Add(new TextField { HasLines = true, Size = 40 });
        box.Node.Add(new AdjustRectToText { InputField = box });
        Session.Step();
        box.Text = string.Join('\n', Enumerable.Range(0, 10));
        Assert.Equal(10 * 48 + 10, box.Node.Rect!.Size.Y, 1);
        box.Text = string.Join('\n', Enumerable.Range(0, 40));
        Assert.Equal(10 * 48 + 10, box.Node.Rect.Size.Y, 1);
        box.Text = "";
        Assert.Equal(200, box.Node.Rect.Size.Y, 1);
    }
}
