/*
 * Builds a wheel menu in code and checks how its entries are placed, turned, chosen and named.
 * Build hangs a Wheel and a close button into the canvas, shows the panel at entry "0" and steps
 * briefly before a test looks at it. Both callbacks of the panel write into events, which the
 * tests read as a log. FromLeft sorts the views by x, so that of the seven views number 3 is the
 * one in the middle.
 */
namespace Wumbles.Game.Tests.Activities.LevelWheel;

public sealed class LevelWheelTests : GameTest
{
    private static readonly Vector2 top = new(960, 540);
    private static readonly Vector2 close = new(100, 1000);

    private readonly Node canvas;
    private readonly List<string> events = [];

    private sealed class View : CircularScrollMenuItemBase;

    private sealed class Wheel(int count) : CircularScrollMenuControllerBase<View>
    {
        protected override int ItemCount => count;

        protected override string GetItemNameByIndex(int index) => $"{index}";

        /// <summary>
        /// "9" gives 9 in a wheel of ten; "10" and "?" give -1, which stands for an unknown name.
        /// </summary>
        protected override int GetItemIndexInData(string itemName) => int.TryParse(itemName, out var index) && index < count ? index : -1;

        /// <summary>
        /// The name comes from the wrapped index, so in a short wheel several views bear the same
        /// name.
        /// </summary>
        protected override void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick) =>
            item.MenuItem.Init($"{wrappedIndex}", onItemClick, false);
    }

    private sealed class Panel : CircularScrollMenuPanelControllerBase<Wheel>;

    public LevelWheelTests() => canvas = Session.Scene.AddCanvas("UI");

    private Panel Build(int count)
    {
        var node = canvas.AddUiFill("Panel");
        var wheel = node.AddUi("Wheel", new(5000, 5000)).Add(new Wheel(count) { ItemPrefab = AddView });
        wheel.Node.Add(new UiImage { Color = Color.Clear });
        var button = node.AddUi("Close", new(100, 100), close, Vector2.Zero);
        button.Add(new UiImage());
        var panel = canvas.Add(new Panel { ScrollController = wheel, Panel = node, ClosePanelButton = button.Add(new AnimatableButton()) });
        // Notes whether the panel is still open at the moment of the call, which shows that it
        // closes before the choice is told.
        panel.Init(name => events.Add($"{name}, panel {(node.Active ? "open" : "closed")}"), () => events.Add("close"));
        panel.ShowPanel("0");
        Session.StepFor(0.1f);
        return panel;
    }

    private static View AddView(Node parent)
    {
        var node = parent.AddUi("View", new(300, 300));
        node.Add(new UiImage());
        return node.Add(new View { Button = node.Add(new AnimatableButton()) });
    }

    /// <summary>
    /// Sorted anew at each call, so after a turn the same number can mean another view.
    /// </summary>
    private static View[] FromLeft(Panel panel) =>
        [.. panel.ScrollController.Node.AllBelow<View>().OrderBy(view => view.Node.X)];

    [Theory]
    [InlineData(10, "7,8,9,0,1,2,3")]
    [InlineData(3, "0,1,2,0,1,2,0")]
    [InlineData(1, "0,0,0,0,0,0,0")]
    public void EntriesStandAroundTheChosenOne(int count, string expected)
    {
        // Seven views run from three before the chosen entry to three after it. With three
        // entries, -3 to 3 wrap to 0, 1, 2, 0, 1, 2, 0.
        var views = FromLeft(Build(count));
        Assert.Equal(expected, string.Join(",", views.Select(view => view.ItemName)));
        Assert.Equal(1.2f, views[3].Node.Scale.X, 3);
        Assert.Equal(0.7875f, views[0].Node.Scale.X, 3);
        Assert.Equal(0, Vector2.Distance(top, views[3].Node.WorldPosition.XY()), 0.1f);
    }

    [Fact]
    public void TurnsUnderTheFingerAndComesToRestOnAnEntry()
    {
        var panel = Build(10);
        Session.Input.Press(top);
        Session.Step();
        // Moves 130 pixels in all. Less the 30 that decide on a drag, 100 pixels turn the wheel by
        // 5 degrees, which puts the view about 209 to the right.
        for (var i = 1; i <= 26; i++)
        {
            Session.Input.Move(top + new Vector2(i * 5, 0));
            Session.Step();
        }
        var view = FromLeft(panel)[3];
        Assert.Equal(2400 * MathF.Sin(5 * Maths.DegreesToRadians), view.Node.X, 2f); // the first 30 pixels decide that it is a drag
        // The finger rests before it lets go, unlike in the long drag below, and the wheel returns
        // to the entry it began with.
        Session.StepFor(0.5f);
        Session.Input.Release(top + new Vector2(130, 0));
        Session.StepFor(1);
        Assert.Equal("0", FromLeft(panel)[3].ItemName);
        Assert.Equal(0, view.Node.X, 0.01f);

        Drag(top + new Vector2(300, 0), top - new Vector2(900, 0));
        Session.StepFor(2);
        // Single also proves that the wheel has come to rest on an entry and not between two.
        var centered = panel.ScrollController.Node.AllBelow<View>().Single(other => MathF.Abs(other.Node.X) < 0.01f);
        // The long drag may end on any entry from 4 to 8, so its exact run is left open.
        Assert.Contains(centered.ItemName, "45678");
        // A drag must not count as a tap on the entry under the finger.
        Assert.Empty(events);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ATapChoosesAndTheButtonOnlyCloses()
    {
        var panel = Build(10);
        Tap(FromLeft(panel)[4].Node.WorldPosition.XY());
        // The choice has closed the panel, so it must be shown again before its button can be
        // tried.
        panel.ShowPanel("4");
        Session.StepFor(0.1f);
        Tap(close);
        Assert.Equal(["1, panel closed", "close"], events);
        Assert.False(panel.Panel.Active);
    }

    [Fact]
    public void NamesGoRound()
    {
        var panel = Build(10);
        // An unknown name is treated as lying before the first one: the next is "0" and the
        // previous "9".
        Assert.Equal(["0", "9", "0", "9"],
            [panel.GetNextScrollItemName("9"), panel.GetPreviousScrollItemName("0"), panel.GetNextScrollItemName("?"), panel.GetPreviousScrollItemName("?")]);
    }
}
