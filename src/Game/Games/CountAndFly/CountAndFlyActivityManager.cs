using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.CountAndFly;

/// <summary>Wumbles want to fly to a far place. At each stop some more come along, and the child counts how many there are now.</summary>
public sealed class CountAndFlyActivityManager : BaseActivityController<CountAndFlyActivityData>, IOffersTouches
{
    private bool trackedActivityEnd;

    public CountAndFlyEquationController EquationController { get; set; } = null!;

    public CountAndFlyGameplayController GameplayController { get; set; } = null!;

    public CountAndFlyIntroController IntroController { get; set; } = null!;

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (IsInitialized && IntroController.Envelope is { IsInteractive: true } letter)
            touches.Add(RobotTouch.Tap(letter.Node));
    }

    protected override void Initialize()
    {
        base.Initialize();
        GameplayController.HandleActivityEnd = HandleActivityEnd;
        EquationController.OnFailedGuess += () => MistakesCount++;
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        IntroController.Envelope.WaitForClick();
        NarrationRequests.AnnounceActivity(onComplete: PlayTutorialNarration);
    }

    protected override void TryPlayBackgroundMusic()
    {
        base.TryPlayBackgroundMusic();
        AudioController.TryPlayBackgroundAdditionalMusic(SoundClip.Find("music/FlyingHigh"));
    }

    protected override void HandleRestartButtonClicked()
    {
        TrackCompletedEquations();
        base.HandleRestartButtonClicked();
    }

    private void PlayTutorialNarration()
    {
        if (NarratorPlayer.TryConvertNarratorData(out CountAndFlyNarratorData? lines))
            NarrationRequests.RequestNarration(lines.TutorialIntroduction);
    }

    private void HandleActivityEnd()
    {
        TrackCompletedEquations();
        EndActivitySuccess();
    }

    private void TrackCompletedEquations()
    {
        if (!trackedActivityEnd)
            AnalyticsTracker.TrackCompletedEquationsOnFinishOrExit(ActivityData!.ActivityName, EquationController.CompletedRowIndex, EquationController.EquationLength);
        trackedActivityEnd = true;
    }
}
