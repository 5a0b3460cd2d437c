using Audio;
using Shared;

namespace Wumbles.Game.Tests;

/// <summary>What lies over a place: messages, covers and buttons.</summary>
public sealed class ScreenTests : GameTest
{
    private readonly Node scene;

    public ScreenTests() => scene = Session.Scene;

    private Node Panel => Session.Find<MessagePanel>()!.Node;

    /// <summary>
    /// The window lies in the middle of the screen, so its upper edge is at half the sum: 900 for a
    /// screen of 1000 and a window of 800. A panel that begins there or beyond is out of sight.
    /// </summary>
    private bool IsSeen => Panel.Rect!.OnScreen.Y < (Session.Screen.Size.Y + Session.Screen.WindowSize.Y) / 2;

    [Theory]
    [InlineData(MessageDisplayMode.ForDefaultDuration, 2)]
    [InlineData(MessageDisplayMode.ForCustomDuration, 4)]
    [InlineData(MessageDisplayMode.Forever, 100)]
    public void AMessageStaysAsLongAsItShould(MessageDisplayMode mode, float seconds)
    {
        // The custom duration is set in every row, so the default one must ignore it and end after
        // 2 seconds.
        var show = scene.Add("Show").Add(new ShowMessageAction { MessageToShow = "Smile!", MessageDisplayMode = mode, CustomDisplayDuration = 4 });
        scene.Add("Hide").Add(new HideMessageAction { ActionStartFunctionality = new() { StartNextActionOnComplete = false } });
        Session.Step();
        Assert.False(IsSeen);
        show.ActionStartFunctionality.DisableNextActionStartOnComplete();
        show.StartAction();
        // The action is done at once, while its message stays: a script doesn't wait for it.
        Assert.False(show.IsWorking);
        // Looks 0.1 seconds before the end and 0.9 after it. For the endless message, 100 seconds
        // stand for ever.
        Session.StepFor(seconds - 0.1f);
        Assert.True(IsSeen);
        Assert.Equal("SMILE!", Panel.GetBelow<Label>()!.Text);
        Session.StepFor(1);
        Assert.Equal(mode == MessageDisplayMode.Forever, IsSeen);
        // Hiding must also do no harm where the message has already gone by itself.
        scene.GetBelow<HideMessageAction>()!.StartAction();
        Session.StepFor(1);
        Assert.False(IsSeen);
    }

    /// <summary>One dark picture before it would be a flash.</summary>
    [Fact]
    public void TheCoverBeginsToCloseWithAnOpenHole()
    {
        var cover = TransitionScreenController.Add(scene);
        Session.Step();
        // The fade is begun from within a running motion, not between two steps, and the hole must
        // be open in the very step in which fading is first seen.
        Motion.Sequence(Motion.Pause(0.1f), Motion.Call(() => cover.FadeTransitionScreen(TransitionScreenFadeType.FadeIn))).Play();
        Assert.True(Session.StepUntil(() => cover.IsFading, 1));
        // As wide as the window's diagonal, the hole leaves no corner dark: 1000 for a window of
        // 800 by 600.
        Assert.True(cover.Node.GetBelow<CutoutMaskUI>()!.Mask!.Node.Rect!.Size.X >= Session.Screen.WindowSize.Length());
    }

    [Fact]
    public void AButtonThatDoesNothingStillGivesWay()
    {
        var button = CustomButtonUI.Add(scene.AddCanvas("Canvas"), "Button", Art.Ui.ButtonOk, new(200, 200), at: default, anchor: new(0.5f, 0.5f));
        var clicks = 0;
        button.OnClick += _ => clicks++;
        Session.Step();
        button.SetButtonInteractable(false);
        var middle = Session.Screen.Size / 2;
        Session.Input.Press(middle);
        Session.StepFor(0.2f);
        // It shrinks under the finger as a working button would, but after the release there must
        // be no click.
        Assert.Equal(0.9f, button.Node.Scale.X, 0.01f);
        Session.Input.Release(middle);
        Session.StepFor(0.5f);
        Assert.Equal((1, 0), (button.Node.Scale.X, clicks));
        button.SetButtonInteractable(true);
        Tap(middle);
        Assert.Equal(1, clicks);
    }

