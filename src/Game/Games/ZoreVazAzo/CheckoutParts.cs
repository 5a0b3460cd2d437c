/*
 * Turns the events of scanner and card reader into the progress and the end of the two parts, and
 * puts the card's transition between them. The parts subscribe in Initialize and then wait for
 * their device. TransitionController has to be set before the controller's Initialize, which
 * listens to it.
 */
namespace Activities.ZoreVazAzo;

public enum CheckoutPartType
{
    ItemsScanning = 0,
    CodeEntering = 1,
}

/// <summary>Over when the scanner has laughed at the last thing.</summary>
public sealed class ItemScanningPart : ActivityPartBase<CheckoutPartType>
{
    public required ItemScanner ItemScanner { get; init; }

    public override void Initialize()
    {
        // The third of five things gives 0.6. The total is read at each scan, not when
        // subscribing.
        ItemScanner.OnItemScanned += count => Progress = count / (float)ItemScanner.ItemsTotalCount;
        ItemScanner.OnSuccessScreenShown += Complete;
    }
}

/// <summary>Over when all is paid.</summary>
public sealed class CodeEnteringPart : ActivityPartBase<CheckoutPartType>
{
    private const float JoySeconds = 1.8f;

    public required CardReader CardReader { get; init; }

    public override void Initialize()
    {
        // The last step is to pay. What is wiped away was learnt all the same.
        CardReader.OnEntryChanged += count =>
        {
            // Four keys and the payment make five steps, so a count of 4 gives 0.8 and only the
            // correct code gives 1.
            Progress = MathF.Max(Progress, count / (CardReader.GeneratedCode.Count + 1f));
            Hint.NoteProgress();
        };
        CardReader.OnCorrectCodeEntered += () =>
        {
            Progress = 1;
            Motion.Pause(JoySeconds).Play(Complete);
        };
    }

    public void CountMistake() => MistakesCount++;
}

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
        // True comes back at once, though the part starts later, from StartNextPart. That one
        // calls the base directly, or the transition would begin again.
        TransitionController.StartTransition();
        return true;
    }

    private void StartNextPart() => base.TryStartNextPart();
}
