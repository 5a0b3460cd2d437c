/*
 * Follows the app from its launch through loading, failing and recovering, with scenes made of a
 * few lines each. Launch registers the given scenes together with the real bootloader and lets
 * that one choose the first scene. The constructor has subscribed to SceneOpened by then, so the
 * opened list shows the whole path, detours included. Failures are provoked in two ways: by scenes
 * that throw or never open the sheet, and by ContentDelivery.Trouble, which replaces the state of
 * a delivery.
 */
using Utility.UI;

namespace Wumbles.Game.Tests.Shell;

public sealed class SceneLoaderTests : GameTest
{
    private readonly List<string> opened = [];

    public SceneLoaderTests() => Session.SceneOpened += opened.Add;

    private void Launch(params SceneEntry[] entries)
    {
        // The bootloader is added to every set because recovery leads through it, not only the
        // launch.
        Start.Services(Session, [.. entries, new(Scenes.Bootloader, BootloaderScene.Build)]);
        SceneLoader.LoadBootloaderScene();
        Session.StepFor(0.5f);
    }

    [Fact]
    public void TheFirstStartOpensTheOnboarding()
    {
        Launch(new SceneEntry(Scenes.LandingScreen, _ => { }), new SceneEntry(Scenes.MainMenu, _ => { }));
        Assert.Equal(["Bootloader", "LandingScreen"], opened);
        SceneLoader.LoadScene(Scenes.MainMenu);
        Session.StepFor(0.2f);
        Assert.Equal("MainMenu", Session.SceneName);
        Assert.Empty(Errors);
    }

