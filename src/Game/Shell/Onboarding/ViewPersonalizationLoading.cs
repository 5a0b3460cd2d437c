/*
 * Plays a timed list of steps on an onboarding card, holds the last one until a question about the
 * device is answered, then moves forward. Focus starts the Load routine, which drives the steps,
 * the progress bar and the confirmation window in turn. The window's handlers run outside that
 * routine and release it through confirmationReceived. The answer goes into saved data, so
 * IsKidsDevice can be read without a card.
 */
using MVC_PortraitNavigation.Base;
using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>Makes everything ready, step by step, and asks a last question on the way.</summary>
public sealed class ViewPersonalizationLoading : OnboardingView
{
    private const string KidsDeviceKey = "Is_Kids_Device";
    private const float INITIAL_DELAY = 0.6f;
    private const float ENDING_DELAY = 1.25f;
    private const float DELAY_BETWEEN_STEPS = 0.45f;
    private const float CONFIRMATION_DELAY_PERCENTAGE = 0.7f;

    private Routine? loadingCoroutine;
    private bool confirmationReceived;

    public required IReadOnlyList<PersonalizationStep> Steps { get; init; }

    public required PersonalizationProgress ProgressBar { get; init; }

    public required ConfirmationWindow ConfirmationWindow { get; init; }

    /// <summary>What is really made ready meanwhile.</summary>
    public Action? OnLoadingStarted { get; set; }

    public static bool IsKidsDevice
    {
        get => SavedData.GetIntOrDefault(KidsDeviceKey) == 1;
        private set => SavedData.SetInt(KidsDeviceKey, value ? 1 : 0);
    }

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        StartOver();
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        loadingCoroutine?.Stop(); // a card that is leaving asks nothing any more
    }

    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        // Two runs at once would both drive the steps and both trigger the forward action.
        loadingCoroutine?.Stop();
        StartOver();
        loadingCoroutine = Run(Load());
    }

    protected override void ReportFocus() => AnalyticsTracker.TrackPersonalizationStarted();

    protected override void ReportForward() => AnalyticsTracker.TrackPersonalizationEnd();

    // People come back to this card: all of it begins anew, the question too.
    private void StartOver()
    {
        foreach (var step in Steps)
            step.Initialize();
        ProgressBar.Initialize();
        ConfirmationWindow.CloseWindow();
        // Cleared after CloseWindow, so that a close handler from an earlier run, if that call
        // sets it off, can't leave it true and let Load skip the wait.
        confirmationReceived = false;
    }

    private IEnumerator<Wait?> Load()
    {
        yield return Wait.Seconds(INITIAL_DELAY);
        OnLoadingStarted?.Invoke();
        for (var i = 0; i < Steps.Count; i++)
        {
            var step = Steps[i];
            step.Node.Active = true;
            step.AnimateShowText();
            ProgressBar.UpdateProgress(step.StepValuePercentage, step.StepDuration);
            // Only the last step holds the question. With no steps the loop is skipped: nothing is
            // asked, and the card goes forward after 0.6 + 1.25 = 1.85 seconds.
            if (i + 1 < Steps.Count)
            {
                yield return Wait.Seconds(step.StepDuration);
            }
            else
            {
                // The step's duration is split around the question: of 2 seconds, 1.4 pass before
                // it and 0.6 after the answer.
                var untilQuestion = CONFIRMATION_DELAY_PERCENTAGE * step.StepDuration;
                yield return Wait.Seconds(untilQuestion);
                AskForDevice();
                yield return Wait.Until(() => confirmationReceived);
                AnalyticsTracker.TrackFinalQuestionAnswered();
                ProgressBar.ResumeProgressAnimation();
                yield return Wait.Seconds(step.StepDuration - untilQuestion);
            }
            step.AnimateShowCheckmark();
            yield return Wait.Seconds(DELAY_BETWEEN_STEPS);
        }
        yield return Wait.Seconds(ENDING_DELAY);
        // Cleared before going forward, so a DisableInteractivity that follows finds no routine to
        // stop, least of all the one still running here.
        loadingCoroutine = null;
        TriggerActionForward();
    }

    private void AskForDevice()
    {
        ConfirmationWindow.OnConfirmClicked = SetKidsDeviceTrue;
        ConfirmationWindow.OnWindowClose += SetKidsDeviceFalse;
        ConfirmationWindow.ShowMessage();
        // UpdateProgress was given the step's full duration, so without a pause the bar would run
        // on while the question is open.
        ProgressBar.PauseProgressAnimation();
        AnalyticsTracker.TrackFinalQuestionShow();
    }

    private void SetKidsDeviceTrue() => SetKidsDevice(true);

    private void SetKidsDeviceFalse() => SetKidsDevice(false);

    private void SetKidsDevice(bool isKidsDevice)
    {
        IsKidsDevice = isKidsDevice;
        confirmationReceived = true;
    }
}
