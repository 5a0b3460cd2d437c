namespace Activities.ZoreVazAzo;

/// <summary>First all is scanned, then all is paid.</summary>
public sealed class ItemCheckoutPartsController : BasePartsController<ActivityPartBase<CheckoutPartType>, CheckoutPartType>
{
    public CheckoutTransitionController TransitionController { get; set; } = null!;

    public override void Initialize(Action<CheckoutPartType, int> onPartStarted, Action<CheckoutPartType, int> onPartCompleted, Action onAllPartsCompleted, BaseActivityData? activityData, BaseDifficultyData? difficultyData)
    {
        base.Initialize(onPartStarted, onPartCompleted, onAllPartsCompleted, activityData, difficultyData);
        TransitionController.OnTransitionCompleted += StartNextPart;
    }

    /// <summary>Between scanning and paying, the card comes.</summary>
    protected override bool TryStartNextPart()
    {
        if (!CanStartNextPart || IsFirstPart)
            return base.TryStartNextPart();
        TransitionController.StartTransition();
        return true;
    }

    private void StartNextPart() => base.TryStartNextPart();
}