    /// <summary>Small children tap in bursts.</summary>
    [Fact]
    public void AButtonThatGoesCanNotBeTappedBack()
    {
        var button = CustomButtonUI.Add(scene.AddCanvas("Canvas"), "Button", Art.Ui.ButtonOk, new(200, 200), at: default, anchor: new(0.5f, 0.5f));
        button.OnClick += _ => button.IsShown = false;
        Session.Step();
        var middle = Session.Screen.Size / 2;
        Tap(middle);
        // The second tap comes while the button is on its way out. Its own animation must not
        // bring the button back to full size or keep it active.
        Tap(middle);
        Session.StepFor(1);
        Assert.False(button.Node.Active);
        button.IsShown = true;
        Session.StepFor(1);
        // Shown again, it must have its full size and take taps, with nothing left over from its
        // vanishing.
        Assert.Equal((true, Vector3.One), (button.Node.Active, button.Node.Scale));
        Tap(middle);
        Session.StepFor(1);
        Assert.False(button.Node.Active);
    }

    [Fact]
    public void WhatCanNotBeBuiltFailsOnceAndTheScriptGoesOn()
    {
        var load = scene.Add("Load").Add(new LoadAddressableAction { AssetReference = "Stage", Template = static _ => throw new InvalidOperationException("no wood") });
        Session.Step();
        List<LoadingStatus> told = [];
        // The list is joined before the start, since InProgress is told right away and would be
        // missed later.
        load.OnLoadingStatusChanged += told.Add;
        load.StartAction();
        Session.StepFor(0.1f);
        Assert.Equal([LoadingStatus.InProgress, LoadingStatus.Failed], told);
        // Not working any more is what lets a script go on after a failure.
        Assert.Equal((null, false), (load.LoadedAddressableObject, load.IsWorking));
        Assert.Contains("no wood", Assert.Single(Errors));
        Assert.Null(scene.Child("Stage"));
    }

    [Theory]
    [InlineData(TrackingType.TrackEvent, "", "always")]
    [InlineData(TrackingType.TrackEventOnce, "there", "once for there")]
    [InlineData(TrackingType.TrackEventOnce, "", null)] // nobody could tell whether it was sent
    public void AReportIsSentAsItShould(TrackingType type, string key, string? sent)
    {
        var reports = new ReportsForTests();
        Services.Analytics = reports;
        var step = scene.Add("Report").Add(new AnalyticsTrackAction { AnalyticsEventKeyword = SharedAnalyticsEventKeyword.Police, Category = "Cat", TrackingType = type, SaveKey = key });
        Session.Step();
        step.StartAction();
        // Whether or not something was sent, the step must be finished, or a script would hang on
        // it.
        Assert.Equal((sent, false), (reports.Latest, step.IsWorking));
    }

    /// <summary>
    /// Keeps the last report as a text that shows which of the two methods was called; null means
    /// neither was.
    /// </summary>
    private sealed class ReportsForTests : IAnalyticsService
    {
        public string? Latest { get; private set; }

        public void TrackEventOnce(string key, SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null) => Latest = $"once for {key}";

        public void TrackEvent(SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null) => Latest = "always";
    }

    [Fact]
    public void AButtonWithASoundOfItsOwnMakesNoOther()
    {
        AudioController.Add(Session.Kept);
        var button = CustomButtonUI.Add(scene.AddCanvas("Canvas"), "Button", Art.Ui.ButtonOk, new(200, 200), at: default, anchor: new(0.5f, 0.5f));
        // Five seconds of silence, long enough to be still playing when the sounds are looked at.
        var bell = SoundClip.Silence("bell", 5);
        button.Node.Add(new ButtonClickSFXPlayer { AudioPlayers = new([bell]) });
        Session.Step();
        Tap(Session.Screen.Size / 2);
        // A usual click sound would stand beside the bell in this list.
        Assert.Equal([bell], AudioController.Sounds.Where(static sound => sound.IsPlaying).Select(static sound => sound.Clip));
    }

    [Fact]
    public void AThingLeadsToItsSceneOnce()
    {
        scene.Add("Camera").Add(new Camera());
        var door = scene.Add("Door");
        door.Add(new CircleCollider { Radius = 1 });
        // The loader sits on a child while the collider and the detector are on the door, so it
        // has to find the detector above itself.
        door.Add("Handle").Add(new LoadSceneOnClick { SceneToLoad = Scenes.MainMenu });
        door.Add(new InteractionDetector());
        // This sheet doesn't close until told to, which keeps the first loading open while the
        // second tap arrives.
        Services.LoadingScreen = new SlowSheet();
        var leaves = 0;
        ScenesManager.Instance.OnPrepareForSceneChange += () => leaves++;
        Session.Step();
        Tap(Session.Screen.Size / 2);
        Tap(Session.Screen.Size / 2);
        Assert.Equal("Scene loading already in progress", Assert.Single(Errors));
        ((SlowSheet)Services.LoadingScreen).Closed?.Invoke();
        // Closing the sheet lets the first loading go on; the refused second one must not announce
        // another leave.
        Assert.Equal(1, leaves);
    }

