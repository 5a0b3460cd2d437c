using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>Asks what the child loves: several things, at least one.</summary>
public sealed class ViewInterestSelection : OnboardingView
{
    public required IReadOnlyList<SelectableButton> InterestButtons { get; init; }

    public required AppearingWumble AppearingWumble { get; init; }

    public List<SelectableButton> SelectedInterests { get; } = [];

    /// <summary>Without the mascot.</summary>
    public bool IsVersionB { get; set; }

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        foreach (var button in InterestButtons)
            button.SetToggleAction(HandleInterestButtonClicked);
        AppearingWumble.Initialize();
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        foreach (var button in InterestButtons)
            button.IsInteractive = true;
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        foreach (var button in InterestButtons)
            button.IsInteractive = false;
    }

    public override void TriggerActionForward()
    {
        if (SelectedInterests.Count > 0)
        {
            base.TriggerActionForward();
            return;
        }
        foreach (var button in InterestButtons)
            button.ShakeButton();
    }

    protected override void ReportFocus() => AnalyticsTracker.TrackInterestsShow();

    protected override void ReportForward() => AnalyticsTracker.TrackInterestsSelectedFlow();

    private void HandleInterestButtonClicked(SelectableButton button)
    {
        if (!AppearingWumble.HasAppeared && !IsVersionB)
            AppearingWumble.Appear();
        if (!SelectedInterests.Remove(button))
            SelectedInterests.Add(button);
    }
}
