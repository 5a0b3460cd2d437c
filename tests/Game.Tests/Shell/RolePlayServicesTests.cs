/*
 * Checks the ways by which other parts reach the app: links, the services handed to the role play
 * section, and the narrator's voice. The constructor starts the app with a small set of scenes
 * that are mostly empty, runs the launch to its end and only then lets a test begin. Scene names
 * gather in one list through SceneOpened, and the tests compare it with what they expected to
 * open.
 */
using Audio;
using Utility.UI;

namespace Wumbles.Game.Tests.Shell;

public sealed class RolePlayServicesTests : GameTest
{
    private readonly List<string> opened = [];

    public RolePlayServicesTests()
    {
        Session.SceneOpened += opened.Add;
        Start.Services(Session,
            [new(Scenes.Bootloader, BootloaderScene.Build), new(Scenes.LandingScreen, _ => { }), new(Scenes.MainMenu, _ => { }), new(Scenes.Tracing, _ => { }, SceneHome.Lumiva)]);
        // Has to be set before the bootloader runs. Without it a launch ends in LandingScreen, as
        // SceneLoaderTests shows.
        SavedData.SetInt("Onboarding_Completed", 1);
        SceneLoader.LoadBootloaderScene();
        Session.StepFor(0.5f);
        // Drops the scenes of the launch, so the list holds only what the test itself opens.
        opened.Clear();
    }

    /// <summary>Links come from outside: only games that exist and the menu may be opened.</summary>
    [Theory]
    [InlineData("wumbleslumiva://games/mainmenu", "MainMenu")]
    [InlineData("wumbleslumiva://games/Tracing/extra", "Tracing")]
    [InlineData("wumbleslumiva://x/13", "Tracing")]
    [InlineData("wumbleslumiva://Tracing", null)]
    [InlineData("wumbleslumiva://x/Garden", null)]
    [InlineData("wumbleslumiva://x/LandingScreen", null)]
    [InlineData("wumbleslumiva://x/-2", null)]
    [InlineData("wumbleslumiva://x/999", null)]
    [InlineData("wumbleslumiva://x/ShoppingList", null)]
    public void LinksOpenOnlyWhatTheyMay(string link, string? scene)
    {
        AppLinks.Follow(link);
        Session.StepFor(3); // a game comes behind the loading screen
        // No scene expected means that nothing at all opens: a refused link leaves the player
        // where he is, without an error.
        Assert.Equal(scene == null ? [] : [scene], opened);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheRolePlaySectionReachesTheApp()
    {
        Assert.True(Shared.Services.LoadingScreen!.TryShowLoadingScreen(() => Shared.Services.SceneLoader!.LoadMainMenuScene()));
        Session.StepFor(3);
        Assert.Equal(["MainMenu"], opened);
        Assert.True(Shared.Services.Audio!.IsMusicEnabled());
        // A keyword without a meaning for the app isn't thrown back at the caller but leaves a
        // warning that ends in its name.
        Shared.Services.Analytics!.TrackEvent(Shared.SharedAnalyticsEventKeyword.None, "category", null, null);
        Assert.Contains(Session.LogBook.Latest, entry => entry.Type == LogType.Warning && entry.Message.EndsWith(": None", StringComparison.Ordinal));
    }

    /// <summary>The scene plays on there, and its next line would break off in the middle.</summary>
    [Fact]
    public void NobodyBeginsToSpeakBehindTheClosingSheet()
    {
        Assert.True(Speaks());
        LoadingScreen.TryShowLoadingScreen(static () => SceneLoader.LoadScene(Scenes.MainMenu));
        // After one second the sheet is closing or closed and the narrator is refused. Two seconds
        // later the menu has come and he may speak again.
        Session.StepFor(1);
        Assert.False(Speaks());
        Session.StepFor(2);
        Assert.True(Speaks());

        static bool Speaks() => AudioController.TryPlayNarratorSound(SoundClip.Find("sounds/Transition01"), out _);
    }
}
