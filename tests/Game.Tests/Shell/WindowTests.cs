/*
 * Opens windows, packaged pages and stacks of views on a bare canvas and closes them by button, by
 * Escape or by a tap beside them. Each test writes what its callbacks report into the done list,
 * whose order then proves who was called, how often and in what sequence. The pauses of 0.4 or 0.5
 * seconds let a window or view arrive before it is touched.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Game.Tests.Shell;

public sealed class WindowTests : GameTest
{
    private readonly List<string> done = [];
    private readonly Node canvas;

    public WindowTests()
    {
        Start.Services(Session);
        canvas = Session.Scene.AddCanvas("Canvas");
    }

    /// <summary>
    /// Finds the button by the name of its node, not by its text, and touches it where it appears
    /// on the screen. First throws if there is none.
    /// </summary>
    private void Tap(string button) => Tap(RobotTouch.OnScreen(Session.Scene.AllBelow<AnimatableButton>().First(candidate => candidate.Node.Name == button).Node));

    [Fact]
    public void ConfirmingAndClosingAreToldApartAndBelongToOneShowing()
    {
        var window = canvas.AddConfirmationWindow("Title", "Message", "Yes", "No");
        window.OnWindowClose += () => done.Add("closed 1");
        window.ShowMessage("Title", "Message", "Yes", () => done.Add("confirmed"));
        Session.StepFor(0.4f);
        Tap("Confirm");
        // Confirming hides the window without calling the close handler.
        Assert.Equal(["confirmed"], done);
        Assert.False(window.Node.Active);

        // The handler of the first showing is gone by now: closing the second adds "closed 2"
        // alone, so whoever shows a window again has to subscribe again.
        window.OnWindowClose += () => done.Add("closed 2");
        window.ShowMessage();
        Session.StepFor(0.4f);
        Tap(new Vector2(60, 60)); // beside the panel
        Assert.Equal(["confirmed", "closed 2"], done);
        Assert.False(window.Node.Active);
    }

    [Fact]
    public void EscapeClosesWhatLiesOnTopFirst()
    {
        var back = canvas.AddBackButton(new(-800, 400));
        back.OnClick += () => done.Add("back");
        var window = canvas.AddMessageWindow();
        window.OnWindowClose += () => done.Add("closed");
        window.ShowMessage("Title", "Message");
        // The first Escape closes the window and must not reach the back button beneath it. The
        // second one finds the window gone and goes to the button.
        for (var i = 0; i < 2; i++)
        {
            Session.StepFor(0.4f);
            Session.Input.PressKey(Key.Escape);
        }
        Session.Step();
        Assert.Equal(["closed", "back"], done);
    }

    [Fact]
    public void PackagedPagesOpenInsideTheApp()
    {
        // The browser needs a view in the current scene before a page can be shown in it.
        NobiInAppBrowser.instance.PageView = PageView.Add(Session.Scene);
        NobiInAppBrowser.instance.BrowserClosedEvent += () => done.Add("closed");
        UrlOpener.ShowPackaged("privacy.txt");
        Session.StepFor(0.5f);
        Assert.Contains(Session.Scene.AllBelow<Label>(), label => label.Text == "Privacy policy");
        Tap("Close");
        Session.StepFor(0.1f);
        Assert.Equal(["closed"], done);
        Assert.False(NobiInAppBrowser.instance.IsInAppBrowserOpened());
        Assert.Empty(Errors);
    }

    [Fact]
    public void CardsKnowTheWayBack()
    {
        var stack = canvas.AddUiFill("Stack");
        var views = Enumerable.Range(0, 3).Select(i => stack.AddUiFill($"Card {i}").Add(new BaseView())).ToArray();
        var cards = canvas.Add(new Cards { Views = views });
        cards.OnOpen += () => done.Add("open");
        cards.OnClose += () => done.Add("close");
        Session.Step();
        cards.TryOpen(true);
        cards.ShowView(views[2]);
        Session.StepFor(0.5f);
        Assert.Equal([false, false, true], views.Select(view => view.Node.Active));
        cards.TryShowNextView(); // there is none
        // Goes back to the view seen before and not to the neighbour: from view 2, which was
        // opened directly from view 0, it leads to 0 and leaves out 1.
        cards.TryShowPreviousView();
        Assert.Equal(ViewState.Focused, views[0].CurrentViewState);
        // Nothing was shown before view 0, so going back from there closes the whole stack and
        // calls OnClose.
        cards.TryShowPreviousView();
        Session.StepFor(0.5f);
        Assert.All(views, view => Assert.False(view.Node.Active));
        Assert.Equal(["open", "close"], done);
        // Three views have the indices 0 to 2. An index beyond them is logged as an error and
        // doesn't throw.
        cards.ShowView(3, false);
        Assert.Equal(["Target index '3' is out of bounds."], Errors);
    }

    /// <summary>
    /// Adds nothing of its own, so the test sees the behaviour of the base class alone.
    /// </summary>
    private sealed class Cards : BaseViewsController;
}
