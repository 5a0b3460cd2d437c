/*
 * Joins the things in the shop by their events and steers the activity from scanning to paying.
 * Initialize fills the belt and subscribes; ContinueInitializationNextFrame lets the items fall
 * and begins the first part. Once the transition is over, the corner Wumble appears. Either the
 * reader starts at once and the keys show up one by one, or LetRemember presents the whole code
 * first and the reader starts after it. Checkout has to be set before Initialize.
 */
namespace Activities.ZoreVazAzo;

/// <summary>First everything is scanned, then it is paid for with a code that a Wumble thinks of.</summary>
public sealed class ItemCheckoutActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<CheckoutPartType>, CheckoutPartType>
{
    private const string DropOffPointItemScannedLabelSuffix = " item scanned";
    private const string DropOffPointCodeStepProgressedLabelSuffix = " code step progressed";
    private const float NarrationDelay = 0.25f;
    private const float ShownSeconds = 0.7f; // each key of the code, at least

    public Checkout Checkout { get; set; } = null!;

    private ZoreVazAzoDifficultyData Level => Checkout.Level;

    private CheckoutWumbleAnimator Cashier => Checkout.Cashier;

    private CornerWumble CornerWumble => Checkout.CornerWumble;

    private CodeCloud Cloud => Checkout.Cloud;

    protected override void Initialize()
    {
        base.Initialize();
        // Taken apart by position, so a new order of parameters in Checkout has to be followed
        // here.
        var (_, items, scanner, reader, _, transition, _, customer, _, _) = Checkout;
        items.Initialize(Level.ItemsToScanCount);
        items.OnItemDragStart += Cashier.FollowTransform;
        items.OnItemReturned += Cashier.StopFollowingTransform;
        // Counts what was really made, so it has to come after items.Initialize. With
        // Level.ItemsToScanCount, one product without data would keep the scanning progress below
        // 1.
        scanner.ItemsTotalCount = items.InitializedItemsCount;
        scanner.OnItemScanned += OnItemScanned;
        scanner.OnItemScanned += TrackItemScannedDropOffPoints;
        items.OnItemMovementStarted += () => customer.PlayReaction(NPCResponseType.GoodChoice);
        items.OnItemMovementStarted += TryShowScannerSuccessScreen;

        InitializeCornerWumble();
        // The same event makes ItemCheckoutPartsController start the paying part.
        transition.OnTransitionCompleted += StartCardReaderActivityStep;
        reader.OnButtonPressedIn += key =>
        {
            NarrationRequests.StopCurrentNarration(); // as with numbers
            TryPlayColorVoiceover(key, NarrationDelay);
        };
        reader.OnCodeStepProgressed += OnCodeStepProgressed;
        reader.OnCodeStepProgressFailed += OnCodeStepProgressFailed;
        reader.OnIncorrectCodeEntered += OnIncorrectCodeEntered;
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        Checkout.Items.TryBeginSpawnItems();
        PartsController.Begin();
    }

    protected override void HandleAllPartsCompleted()
    {
        base.HandleAllPartsCompleted();
        CornerWumble.Hide();
    }

    private void InitializeCornerWumble()
    {
        CornerWumble.Initialize([], revealAllSlots: false); // its thoughts are the cloud's
        Checkout.Reader.OnCorrectCodeEntered += CornerWumble.PlayHappyReaction;
        // The cloud follows the entry by itself: a count of 2 shows the first three keys, ticks
        // two and lights the third.
        Checkout.Reader.OnEntryChanged += Cloud.MarkRight;
    }

    private void OnItemScanned(int count)
    {
        Cashier.PlaySuccessReaction();
        NarrationRequests.StopCurrentNarration(); // it would drown the number
        // The cast needs NumberName's values to be the numbers themselves.
        NarrationRequests.AnnounceNumberSingle((NumberName)count, withDelay: true, NarrationDelay);
    }

    private void TrackItemScannedDropOffPoints(int itemIndex) => TrackDropOffPoint(itemIndex + DropOffPointItemScannedLabelSuffix);

    private void TryShowScannerSuccessScreen() => Checkout.Scanner.TryShowSuccessScreen(static () =>
    {
        NarrationRequests.GivePositiveFeedback();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
    });

