using Wumbles.Engine.Testing;

namespace Activities.CountingBites;

/// <summary>The Wumble wants so many of one food after another, and eats what the child finds.</summary>
public sealed class CountingBitesController : BaseActivityController<CountingBitesData>, IOffersTouches
{
    private const string DropOffPointItemEatenLabelSuffix = " item eaten";
    private const float VoiceDelaySeconds = 0.25f;

    private static readonly Vector2 toHand = new(1.2f, -1.1f); // it comes from the lower right

    private CountingBitesNarratorData? convertedNarratorData;
    private Stack<IngredientData> stackedIngredients = new();
    private CornerBubbleSlotData[] cornerBubbleSlotData = [];
    private int totalBites; // kinds of food
    private int bitesEaten;
    private int ingredientIndex;
    private int mouthfuls; // on their way or being chewed
    private bool isQuestionAsked;
    private bool isFirstPieceShown;
    private int latestQuestion; // an answer makes a number of its own, so that the rest of the question stays unsaid

    public required CornerWumble CornerWumble { get; init; }

    public required CountingBitesPlate Plate { get; init; }

    public required WumbleArmsController ArmsController { get; init; }

    public required EatingEffect EatingEffect { get; init; }

    public required PoppingNumbers PoppingNumbers { get; init; }

    private IdleHint hint = null!;

