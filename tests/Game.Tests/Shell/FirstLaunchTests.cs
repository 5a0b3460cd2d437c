/*
 * Walks from the logo through the onboarding to the menu, partly with a robot that plays by itself
 * and partly with single taps, keys and random touches. Begin sets up the services for a launch
 * and records the scenes that open; BeginAgain does the same after a relaunch, with the saved data
 * still there. OpenOnboarding goes straight to the landing screen for tests that need no logo. Tap
 * and Place find buttons by the name of their node.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using Wumbles.Shell.Logo;
using Wumbles.Shell.Onboarding;

namespace Wumbles.Game.Tests.Shell;

/// <summary>From the first picture to the menu.</summary>
public sealed class FirstLaunchTests : GameTest
{
    private const string Menu = nameof(Scenes.MainMenu);

    private readonly List<string> opened = [];

    public FirstLaunchTests() => Begin();

    private LandingScreenController Onboarding => Session.Scene.GetBelow<LandingScreenController>()!;

    /// <summary>
    /// Runs once per launch, since a relaunch needs its services, its listener and its end marker
    /// anew. The list is emptied so that it holds the scenes of the current launch alone.
    /// </summary>
    private void Begin()
    {
        opened.Clear();
        Session.SceneOpened += opened.Add;
        Start.Services(Session);
        // Placed under Kept and not in a scene, because the robot passes through several scenes
        // before it reaches the menu.
        Session.Kept.Add("End").Add(new MenuIsTheEnd());
    }

    private void BeginAgain()
    {
        Relaunch();
        Begin();
    }

    private void OpenOnboarding()
    {
        SceneLoader.LoadScene(Scenes.LandingScreen);
        Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.LandingScreen) && Session.Scene.IsAwake, 2));
        Session.StepFor(0.6f);
    }

    /// <summary>Or the page takes much of a core as long as it stands there.</summary>
    [Fact]
    public void NothingMovesWhileNobodyIsThere()
    {
        OpenOnboarding();
        Session.StepFor(5);
        // Each Look steps half a second before it reads, so two in a row compare different
        // moments. After 5 s the page must still be moving, and after more than 45 s without a
        // touch it must stand still.
        Assert.NotEqual(Look(), Look());
        Session.StepFor(40);
        Assert.Equal(Look(), Look());

        (Vector3, Vector3, float)[] Look()
        {
            Session.StepFor(0.5f);
            return [.. Session.Scene.AllBelow<UiImage>().Select(image => (image.Node.WorldPosition, image.Node.WorldScale, image.Alpha))];
        }
    }

    [Fact]
    public void TouchesAloneLeadFromTheLogoToTheMenuAndTheNextStartGoesStraightThere()
    {
        Session.Open(LogoScene.Name, LogoScene.Build);
        Assert.Null(new Robot(Session).Play(300));
        Assert.Equal([LogoScene.Name, "Bootloader", "LandingScreen", Menu], opened);
        Assert.False(Session.Screen.IsPortrait);
        Assert.Empty(Errors);

        // The first run completed the onboarding, so this launch must leave out LandingScreen. It
        // also gets just 20 seconds instead of 300.
        BeginAgain();
        Session.Open(LogoScene.Name, LogoScene.Build);
        Assert.Null(new Robot(Session).Play(20));
        Assert.Equal([LogoScene.Name, "Bootloader", Menu], opened);
    }

    [Fact]
    public void TheShorterWayLeadsToTheMenuToo()
    {
        // Saved before the relaunch, so that the new launch finds this variant when its services
        // start.
        SavedData.SetInt(ABTesting.KEY_AB_TEST_ID, 2);
        SavedData.SetInt(ABTesting.KEY_AB_TEST_VARIANT_ID, 2);
        BeginAgain();
        OpenOnboarding();
        // CardChanged tells of later changes only, so the card already showing is put in by hand.
        List<BaseView?> cards = [Onboarding.CurrentCard];
        Onboarding.CardChanged += _ => cards.Add(Onboarding.CurrentCard);
        Assert.Null(new Robot(Session).Play(60));
        Assert.Equal(["ViewIntro", "ViewInterestSelection", "ViewPersonalizationLoading", "ViewFinalStep"], cards.Select(card => card!.GetType().Name));
        Assert.True(LandingScreenController.HasCompletedOnboarding);
    }

    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.15f)]
    [InlineData(0.3f)]
    [InlineData(0.4f)]
    public void ADoubleTapNeverSkipsACard(float pause)
    {
        OpenOnboarding();
        List<int> cards = [];
        Onboarding.CardChanged += cards.Add;
        foreach (var button in new[] { "Start", "Age 4", "Next", "Yes", "A little", "Not yet", "Yes", "Yes" })
        {
            // On this card something has to be chosen before Next leads on.
            if (button == "Next")
                Tap("Space");
            // Looked up once and used for both taps, so the second one hits the same spot even if
            // another card has come there by then.
            var place = Place(button);
            Tap(place);
            Session.StepFor(pause);
            Tap(place);
            Session.StepFor(1);
        }
        // Eight buttons must give the cards 1 to 8, each once and in order. A second tap that got
        // through would add a number early and upset the rest.
        Assert.Equal(Enumerable.Range(1, 8), cards);
        Assert.IsType<ViewPersonalizationLoading>(Onboarding.CurrentCard);
    }

    [Fact]
    public void WhoComesBackIsAskedAgain()
    {
        OpenOnboarding();
        Onboarding.ShowView<ViewPersonalizationLoading>();
        Session.StepFor(5.5f);
        Tap("Confirm");
        Assert.True(ViewPersonalizationLoading.IsKidsDevice);
        Tap("Back");
        Session.StepFor(0.6f);
        Assert.IsType<ViewIntro>(Onboarding.CurrentCard);

        // On the second visit the progress must start from 0 again, and the earlier yes must not
        // count: after 30 s without an answer the card is still there.
        Onboarding.ShowView<ViewPersonalizationLoading>();
        Session.StepFor(0.5f);
        Assert.Equal(0, Session.Scene.GetBelow<PersonalizationProgress>()!.CurrentProgressInt);
        Session.StepFor(30);
        Assert.IsType<ViewPersonalizationLoading>(Onboarding.CurrentCard);
        Session.Input.PressKey(Key.Escape); // closes the question, which is an answer too
        Session.StepFor(0.1f);
        Assert.False(ViewPersonalizationLoading.IsKidsDevice);
        Session.StepFor(4);
        Assert.IsType<ViewBenefits>(Onboarding.CurrentCard);
        Assert.Empty(Errors);
    }

    [Fact]
    public void BackFromTheFirstCardOpensTheMenuButTheOnboardingComesAgain()
    {
        OpenOnboarding();
        Session.Input.PressKey(Key.Escape);
        Session.StepFor(0.5f);
        Assert.Equal(Menu, Session.SceneName);
        // Leaving early is not completing, so this flag has to stay false for the onboarding to
        // come again.
        Assert.False(LandingScreenController.HasCompletedOnboarding);
    }

    [Fact]
    public void AccountsLieBehindTheGate()
    {
        OpenOnboarding();
        Tap("Account");
        Session.StepFor(1);
        // The tap alone must not change the card; it does so only once the gate has been answered.
        Assert.IsType<ViewIntro>(Onboarding.CurrentCard);
        Session.Input.Type("1985");
        Session.StepFor(1);
        Assert.IsType<ViewSignIn>(Onboarding.CurrentCard);
    }

    [Fact]
    public void OnlyTheLastChosenAgeIsTicked()
    {
        OpenOnboarding();
        Tap("Start");
        Session.StepFor(1);
        // Choosing leads to the next card and Escape comes back to look at the ticks. Age 6 is
        // tapped twice because a second tap must not untick it, and Skip must clear the choice.
        foreach (var (tapped, ticked) in new[] { ("Age 4", "Age 4"), ("Age 6", "Age 6"), ("Age 6", "Age 6"), ("Skip", "") })
        {
            Tap(tapped);
            Session.StepFor(1);
            Session.Input.PressKey(Key.Escape);
            Session.StepFor(1);
            var ages = Assert.IsType<ViewAgeSelection>(Onboarding.CurrentCard).AgeButtons;
            // Joining the names checks the number as well: two ticked ages would run together into
            // one text, and none gives an empty one.
            Assert.Equal(ticked, string.Concat(ages.Where(age => age.IsSelected).Select(age => age.Node.Name)));
        }
    }

    [Fact]
    public void ALogoThatNeverMovesKeepsNobody()
    {
        Session.Open(LogoScene.Name, LogoScene.Build);
        // One step is needed before the skeleton can be found in the new scene and stopped.
        Session.Step();
        Session.Scene.GetBelow<SkeletonRenderer>()!.Speed = 0;
        Session.StepFor(9);
        Assert.Equal("LandingScreen", Session.SceneName);
    }

    /// <summary>Twenty taps a second, for a minute.</summary>
    [Theory]
    [InlineData(Scenes.NobiworksIntro, 1)]
    [InlineData(Scenes.LandingScreen, 2)]
    [InlineData(Scenes.LandingScreen, 3)]
    public void AMonkeyBreaksNothing(Scenes scene, int seed)
    {
        SceneLoader.LoadScene(scene);
        // A fixed seed gives the same taps in each run, so a failure can be repeated.
        var random = new Random(seed);
        // 1200 taps. With steps of 1/60 s each takes one step pressed and two released, which is
        // 0.05 s or twenty a second.
        for (var taps = 0; taps < 20 * 60; taps++)
        {
            var place = new Vector2(random.Next((int)Session.Screen.Width), random.Next((int)Session.Screen.Height));
            Session.Input.Press(place);
            Session.Step();
            Session.Input.Release(place);
            Session.StepFor(2 / 60f);
        }
        Session.StepFor(1);
        Session.Input.PressKey(Key.Escape); // a page may be open
        Session.StepFor(1);
        // Beyond raising no error, the random taps must leave a state from which the robot still
        // reaches the menu.
        Assert.Null(new Robot(Session).Play(200));
        Assert.Empty(Errors);
    }

    private void Tap(string button) => Tap(Place(button));

    /// <summary>
    /// Several cards have a button of the same name, such as Yes, so only those that can be touched
    /// count, and the last of them is taken. If there is none, Last throws and the test fails at
    /// once.
    /// </summary>
    private Vector2 Place(string button) =>
        RobotTouch.OnScreen(Session.Scene.AllBelow<AnimatableButton>().Last(candidate => candidate.Node.Name == button && candidate.Node.CanBeTouched()).Node);

    private sealed class MenuIsTheEnd : Component, IReachesEnd
    {
        public bool HasEnded => Session.SceneName == Menu && Session.Scene.IsAwake;
    }
}
