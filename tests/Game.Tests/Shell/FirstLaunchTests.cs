using Activities;
using MVC_PortraitNavigation.Base;
using Utility;
using Wumbles.Engine.Testing;
using Wumbles.Sdk;
using Wumbles.Shell;
using Wumbles.Shell.Logo;
using Wumbles.Shell.Onboarding;

namespace Wumbles.Game.Tests.Shell;

/// <summary>From the first picture to the menu.</summary>
public sealed class FirstLaunchTests : IDisposable
{
    private const string Menu = nameof(Scenes.MainMenu);

    private readonly string folder = Directory.CreateTempSubdirectory("first-launch").FullName;
    private readonly List<string> opened = [];
    private Session session;

    public FirstLaunchTests() => session = NewSession();

    public void Dispose()
    {
        session.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private LandingScreenController Onboarding => session.Scene.GetBelow<LandingScreenController>()!;

    private IEnumerable<string> Errors => session.LogBook.Latest
        .Where(entry => entry.Type is LogType.Error or LogType.Exception).Select(entry => entry.Message);

    private Session NewSession()
    {
        opened.Clear();
        var next = new Session(new() { DataFolder = folder });
        next.SceneOpened += opened.Add;
        Start.Services(next);
        next.Kept.Add("End").Add(new MenuIsTheEnd());
        return next;
    }

    private void OpenOnboarding()
    {
        SceneLoader.LoadScene(Scenes.LandingScreen);
        Assert.True(session.StepUntil(() => session.SceneName == nameof(Scenes.LandingScreen) && session.Scene.IsAwake, 2));
        session.StepFor(0.6f);
    }

    [Fact]
    public void TouchesAloneLeadFromTheLogoToTheMenuAndTheNextStartGoesStraightThere()
    {
        session.Open(LogoScene.Name, LogoScene.Build);
        Assert.Null(new Robot(session).Play(300));
        Assert.Equal([LogoScene.Name, "Bootloader", "LandingScreen", Menu], opened);
        Assert.False(session.Screen.IsPortrait);
        Assert.Empty(Errors);

        session.Dispose();
        session = NewSession();
        session.Open(LogoScene.Name, LogoScene.Build);
        Assert.Null(new Robot(session).Play(20));
        Assert.Equal([LogoScene.Name, "Bootloader", Menu], opened);
    }

    [Fact]
    public void TheShorterWayLeadsToTheMenuToo()
    {
        SavedData.SetInt(ABTesting.KEY_AB_TEST_ID, 2);
        SavedData.SetInt(ABTesting.KEY_AB_TEST_VARIANT_ID, 2);
        session.Dispose();
        session = NewSession();
        OpenOnboarding();
        List<BaseView?> cards = [Onboarding.CurrentCard];
        Onboarding.CardChanged += _ => cards.Add(Onboarding.CurrentCard);
        Assert.Null(new Robot(session).Play(60));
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
            if (button == "Next")
                Tap("Space");
            var place = Place(button);
            Tap(place);
            session.StepFor(pause);
            Tap(place);
            session.StepFor(1);
        }
        Assert.Equal(Enumerable.Range(1, 8), cards);
        Assert.IsType<ViewPersonalizationLoading>(Onboarding.CurrentCard);
    }

    [Fact]
    public void WhoComesBackIsAskedAgain()
    {
        OpenOnboarding();
        Onboarding.ShowView<ViewPersonalizationLoading>();
        session.StepFor(5.5f);
        Tap("Confirm");
        Assert.True(ViewPersonalizationLoading.IsKidsDevice);
        Tap("Back");
        session.StepFor(0.6f);
        Assert.IsType<ViewIntro>(Onboarding.CurrentCard);

        Onboarding.ShowView<ViewPersonalizationLoading>();
        session.StepFor(0.5f);
        Assert.Equal(0, session.Scene.GetBelow<PersonalizationProgress>()!.CurrentProgressInt);
        session.StepFor(30);
        Assert.IsType<ViewPersonalizationLoading>(Onboarding.CurrentCard);
        session.Input.PressKey(Key.Escape); // closes the question, which is an answer too
        session.StepFor(0.1f);
        Assert.False(ViewPersonalizationLoading.IsKidsDevice);
        session.StepFor(4);
        Assert.IsType<ViewBenefits>(Onboarding.CurrentCard);
        Assert.Empty(Errors);
    }

    [Fact]
    public void BackFromTheFirstCardOpensTheMenuButTheOnboardingComesAgain()
    {
        OpenOnboarding();
        session.Input.PressKey(Key.Escape);
        session.StepFor(0.5f);
        Assert.Equal(Menu, session.SceneName);
        Assert.False(LandingScreenController.HasCompletedOnboarding);
    }

    [Fact]
    public void ALogoThatNeverMovesKeepsNobody()
    {
        session.Open(LogoScene.Name, LogoScene.Build);
        session.Step();
        session.Scene.GetBelow<SkeletonRenderer>()!.Speed = 0;
        session.StepFor(9);
        Assert.Equal("LandingScreen", session.SceneName);
    }

    /// <summary>Twenty taps a second, for a minute.</summary>
    [Theory]
    [InlineData(Scenes.NobiworksIntro, 1)]
    [InlineData(Scenes.LandingScreen, 2)]
    [InlineData(Scenes.LandingScreen, 3)]
    public void AMonkeyBreaksNothing(Scenes scene, int seed)
    {
        SceneLoader.LoadScene(scene);
        var random = new Random(seed);
        for (var taps = 0; taps < 20 * 60; taps++)
        {
            var place = new Vector2(random.Next((int)session.Screen.Width), random.Next((int)session.Screen.Height));
            session.Input.Press(place);
            session.Step();
            session.Input.Release(place);
            session.StepFor(2 / 60f);
        }
        session.StepFor(1);
        session.Input.PressKey(Key.Escape); // a page may be open
        session.StepFor(1);
        Assert.Null(new Robot(session).Play(200));
        Assert.Empty(Errors);
    }

    private void Tap(string button) => Tap(Place(button));

    private void Tap(Vector2 place)
    {
        session.Input.Press(place);
        session.StepFor(0.05f);
        session.Input.Release(place);
        session.StepFor(0.05f);
    }

    private Vector2 Place(string button) =>
        RobotTouch.OnScreen(session.Scene.AllBelow<AnimatableButton>().Last(candidate => candidate.Node.Name == button && candidate.Node.CanBeTouched()).Node);

    private sealed class MenuIsTheEnd : Component, IReachesEnd
    {
        public bool HasEnded => Session.SceneName == Menu && Session.Scene.IsAwake;
    }
}