    protected override void Initialize()
    {
        base.Initialize();
        if (CurrentDifficultyData == null)
            return;
        if (!TryConvertDifficultyData(out CountingBitesDifficultyData? difficulty))
        {
            LoadMainMap();
            return;
        }
        NarratorPlayer.TryConvertNarratorData(out convertedNarratorData);
        if (!IngredientsGenerator.TryGenerateIngredients(difficulty, ActivityData!.IngredientsDataset, out var ingredients))
        {
            Log.Error("Failed to generate ingredients! Check difficulty settings.");
            LoadMainMap();
            return;
        }
        PoppingNumbers.Initialize();
        hint = Node.Add(new IdleHint { Show = PointAtPiece, Remind = AskForIngredients, IsEnabled = false });
        InitializePlate(ingredients, difficulty);
        InitializeCornerWumble();
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        ArmsController.Initialize();
        hint.IsEnabled = true;
        NarrationRequests.AnnounceActivity(HintForCurrentIngredients);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsInitialized || HasEnded)
            return;
        foreach (var piece in Plate.Node.AllBelow<Ingredient>())
        {
            if (piece is { IsInteractive: true, IsTryingConsume: false })
                touches.Add(RobotTouch.Tap(piece.Node));
        }
    }

    private void InitializePlate(List<IngredientData> ingredients, CountingBitesDifficultyData difficulty)
    {
        ingredients.Shuffle();
        stackedIngredients = Plate.InitializePlate(ingredients, difficulty.MinBites, difficulty.MaxBites, HandleSingleIngredientConsumed, HandleSingleIngredientConsumeFailed);
        totalBites = ingredients.Count;
    }

    private void InitializeCornerWumble()
    {
        UpdateCornerBubbleSlotsData();
        CornerWumble.Initialize(cornerBubbleSlotData, revealAllSlots: true);
        CornerWumble.Show();
    }

    private void UpdateCornerWumbleHints()
    {
        UpdateCornerBubbleSlotsData();
        CornerWumble.ResetAllCheckmarks();
        CornerWumble.UpdateShowingSlots(cornerBubbleSlotData, animate: true);
    }

    /// <summary>A picture for each piece that is wanted.</summary>
    private void UpdateCornerBubbleSlotsData() =>
        cornerBubbleSlotData = [.. Enumerable.Repeat(new CornerBubbleSlotData(Plate.CurrentChosenIngredient!.IngredientSprite), Plate.GetChosenIngredientCount)];

    private void HandleSingleIngredientConsumeFailed(Ingredient piece)
    {
        if (Plate.GetChosenIngredientCount == 0)
        {
            piece.ShakeNo(); // all are found and the last one is being chewed: no mistake
            return;
        }
        MistakesCount++;
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/wrong"));
        piece.ShakeNo();
        CornerWumble.PlayDisapproveReaction();
        NarrationRequests.GiveNegativeFeedback();
    }

    private void HandleSingleIngredientConsumed(Ingredient piece)
    {
        bitesEaten++;
        hint.NoteProgress();
        latestQuestion++;
        HintHandManager.HideAllHints();
        // The child counts: whoever still explains the game would drown the number.
        NarrationRequests.StopCurrentNarration();
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/right"), pitch: 1 + ingredientIndex * 2 * NarrationRequests.SEMITONE_PITCH_CHANGE);
        CornerWumble.MindBubble.FinishSlots(); // or the tick would land among the pictures of the last wish
        CornerWumble.MindBubble.SetCheckmark(ingredientIndex, true);
        ingredientIndex++;
        CornerWumble.MindBubble.Slots[ingredientIndex - 1].Ordinal = ingredientIndex;
        if (mouthfuls == 0)
            CornerWumble.PlayApproveReaction(); // the end of a frown
        PoppingNumbers.ShowNumberIncrementAnim(ingredientIndex);
        NarrationRequests.AnnounceNumberSingle((NumberName)ingredientIndex, withDelay: true, VoiceDelaySeconds);
        if (piece.IsDragging) // brought by the child
        {
            mouthfuls++;
            EatingEffect.PlayEatingEffect(piece, Swallow);
            piece.Node.Destroy();
        }
        else if (ArmsController.TryReachTheObject(piece, () => EatingEffect.PlayEatingEffect(piece, Swallow)))
        {
            mouthfuls++;
            piece.Hop();
        }
        else
        {
            piece.Squish();
            CheckIngredientCount();
        }
        TrackDropOffPoint(bitesEaten + DropOffPointItemEatenLabelSuffix);
    }

    private void Swallow()
    {
        mouthfuls--;
        CheckIngredientCount();
    }

    // All are found and the last one is swallowed, whether an arm brought it or not.
    private void CheckIngredientCount()
    {
        if (Plate.GetChosenIngredientCount == 0 && mouthfuls == 0)
            HandleAllIngredientsConsumedOfType();
    }

    private void HandleAllIngredientsConsumedOfType()
    {
        stackedIngredients.Pop();
        PoppingNumbers.PopCurrentNumber();
        UpdateProgress(1 - (float)stackedIngredients.Count / totalBites);
        if (stackedIngredients.TryPeek(out var next))
        {
            ingredientIndex = 0;
            Plate.CurrentChosenIngredient = next;
            UpdateCornerWumbleHints();
            CornerWumble.PlayApproveReaction();
            NarrationRequests.GivePositiveFeedback(forcePlay: true, HintForCurrentIngredients);
        }
        else
        {
            hint.IsEnabled = false;
            CornerWumble.Hide();
            EndActivitySuccess(); // the praise comes with the end screen
        }
    }

    private void HintForCurrentIngredients()
    {
        var count = Plate.GetChosenIngredientCount;
        if (count == 0 || HasEnded)
            return; // the child was faster than the voice
        if (ingredientIndex == 0)
            PoppingNumbers.HintCurrentIngredientsCount(count);
        if (isQuestionAsked)
        {
            AskForIngredients();
        }
        else if (convertedNarratorData != null)
        {
            isQuestionAsked = true;
            NarrationRequests.RequestNarration(convertedNarratorData.CanYouFindQuestion, onComplete: AskForIngredients);
        }
    }

    private void AskForIngredients()
    {
        var wanted = Plate.CurrentChosenIngredient!.IngredientName;
        var count = Plate.GetChosenIngredientCount;
        if (count == 0 || NarratorPlayer.State != NarratorPlayer.NarratorState.NotPlaying)
            return; // all found, or the number is being said that the child has reached
        var question = ++latestQuestion;
        NarrationRequests.AnnounceNumberSentence((NumberName)count, delayDuration: VoiceDelaySeconds, onComplete: () =>
        {
            if (question == latestQuestion)
                NarrationRequests.AnnounceIngredient(wanted, pluralSound: count > 1, delayDuration: VoiceDelaySeconds, onComplete: ShowFirstPiece);
        });
    }

    // Who is here for the first time sees at once what to do.
    private void ShowFirstPiece()
    {
        if (isFirstPieceShown || CurrentLevel > 1 || bitesEaten > 0 || Session.Input.IdleSeconds < 1)
            return;
        isFirstPieceShown = true;
        hint.ShowNow();
    }

    private IHintHandController? PointAtPiece()
    {
        Ingredient[] pieces = [.. Plate.Node.AllBelow<Ingredient>().Where(static piece => !piece.IsTryingConsume)];
        var wanted = pieces.Where(piece => piece.IngredientData == Plate.CurrentChosenIngredient).MaxBy(RoomForHand);
        if (wanted == null)
            return null;
        wanted.Pulsate(1.15f, 4, 0.25f);
        return HintHandManager.HintTap(wanted.Node, 2);

        float RoomForHand(Ingredient piece) =>
            pieces.Where(other => other != piece).Select(other => Vector2.Distance(other.Home, piece.Home + toHand)).DefaultIfEmpty().Min();
    }
}
