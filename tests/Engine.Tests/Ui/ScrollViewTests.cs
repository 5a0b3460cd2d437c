/*
 * Drags, taps and turns the wheel over a row of ten cards and checks where the content goes and
 * whether a card is clicked. The constructor builds the row and lets it settle; each test then
 * starts at the left end. The cards take 10 * 280 + 9 * 20 = 2980 of which 1000 are seen, so a
 * position from 0 to 1 stands for 1980 units. All cards share one count of clicks.
 */
namespace Wumbles.Engine.Tests.Ui;

public sealed class ScrollViewTests : IDisposable
{
    private static readonly Vector2 middle = new(960, 540);

    private readonly Session session = new();
    private readonly ScrollView view;
    private int clicks;

    public ScrollViewTests()
    {
        view = session.Scene.AddCanvas("ui").AddScroll("row", new(1000, 300), vertical: false);
        view.Content!.Add(new RowLayout { FitsWidth = true, Spacing = 20 });
        for (var i = 0; i < 10; i++)
        {
            var card = view.Content.AddUi($"card {i}", new(280, 280));
            card.Add(new UiImage());
            card.Add(new UiButton()).Clicked += () => clicks++;
        }
        session.StepFor(0.1f);
    }

    public void Dispose() => session.Dispose();

    [Fact]
    public void FollowsTheFingerThenGlidesAndStops()
    {
        // X begins at 0 on the left, Y at 1 at the top.
        Assert.Equal(new(0, 1), view.NormalizedPosition);
        session.Drag(middle, middle - new Vector2(300, 0));
        var atRelease = view.HorizontalPosition;
        session.StepFor(0.2f);
        // 0.05 is about 99 units, covered without a finger.
        Assert.True(view.HorizontalPosition > atRelease + 0.05f);
        Assert.True(session.StepUntil(() => view.Velocity == default, 3));
        // At least 0.2, or 396 units: more than the 300 of the finger, so the glide has added its
        // share, but it stops before the end.
        Assert.InRange(view.HorizontalPosition, 0.2f, 0.9f);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void AFingerThatRestsBeforeItLeavesGivesNoPush()
    {
        session.Drag(middle, middle - new Vector2(300, 0), restBeforeRelease: 0.15f);
        Assert.Equal(default, view.Velocity);
    }

    [Fact]
    public void IsPulledPastItsEndWithEffortAndSpringsBack()
    {
        session.Input.Press(middle);
        session.Step();
        // A first small move, so that the drag is under way before the long pull of 400.
        session.Input.Move(middle + new Vector2(31, 0));
        session.Step();
        session.Input.Move(middle + new Vector2(431, 0));
        session.Step();
        var pulled = view.Content!.Rect!.Offset.X;
        // The content follows the finger's 400 only in part, since it is already at its start.
        Assert.InRange(pulled, 100, 250);
        session.Input.Release(middle + new Vector2(431, 0));
        session.StepFor(0.7f);
        Assert.Equal(0, view.Content.Rect.Offset.X, 2);
    }

    [Fact]
    public void CatchingAGlideOpensNothing()
    {
        session.Drag(middle, middle - new Vector2(400, 0), 6);
        session.StepFor(0.1f);
        // The first tap only stops the glide. The next one meets a row at rest and counts as a
        // click.
        session.Tap(middle);
        Assert.Equal(default, view.Velocity);
        Assert.Equal(0, clicks);
        session.Tap(middle);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void ContentThatFitsStaysAtTheStart()
    {
        // Copied to an array first, because destroying a card changes the list being walked. The
        // two that remain take 580 of 1000, so there is nothing to scroll.
        foreach (var card in view.Content!.Children.Skip(2).ToArray())
            card.DestroyNow();
        session.StepFor(1);
        Assert.Equal(new(0, 1), view.NormalizedPosition);
        view.NormalizedPosition = new(1, 0);
        // Even a position set directly to the far end leaves such content where it is.
        Assert.Equal(0, view.Content.Rect!.Offset.X);
        session.Drag(middle, middle - new Vector2(300, 0));
        session.StepFor(1);
        Assert.Equal(0, view.Content.Rect.Offset.X, 2);
    }

    [Fact]
    public void TheWheelMovesThePageAroundARow()
    {
        var page = session.Scene.AddCanvas("page", 1).AddScroll("page", new(1000, 600), horizontal: false);
        page.Content!.Rect!.SizeDelta = new(0, 2000);
        var row = page.Content.AddScroll("row", new(900, 1900), vertical: false);
        // Far wider than its view, so the row could move; it stays because the wheel isn't meant
        // for it.
        row.Content!.Rect!.SizeDelta = new(3000, 0);
        session.StepFor(0.1f);
        session.Input.Move(middle);
        session.Input.Scroll(-1);
        session.StepFor(0.5f);
        Assert.Equal(0, row.HorizontalPosition);
        // One notch moves 160 units, and the page can move 2000 - 600 = 1400. It counts down from
        // 1 at the top.
        Assert.Equal(1 - 160f / 1400, page.VerticalPosition, 3);
    }
}
