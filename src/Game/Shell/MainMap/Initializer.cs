/*
 * Runs the map from its first moment to the first touch. ValidAwake sets the camera and the links
 * to their starting state, OnStarted hides the loading screen and begins the intro, and
 * HandleIntroFinished hands the map over to the child.
 */
using Utility.UI;
using Wumbles.Shell;

namespace MainMap;

/// <summary>Opens the map: the camera comes down, the landmarks pop up, and only then they can be touched.</summary>
public sealed class Initializer : Singleton<Initializer>
{
    public required MainMapLinksController MainMapLinksController { get; init; }

    public required InfiniteScrollController InfiniteScrollController { get; init; }

    public required IntroSequence IntroSequence { get; init; }

    public required WumbleNPCManager NpcManager { get; init; }

    public SoundClip? BgMusic { get; init; }

    protected override void ValidAwake()
    {
        ScreenOrientationHelper.ForceLandscapeLeft();
        FrameRateManager.SetDefaultFrameRate();
        InitCamera();
        MainMapLinksController.Initialize();
        IntroSequence.Initialize();
        AudioController.TryInitialize();
    }

    protected override void OnStarted()
    {
        ScreenOrientationHelper.SetAutoLandscape();
        LoadingScreen.TryHideLoadingScreen();
        IntroSequence.BeginSequence(HandleIntroFinished);
        AudioController.TryPlayBackgroundMusic(BgMusic);
        NpcManager.Initialize();
    }

    private void InitCamera()
    {
        // The camera moves first, since Initialize looks for the segment nearest to it and lays
        // the neighbours beside that one.
        InfiniteScrollController.InitXPos = MainMapLinksController.GetLastPlayedActivityPositionX;
        InfiniteScrollController.Initialize();
    }

    private void HandleIntroFinished()
    {
        MainMapLinksController.EnableLinks();
        // Before the cards are revealed: the chosen link remembers the true given here, and its
        // RevealInfoCard passes it on.
        InfiniteScrollController.HighlightClosestSegmentActivityLink(true);
        InfiniteScrollController.RevealAllInfoCards();
        // Not before: until now nobody has looked after the landscape under the camera.
        InfiniteScrollController.CameraController.IsScrollingEnabled = true;
    }
}
