/*
 * Lets several interests be picked and keeps the way forward closed until there is at least one.
 * Each tap adds a button to SelectedInterests or takes it out, and the look of the forward button
 * follows the count. The first tap also brings up the Wumble, unless IsVersionB is set.
 */
using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>Asks what the child loves: several things, at least one.</summary>
public sealed class ViewInterestSelection : OnboardingView
{
    private const float PaleAlpha = 0.45f;

    private UiGroup forwardLook = null!;
    private Tween forwardFade;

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
        // Starts pale to match the empty selection. The tap handler fades this group, so
        // Initialize has to run before the first tap.
        forwardLook = ForwardButton!.Node.Add(new UiGroup { FadesAsOne = true, Alpha = PaleAlpha });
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
        // Checked ahead of the base, which would mark the card as left. With nothing chosen it
        // stays answerable, and the shaking buttons show where a tap is needed.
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
        // Remove tells whether the button was in the list, so one call both asks and takes it out.
        // Tapping A, B and A again leaves only B.
        if (!SelectedInterests.Remove(button))
            SelectedInterests.Add(button);
        // Pale as long as it leads nowhere.
        var alpha = SelectedInterests.Count > 0 ? 1 : PaleAlpha;
        // Fades from the present alpha, so quick taps do not make it jump.
        NodeMotions.Between(this, 0.2f, Ease.OutSine, () => forwardLook.Alpha, alpha, value => forwardLook.Alpha = value).Play(ref forwardFade);
    }
}