    private void StartCardReaderActivityStep()
    {
        Cashier.StopAllAnimations();
        CornerWumble.Show(OnWumbleShown);
        // If the whole code is to be remembered, the reader waits for OnCornerWumbleSlotsRevealed,
        // so nobody can type while the keys are still being named.
        if (!Level.DisplayFullCode)
            Checkout.Reader.StartActivateCardReader();
    }

    /// <summary>It thinks of the first key, or of all of them.</summary>
    private void OnWumbleShown()
    {
        if (Level.DisplayFullCode)
            Run(LetRemember());
        else if (Checkout.Reader.TypedCount == 0) // or somebody has guessed already
            Cloud.MarkRight(0);
    }

    /// <summary>The keys of the code are named one after the other, then they turn over.</summary>
    private IEnumerator<Wait?> LetRemember()
    {
        Cloud.ShowAll();
        yield return Wait.Seconds(ShownSeconds);
        // Whoever is still speaking finishes first, so that the first key's name stands alone.
        while (NarratorPlayer.IsAnyoneSpeaking)
            yield return null;
        for (var i = 0; i < Cloud.Cards.Count; i++)
        {
            // Each round has its own flag, which the end of the voice sets. The next key waits for
            // both the 0.7 seconds and the voice, so a name of 1.1 seconds holds it for about 1.1.
            // The callback has to come, or the code is never hidden and the reader never starts.
            var isNamed = false;
            Cloud.Cards[i].Hop();
            TryPlayColorVoiceover(Checkout.Reader.GeneratedCode[i], 0, () => isNamed = true);
            yield return Wait.Seconds(ShownSeconds);
            while (!isNamed)
                yield return null;
        }
        OnCornerWumbleSlotsRevealed();
    }

    private void OnCornerWumbleSlotsRevealed()
    {
        Cloud.HideAll();
        CornerWumble.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "EyesCovered", loop: false);
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Giggle"));
        Checkout.Reader.StartActivateCardReader();
        // All cards are shown by now and none is right yet, so this only lights the first one,
        // although it is turning face down.
        Cloud.MarkRight(0);
        Checkout.Paying.Hint.Rest(); // from now on one may think
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.ZoreVazAzo, "YourTurn"));
    }

    /// <summary>
    /// Key types are cast to ColorName, so both enums have to agree in their values. A delay of 0
    /// also switches withDelay off.
    /// </summary>
    private void TryPlayColorVoiceover(CardReaderButtonType type, float delay, Action? onComplete = null)
    {
        if (Level.UseShapes)
            NarrationRequests.AnnounceColoredShape((ColorName)type, withDelay: delay > 0, delayDuration: delay, onComplete: onComplete);
        else
            NarrationRequests.AnnounceColorSingle((ColorName)type, withDelay: delay > 0, delay, onComplete);
    }

    private void OnCodeStepProgressed(int step)
    {
        if (!Level.DisplayFullCode)
            CornerWumble.PlayApproveReaction();
        TrackDropOffPoint(step + DropOffPointCodeStepProgressedLabelSuffix);
    }

    private void OnCodeStepProgressFailed()
    {
        if (Level.DisplayFullCode)
        {
            // While the code is hidden, a wrong key isn't given away. The light just goes to the
            // place given by TypedCount, and the verdict waits for OnIncorrectCodeEntered.
            Cloud.LightCard(Checkout.Reader.TypedCount);
            return;
        }
        Cloud.Blink();
        Checkout.Reader.ShowFirstMistake();
        CornerWumble.PlayDisapproveReaction();
    }

    private void OnIncorrectCodeEntered()
    {
        // A wrong code counts as one mistake, however many of its keys were wrong.
        Checkout.Paying.CountMistake();
        for (var i = 0; i < Cloud.Cards.Count; i++)
        {
            // Each place is asked for itself, not only those before the first mistake. If 0, 2 and
            // 3 of four are right, these turn open and stay so, and only one is left to remember.
            if (Checkout.Reader.IsRight(i))
                Cloud.Find(i);
        }
        CornerWumble.PlayDisapproveReaction();
        NarrationRequests.GiveNegativeFeedback(forcePlay: true);
    }
}