    [Fact]
    public void ACoverThatAPartOfThePlaceBringsGoesWithIt()
    {
        var usual = TransitionScreenController.Add(scene);
        var cover = new TransitionScreenManager(usual);
        var part = scene.Add("Part");
        var own = TransitionScreenController.Add(part);
        part.Add(new CustomTransitionScreenActivator { TransitionScreenManager = cover, TransitionScreenController = own });
        Session.StepFor(0.1f);
        // The part's cover takes over once its activator has run, and the usual one must return
        // when the part is destroyed.
        Assert.Same(own, cover.GetTransitionScreen());
        part.DestroyNow();
        Assert.Same(usual, cover.GetTransitionScreen());
    }

    [Fact]
    public void ABubbleIsAsHighAsItsText()
    {
        var bubble = scene.AddCanvas("Canvas").AddUi("Bubble", new(300, 500));
        var text = bubble.AddUiFill("Text").Add(new Label { Size = 50, Wraps = true, Text = "Hello" });
        bubble.Add(new TextResizer { UiText = text, TargetRectTransform = bubble });
        Session.StepFor(0.1f);
        // The height with one short word is the measure; the longer text must wrap, as the width
        // stays 300. 1.9 instead of 2 leaves some slack.
        var line = bubble.Rect!.Size.Y;
        text.Text = "Hello, who is there behind the door?";
        Session.StepFor(0.1f);
        Assert.Equal((300, true), (bubble.Rect.Size.X, bubble.Rect.Size.Y > 1.9f * line));
    }

    [Fact]
    public void TheLogIsReadWithinTheScene()
    {
        var text = scene.AddCanvas("Canvas").AddUi("Log", new(800, 800)).Add(new Label());
        text.Node.Add(new ConsolePrinter { UiText = text });
        Session.Step();
        Log.Info("first");
        Log.Write(new(LogType.Exception, "second", "at the well"));
        Session.Step();
        // An entry is its text and its trace, each with a line break. The first has no trace,
        // hence the empty line.
        Assert.Equal("first\n\nsecond\nat the well\n", text.Text);
        for (var i = 0; i < 1000; i++)
            Log.Info($"line {i}");
        Session.Step();
        // A thousand more entries would make some 2000 lines; old ones must be dropped, but enough
        // kept to be of use.
        Assert.InRange(text.Text.Split('\n').Length, 100, 200); // it would grow for ever
    }

    /// <summary>
    /// Says yes to being shown and keeps the callback, so the test decides when the sheet has
    /// closed.
    /// </summary>
    private sealed class SlowSheet : ILoadingScreenService
    {
        public Action? Closed { get; private set; }

        public bool TryShowLoadingScreen(Action? onComplete = null)
        {
            Closed = onComplete;
            return true;
        }

        public bool TryHideLoadingScreen(Action? onComplete = null) => false;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APictureSpringsBackWhenItLosesItsFinger(bool isHidden)
    {
        // 200 wide and in the middle, it ends 100 from there, so a finger moved by 300 is well
        // outside.
        var picture = scene.AddCanvas("Canvas").AddImage("Picture", Art.Ui.ButtonOk, Vector2.Zero, new(200, 200), new(0.5f, 0.5f)).Node;
        picture.Add(new UISquashStretchClickAnimation());
        Session.Step();
        Session.Input.Press(Session.Screen.Size / 2);
        Session.StepFor(0.2f);
        // Pressed, it is wider and flatter: the test must see this first, or a picture that never
        // changed would pass.
        Assert.Equal((1.1f, 0.85f), (picture.Scale.X, picture.Scale.Y));
        if (isHidden)
            (picture.Active, picture.Active) = (false, true);
        else
            Session.Input.Move(Session.Screen.Size / 2 + new Vector2(300, 0));
        Session.StepFor(0.5f);
        Assert.Equal(Vector3.One, picture.Scale);
    }
}