    [Fact]
    public void WithoutItsServicesTheAppBringsThemToLife()
    {
        // Start.Services hasn't been called here. The request for the menu must therefore lead
        // through the bootloader, and then ends in LandingScreen like any first start.
        SceneLoader.LoadScene(Scenes.MainMenu);
        Assert.True(Session.StepUntil(() => Session.SceneName == "LandingScreen", 2));
        Assert.Equal(["Bootloader", "LandingScreen"], opened);
        Assert.NotNull(LoadingScreen.Instance);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AFirstSceneThatAlwaysFailsEndsInAMessage()
    {
        Launch(new SceneEntry(Scenes.LandingScreen, _ => throw new InvalidOperationException("no card")));
        // Each failure of the first scene leads back to the bootloader. After the third launch the
        // loader gives up and shows TroubleScene, where it would otherwise go round forever.
        Session.StepFor(3);
        Assert.Equal(TroubleScene.Name, Session.SceneName);
        Assert.Equal(3, opened.Count(name => name == "Bootloader"));
    }

    /// <summary>Where a scene may break, each time behind the closed sheet.</summary>
    public static TheoryData<string, Action<Node>> BrokenScenes => new()
    {
        { "while it is built", _ => throw new InvalidOperationException("no picture") },
        { "before it opens the sheet", scene => scene.Add("Game").Add(new BreaksOnCreation()) },
        { "without an error", _ => { } },
    };

    [Theory]
    [MemberData(nameof(BrokenScenes), DisableDiscoveryEnumeration = true)]
    public void NoBrokenSceneLeavesTheSheetClosed(string moment, Action<Node> build)
    {
        // LandingScreen opens the sheet itself through OpensSheet. Were it as empty as in other
        // tests, the sheet would stay closed after the rescue as well.
        Launch(new SceneEntry(Scenes.LandingScreen, scene => scene.Add("Cards").Add(new OpensSheet())), new SceneEntry(Scenes.Tracing, build, SceneHome.Lumiva));
        // Notes a game as being played, so that the last assertion can tell that the failed load
        // has cleared it.
        PersistentActivityData.SetCurrentActivityData(new BaseActivityData { ActivityName = ActivityName.Tracing_Letters }, BranchName.Lumiva);
        LoadingScreen.TryShowLoadingScreen(() => SceneLoader.LoadScene(Scenes.Tracing));
        // Long enough for the scene that breaks without an error, where only the passing of time
        // can show that the sheet isn't going to open.
        Session.StepFor(20);
        Assert.Equal("LandingScreen", Session.SceneName);
        Assert.False(LoadingScreen.Instance!.IsLoadingScreenActive, moment);
        Assert.Equal(ActivityName.None, PersistentActivityData.LastPlayedActivityName); // nothing to celebrate
    }

    [Fact]
    public void ContentThatDoesNotComeLeadsBackToTheStart()
    {
        Launch(new SceneEntry(Scenes.LandingScreen, _ => { }), new SceneEntry(Scenes.Tracing, _ => { }, SceneHome.Lumiva));
        var delivery = Session.Get<ContentDelivery>();
        // The content stays on its way forever, neither arriving nor failing, so only a time limit
        // can end the wait.
        delivery.Trouble = _ => DeliveryState.Loading;
        SceneLoader.LoadScene(Scenes.Tracing);
        Session.StepFor(23);
        Assert.Equal("LandingScreen", Session.SceneName);
        // Two more seconds show that the return happened once and the abandoned load doesn't start
        // another.
        Session.StepFor(2);
        Assert.Equal(["Bootloader", "LandingScreen", "Bootloader", "LandingScreen"], opened);

        // With the trouble gone, the same scene must load: the failed attempt may not block later
        // ones.
        delivery.Trouble = null;
        SceneLoader.LoadScene(Scenes.Tracing);
        Session.StepFor(0.5f);
        Assert.Equal("Tracing", Session.SceneName);
        Assert.Equal(Scenes.Tracing, SceneLoader.Instance!.SceneInfo.CurrentActiveScene);
    }

    [Fact]
    public void ContentThatFailsAtOnceLeavesNoLoadBehind()
    {
        Launch(new SceneEntry(Scenes.LandingScreen, _ => { }), new SceneEntry(Scenes.Tracing, _ => { }, SceneHome.Lumiva));
        Session.Get<ContentDelivery>().Trouble = _ => DeliveryState.Failed;
        SceneLoader.LoadScene(Scenes.Tracing);
        var info = SceneLoader.Instance!.SceneInfo;
        // Stops at the very step in which the bootloader becomes active, before a later load could
        // cover up what the failed one left.
        Assert.True(Session.StepUntil(() => info.CurrentActiveScene == Scenes.Bootloader, 1));
        Assert.Equal(Scenes.None, info.CurrentLoadingScene);
    }

    [Fact]
    public void TheSheetStaysItsTimeAndOnlyTheLatestCallerIsAnswered()
    {
        Launch(new SceneEntry(Scenes.LandingScreen, _ => { }));
        List<string> answers = [];
        LoadingScreen.TryShowLoadingScreen(() => answers.Add("first"));
        Session.StepFor(0.5f);
        LoadingScreen.TryShowLoadingScreen(() => answers.Add("second"));
        // 2.4 seconds after the first call and 1.9 after the second nobody has been answered. At
        // 2.1 seconds after the second only that one is, and the first caller's action is dropped.
        Session.StepFor(1.9f);
        Assert.Empty(answers);
        Session.StepFor(0.2f);
        Assert.Equal(["second"], answers);
        LoadingScreen.TryHideLoadingScreen(null, () => answers.Add("open"));
        Session.StepFor(0.95f);
        Assert.Equal(["second", "open"], answers);
        Assert.False(LoadingScreen.Instance!.IsLoadingScreenActive);
    }

    /// <summary>
    /// Does what a finished scene does: opens the sheet as soon as it has been created.
    /// </summary>
    private sealed class OpensSheet : Component
    {
        protected override void OnCreated() => LoadingScreen.TryHideLoadingScreen();
    }

    /// <summary>
    /// Its error comes from a component's OnCreated, not from the body of the build delegate.
    /// </summary>
    private sealed class BreaksOnCreation : Component
    {
        protected override void OnCreated() => throw new InvalidOperationException("no level");
    }
}
