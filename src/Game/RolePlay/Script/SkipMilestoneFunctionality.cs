namespace Zudadezadar.Gameplay.Shared;

/// <param name="SkipButton">Rests until the scene is open again.</param>
public readonly record struct SkipMilestoneSettings(
    MilestoneSkipButton? SkipButton,
    MilestoneActionsController MilestoneSkipActionsController,
    MilestoneActionsController MilestoneActionsController,
    bool ShowTransitionScreen,
    bool EnableSkipButtonAfterSkip);

/// <summary>
/// Leaves a stage out: its steps are stopped as soon as the cover is closed, and others bring the scene into the state in which it
/// would have left it.
/// </summary>
public sealed class SkipMilestoneFunctionality(TransitionScreenManager? transitionScreen)
{
    private SkipMilestoneSettings settings;
    private Action? onSkipCompleted;

    /// <summary>From the request until the scene is in order.</summary>
    public bool IsSkipping => onSkipCompleted != null;

    public void SkipMilestoneRequest(SkipMilestoneSettings settings, Action onSkipCompleted)
    {
        (this.settings, this.onSkipCompleted) = (settings, onSkipCompleted);
        settings.SkipButton?.IsResting = true;
        if (settings.ShowTransitionScreen && transitionScreen != null)
            transitionScreen.FadeTransitionScreen(TransitionScreenFadeType.FadeIn, Skip);
        else
            Skip();
    }

    public void ForceStopMilestoneActions() => settings.MilestoneActionsController.StopMilestoneActions();

    private void Skip()
    {
        ForceStopMilestoneActions();
        // Before all that may have a say in it: the steps after a skip, or the next stage, can switch it off.
        settings.SkipButton?.IsSkipAllowed = settings.EnableSkipButtonAfterSkip;
        if (!settings.MilestoneSkipActionsController.StartMilestoneActions(SkipCompleted))
            SkipCompleted(); // nothing to bring in order
    }

    private void SkipCompleted()
    {
        var completed = onSkipCompleted;
        onSkipCompleted = null;
        completed?.Invoke();
        WaitAndDo.Instance.Run(WakeSkipButton());
    }

    private IEnumerator<Wait?> WakeSkipButton()
    {
        yield return Wait.Until(() => transitionScreen is not ({ OnScreen: true } or { IsFading: true }));
        settings.SkipButton?.IsResting = false;
    }
}
