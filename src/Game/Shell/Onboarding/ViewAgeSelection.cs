/*
 * Takes one answer, from the age buttons or the skip button, and then leaves the card. An age
 * button stores its text and goes on after a short delay, while skipping stores a fixed word and
 * goes on at once. Both end in TriggerActionForward, where the base class refuses a second answer
 * until interactivity is enabled again.
 */
using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>Asks how old the child is. One tap answers.</summary>
public sealed class ViewAgeSelection : OnboardingView
{
    private const float FORWARD_DELAY = 0.25f;
    private const string SKIPPED_ANSWER = "Skipped";

    public required IReadOnlyList<SelectableButton> AgeButtons { get; init; }

    public required AnimatableButton SkipButton { get; init; }

    /// <summary>Kept for as long as the onboarding lasts, and nowhere else.</summary>
    public string SelectedAnswer { get; private set; } = "";

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        foreach (var button in AgeButtons)
            button.SetToggleAction(HandleAgeButtonClicked);
        SkipButton.AddTriggerAction(HandleSkipButtonClicked);
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        SetAnswersInteractive(true);
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        SetAnswersInteractive(false);
    }

    public override void ResetViewData()
    {
        foreach (var button in AgeButtons)
            button.IsSelected = false;
        SelectedAnswer = "";
    }

    /// <summary>
    /// The base calls this on each focus, so coming back to the card reports it again.
    /// </summary>
    protected override void ReportFocus() => AnalyticsTracker.TrackUserAgeShow();

    protected override void ReportForward() => AnalyticsTracker.TrackUserAgeSelectedFlow();

    private void HandleAgeButtonClicked(SelectableButton button)
    {
        SelectedAnswer = button.ButtonText;
        foreach (var age in AgeButtons)
            age.IsSelected = age == button; // who comes back sees what was chosen, and may choose it again
        // Locks the answers during the delay, or a second tap could change the choice and start
        // another GoOn.
        DisableInteractivity();
        Run(GoOn());
    }

    private IEnumerator<Wait?> GoOn()
    {
        yield return Wait.Seconds(FORWARD_DELAY);
        // Does nothing if the card has lost its focus during the wait.
        TriggerActionForward();
    }

    private void HandleSkipButtonClicked()
    {
        // Must come before the assignment, since it clears SelectedAnswer. It also takes away the
        // mark of an age chosen on an earlier visit.
        ResetViewData();
        SelectedAnswer = SKIPPED_ANSWER;
        TriggerActionForward();
    }

    private void SetAnswersInteractive(bool interactive)
    {
        SkipButton.IsInteractive = interactive;
        foreach (var button in AgeButtons)
            button.IsInteractive = interactive;
    }
}
