namespace Activities.ZoreVazAzo;

/// <summary>All that stands in the shop.</summary>
public sealed record Checkout(ZoreVazAzoDifficultyData Level, CheckoutItemsManager Items, ItemScanner Scanner, CardReader Reader, CodeEnteringPart Paying, CheckoutTransitionController Transition, WumbleNPCAnimator Cashier, CornerWumble CornerWumble);

/// <summary>First everything is scanned, then it is paid for with a code that a Wumble thinks of.</summary>
public sealed class ItemCheckoutActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<CheckoutPartType>, CheckoutPartType>
{
    private const string ItemScannedLabelSuffix = " item scanned";
    private const string CodeStepProgressedLabelSuffix = " code step progressed";
    private const float NarrationDelay = 0.25f;

    public Checkout Checkout { get; set; } = null!;

    private ZoreVazAzoDifficultyData Level => Checkout.Level;

    private WumbleNPCAnimator Cashier => Checkout.Cashier;

    private CornerWumble CornerWumble => Checkout.CornerWumble;

    protected override void Initialize()
    {
        base.Initialize();
        var (_, items, scanner, reader, paying, transition, _, _) = Checkout;
        items.Initialize(Level.ItemsToScanCount);
        scanner.ItemsTotalCount = items.InitializedItemsCount;
        scanner.OnItemScanned += HandleItemScanned;
        items.OnItemMovementStarted += () => scanner.TryShowSuccessScreen(() =>
        {
            NarrationRequests.GivePositiveFeedback();
            AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        });

        CornerWumble.Initialize([.. reader.GeneratedCode.Select(color => new CornerBubbleSlotData(CardReaderHint.Of(color).Picture(Level.UseShapes)))], revealAllSlots: false);
        transition.OnTransitionCompleted += StartCardReaderActivityStep;
        reader.OnButtonPressedIn += NameButton;
        reader.OnCodeStepProgressed += HandleCodeStepProgressed;
        reader.OnCodeStepProgressFailed += () =>
        {
            if (!Level.DisplayFullCode)
                CornerWumble.PlayDisapproveReaction();
        };
        reader.OnIncorrectCodeEntered += () =>
        {
            paying.CountMistake();
            CornerWumble.PlayDisapproveReaction();
            NarrationRequests.GiveNegativeFeedback(forcePlay: true);
        };
        reader.OnCorrectCodeEntered += CornerWumble.PlayHappyReaction;
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        Checkout.Items.BeginSpawnItems();
        PartsController.Begin();
    }

    protected override void HandleAllPartsCompleted()
    {
        Frame.EndScreen!.MakeRoom(1, 330, 0.8f)[0].Add(new TreeCopy { Of = Checkout.Items.Bag.Node });
        base.HandleAllPartsCompleted();
        CornerWumble.Hide();
    }

    private void HandleItemScanned(int count)
    {
        Cashier.PlayReaction(NPCResponseType.Success);
        NarrationRequests.AnnounceNumberSingle((NumberName)count, withDelay: true, NarrationDelay);
        TrackDropOffPoint(count + ItemScannedLabelSuffix);
    }

    private void StartCardReaderActivityStep()
    {
        Cashier.StopAllAnimations();
        CornerWumble.Show(() =>
        {
            if (Level.DisplayFullCode)
                CornerWumble.MindBubble.ShowAllSlots(fastReveal: false, HideCode);
            else
                CornerWumble.MindBubble.TryShowingNextSlot();
        });
        if (!Level.DisplayFullCode)
            Checkout.Reader.StartActivateCardReader();
    }

    private void HideCode()
    {
        Checkout.Reader.StartActivateCardReader();
        CornerWumble.MindBubble.HideSlotsAnimated(deactivateSlots: false, CornerWumble.MindBubble.ShowQuestionMark);
    }

    private void NameButton(CardReaderButtonType type)
    {
        if (Level.UseShapes)
            NarrationRequests.AnnounceColoredShape((ColorName)type, withDelay: true, delayDuration: NarrationDelay);
        else
            NarrationRequests.AnnounceColorSingle((ColorName)type, withDelay: true, NarrationDelay);
    }

    private void HandleCodeStepProgressed(int step)
    {
        if (!Level.DisplayFullCode)
        {
            CornerWumble.MindBubble.TryShowingNextSlot();
            CornerWumble.PlayApproveReaction();
        }
        TrackDropOffPoint(step + CodeStepProgressedLabelSuffix);
    }
}
