/*
 * Tests the gate that asks for a year of birth before a grown-up's action, and the buffering
 * screen that is loaded in a similar way. The constructor sets the calendar to June 2050 and adds
 * a camera, so the years in the tests count from 2050. Ask shows the gate and lets it slide in,
 * Type taps its keys, and the gate hands its result to the answers list. Comparing that whole list
 * shows wrong answers as well as missing or doubled ones.
 */
using Subscription.BufferingScreen;
using Subscription.ParentalGate;

namespace Wumbles.Game.Tests.Parents;

public sealed class ParentalGateTests : GameTest
{
    private readonly List<bool> answers = [];

    public ParentalGateTests()
    {
        Session.Clock.Calendar = static () => new(2050, 6, 1, 12, 0, 0, TimeSpan.Zero);
        Session.Scene.Add("Camera").Add(new Camera());
    }

    /// <summary>
    /// Looks among the kept nodes, not in the scene, and is null while no gate is there.
    /// </summary>
    private SubscriptionParentalGatePopup? Gate => Session.Kept.GetBelow<SubscriptionParentalGatePopup>();

    private void Ask()
    {
        ParentalGateManager.ShowPopup(answers.Add);
        Session.StepFor(0.5f);
    }

    /// <summary>
    /// Needs an open gate, since it looks up the button for each character. A '&lt;' takes back the
    /// last digit.
    /// </summary>
    private void Type(string keys)
    {
        foreach (var key in keys)
            Tap(RobotTouch.OnScreen(Gate!.Node.AllBelow<AnimatableButton>().First(button => button.Node.Name == $"Key {(key == '<' ? "" : key)}").Node));
    }

    /// <summary>
    /// In 2050 the limits are 18 and 120 years: 2032 gives 18 and passes, 2033 gives 17 and
    /// doesn't; 1930 gives 120 and passes, 1929 gives 121 and doesn't. In the last case two digits
    /// are taken back, which leaves 1985.
    /// </summary>
    [Theory]
    [InlineData("2032", true)]
    [InlineData("2033", false)]
    [InlineData("1930", true)]
    [InlineData("1929", false)]
    [InlineData("0123", false)]
    [InlineData("9999", false)]
    [InlineData("20<<1985", true)]
    public void OnlyAGrownUpsYearPasses(string keys, bool passes)
    {
        Ask();
        Type(keys + "5"); // one key too many changes nothing
        Assert.Equal([passes], answers);
        Session.StepFor(0.5f);
        Assert.Null(Gate);
    }

    /// <summary>
    /// Doesn't use Ask, whose half second would let the gate arrive first. The four digits come
    /// within 0.2 seconds.
    /// </summary>
    [Fact]
    public void WhoTypesWhileItSlidesInLosesNoDigit()
    {
        ParentalGateManager.ShowPopup(answers.Add);
        foreach (var digit in "1985")
        {
            Session.StepFor(0.05f);
            Session.Input.Type($"{digit}");
        }
        Session.StepFor(0.5f);
        Assert.Equal([true], answers);
    }

    [Fact]
    public void TheKeyboardTypesAndWhoWasRefusedMayAskAgainAtOnce()
    {
        Ask();
        // The x is ignored and Backspace removes the 0, so 2 is left. With 04 that makes 204,
        // still one digit short of an answer; the last 0 makes 2040, a child of ten, who is
        // refused.
        Session.Input.Type("20x");
        Session.Input.PressKey(Key.Backspace);
        Session.Step();
        Session.Input.Type("04");
        Session.StepFor(0.5f);
        Assert.Equal([], answers);
        Session.Input.Type("0");
        Session.StepFor(0.1f);
        Assert.Equal([false], answers);
        Ask(); // while it still fades
        Session.StepFor(0.5f);
        Session.Input.Type("1985");
        Session.StepFor(0.5f);
        Assert.Equal([false, true], answers);
        Assert.Null(Gate);
    }

    /// <summary>
    /// By this clock 1985 is still to come, yet it has to pass.
    /// </summary>
    [Fact]
    public void AClockThatStandsInThePastShutsNobodyOut()
    {
        Session.Clock.Calendar = static () => new(1970, 1, 1, 12, 0, 0, TimeSpan.Zero);
        Ask();
        Type("1985");
        Session.StepFor(0.5f);
        Assert.Equal([true], answers);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ItFitsTheScreenAndCanBeClosedWithoutAnAnswer(bool portrait)
    {
        Session.Screen.IsPortrait = portrait;
        Ask();
        var screen = new Rect(0, 0, Session.Screen.Width, Session.Screen.Height);
        // A button lies wholly on the screen if cutting it to the screen changes nothing. The
        // overlay behind the popup is left out of this check.
        Assert.All(Gate!.Node.AllBelow<AnimatableButton>().Where(button => button is not BackgroundOverlay), button =>
            Assert.Equal(button.Node.Rect!.OnScreen, button.Node.Rect.OnScreen.Intersect(screen)));

        // Escape must give no answer at all: the list later holds just the one from the second
        // gate.
        Session.Input.PressKey(Key.Escape);
        Session.StepFor(0.1f);
        Ask(); // while it still fades
        Session.StepFor(0.3f);
        Type("1985");
        Assert.Equal([true], answers);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AMonkeyBreaksNothing()
    {
        // The fixed seed repeats the same taps in each run, so a failure can be repeated too.
        var random = new Random(5);
        for (var taps = 0; taps < 20 * 60; taps++)
        {
            // Asks 30 times in 1200 taps, whether or not a gate is still open. These answers are
            // dropped, so the list stays empty for the last check.
            if (taps % 40 == 0)
                ParentalGateManager.ShowPopup(_ => { });
            var place = new Vector2(random.Next(1920), random.Next(1080));
            Session.Input.Press(place);
            Session.Step();
            Session.Input.Release(place);
            Session.StepFor(2 / 60f);
        }
        Session.StepFor(1);
        // Closes a gate the taps may have left open, so that Ask starts afresh.
        Session.Input.PressKey(Key.Escape);
        Session.StepFor(2);
        Ask();
        Type("1985");
        Assert.Equal([true], answers);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AGateThatCouldNotBeLoadedIsTriedAgain()
    {
        var delivery = Session.Get<ContentDelivery>();
        delivery.Trouble = _ => DeliveryState.Failed;
        Ask();
        Assert.Null(Gate);
        delivery.Trouble = null;
        Ask();
        Type("1985");
        Assert.Equal([true], answers);
    }

    [Fact]
    public void WhatIsAskedForAtTheStartComesAlsoAfterTheSceneHasChanged()
    {
        var delivery = Session.Get<ContentDelivery>();
        delivery.Trouble = _ => DeliveryState.Loading;
        BufferingScreenManager.Show();
        // Shown twice but hidden once below: a single Hide has to be enough.
        BufferingScreenManager.Show();
        Session.Open("Next", _ => { });
        // The scene changes while the screen is still loading; it has to turn up among the kept
        // nodes once delivery works.
        Session.StepFor(0.2f);
        delivery.Trouble = null;
        Session.StepFor(0.2f);
        Assert.NotNull(Session.Kept.GetBelow<BufferingScreen>());
        BufferingScreenManager.Hide();
        Assert.Null(Session.Kept.GetBelow<BufferingScreen>());
        Session.StepFor(3);
        Assert.Empty(Errors);
    }
}
