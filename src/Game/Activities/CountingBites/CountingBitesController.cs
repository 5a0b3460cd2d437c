/*
 * Runs a game in which the child taps the pieces of one wanted food until none is left, then of
 * the next. Initialize generates the ingredients, hands them to the plate with two callbacks and
 * shows the wanted pieces in the Wumble's bubble. A right piece is ticked, counted aloud and
 * fetched by an arm if one can reach it; CheckIngredientCount then decides whether the food is
 * finished. HandleAllIngredientsConsumedOfType moves to the next food on stackedIngredients or
 * ends the activity.
 */
using Audio;
using Utility;
using Wumbles.Engine.Testing;

namespace Activities.CountingBites;

/// <summary>The Wumble wants so many of one food after another, and eats what the child finds.</summary>
public sealed class CountingBitesController : BaseActivityController<CountingBitesData>, IOffersTouches
{
    private const string DropOffPointItemEatenLabelSuffix = " item eaten";
    private const float VoiceDelaySeconds = 0.25f;

    private CountingBitesNarratorData? convertedNarratorData;
    /// <summary>
    /// The foods still to be finished, with the current one on top. It is popped only when all its
    /// pieces are eaten.
    /// </summary>
    private Stack<IngredientData> stackedIngredients = new();
    private int totalBites;
    private int bitesEaten;
    /// <summary>
    /// Pieces of the current food eaten so far, and so also the bubble slot that gets the next
    /// tick. It starts again at 0 with each food, while bitesEaten runs on.
    /// </summary>
    private int ingredientIndex;
    private bool isValidatingIngredientCount;
    private bool isQuestionAsked;

    public required CornerWumble CornerWumble { get; init; }

    public required CountingBitesPlate Plate { get; init; }

    public required WumbleArmsController ArmsController { get; init; }

    public required EatingEffect EatingEffect { get; init; }

    public required PoppingNumbers PoppingNumbers { get; init; }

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
        // The result is not checked: without narrator data the game goes on and
        // HintForCurrentIngredients leaves out the spoken question.
        NarratorPlayer.TryConvertNarratorData(out convertedNarratorData);
        if (!IngredientsGenerator.TryGenerateIngredients(difficulty, ActivityData!.IngredientsDataset, out var ingredients))
        {
            Log.Error("Failed to generate ingredients! Check difficulty settings.");
            LoadMainMap();
            return;
        }
        PoppingNumbers.Initialize();
        ingredients.Shuffle();
        stackedIngredients = Plate.InitializePlate(ingredients, difficulty.MinBites, difficulty.MaxBites, HandleSingleIngredientConsumed, HandleSingleIngredientConsumeFailed);
        totalBites = ingredients.Count;
        // The plate must be set up first, because WantedSlots reads its chosen ingredient and
        // count.
        CornerWumble.Initialize(WantedSlots(), revealAllSlots: true);
        CornerWumble.Show();
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        ArmsController.Initialize();
        NarrationRequests.AnnounceActivity(HintForCurrentIngredients);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsInitialized || HasEnded)
            return;
        // Offers just the pieces that can be tapped and are not already on their way to being
        // eaten.
        foreach (var piece in Plate.Node.AllBelow<Ingredient>())
        {
            if (piece is { IsInteractive: true, IsTryingConsume: false })
                touches.Add(RobotTouch.Tap(piece.Node));
        }
    }

    private void HandleSingleIngredientConsumeFailed(Ingredient piece)
    {
        MistakesCount++;
        piece.ShakeNo();
        CornerWumble.PlayDisapproveReaction();
        NarrationRequests.GiveNegativeFeedback();
    }

    private void HandleSingleIngredientConsumed(Ingredient piece)
    {
        bitesEaten++;
        // The index is used before it is raised, the number after: the third piece ticks slot 2,
        // then 3 is shown and spoken.
        CornerWumble.MindBubble.SetCheckmark(ingredientIndex, true);
        ingredientIndex++;
        PoppingNumbers.ShowNumberIncrementAnim(ingredientIndex);
        NarrationRequests.AnnounceNumberSingle((NumberName)ingredientIndex, withDelay: true, VoiceDelaySeconds);
        var color = piece.IngredientData!.BgColor;
        // If an arm takes the piece, the check waits until it has arrived. If none can, the piece
        // is squished and the check follows at once.
        if (!ArmsController.TryReachTheObject(piece, () =>
        {
            EatingEffect.PlayEatingEffect(color);
            CheckIngredientCount();
        }))
        {
            piece.Squish();
            CheckIngredientCount();
        }
        TrackDropOffPoint(bitesEaten + DropOffPointItemEatenLabelSuffix);
    }

    // All are found and the last one is swallowed, whether an arm brought it or not.
    private void CheckIngredientCount()
    {
        if (Plate.GetChosenIngredientCount > 0 || ArmsController.IsAnyCarrying || isValidatingIngredientCount)
            return;
        // Keeps a second arriving piece from finishing the same food again. It is cleared once the
        // next food is chosen, and stays set after the last one.
        isValidatingIngredientCount = true;
        HandleAllIngredientsConsumedOfType();
    }

    private void HandleAllIngredientsConsumedOfType()
    {
        stackedIngredients.Pop();
        PoppingNumbers.PopCurrentNumber();
        // With 4 ingredients generated and 3 left on the stack, progress is 1 - 3/4 = 0.25.
        UpdateProgress(1 - (float)stackedIngredients.Count / totalBites);
        if (stackedIngredients.TryPeek(out var next))
        {
            ingredientIndex = 0;
            // Must come before WantedSlots, which would otherwise list the finished food.
            Plate.CurrentChosenIngredient = next;
            isValidatingIngredientCount = false;
            // Ticks go before the new data comes, because a ticked slot keeps its picture hidden.
            CornerWumble.ResetAllCheckmarks();
            CornerWumble.UpdateShowingSlots(WantedSlots(), animate: true);
            CornerWumble.PlayApproveReaction();
            NarrationRequests.GivePositiveFeedback(forcePlay: true, HintForCurrentIngredients);
        }
        else
        {
            CornerWumble.Hide();
            NarrationRequests.GivePositiveFeedback(forcePlay: true);
            EndActivitySuccess();
        }
    }

    /// <summary>A picture for each piece that is wanted.</summary>
    private CornerBubbleSlotData[] WantedSlots() =>
        [.. Enumerable.Repeat(new CornerBubbleSlotData(Plate.CurrentChosenIngredient!.IngredientSprite), Plate.GetChosenIngredientCount)];

    private void HintForCurrentIngredients()
    {
        var count = Plate.GetChosenIngredientCount;
        if (count == 0 || HasEnded)
            return; // the child was faster than the voice
        // The count is hinted only while no piece of this food has been eaten.
        if (ingredientIndex == 0)
            PoppingNumbers.HintCurrentIngredientsCount(count);
        if (convertedNarratorData == null)
            return;
        if (isQuestionAsked)
        {
            AskForIngredients();
            return;
        }
        // The full question is asked once per game; later foods go straight to number and name.
        isQuestionAsked = true;
        NarrationRequests.RequestNarration(convertedNarratorData.CanYouFindQuestion, onComplete: AskForIngredients);
    }

    private void AskForIngredients()
    {
        var wanted = Plate.CurrentChosenIngredient!.IngredientName;
        // Counted anew, since the child may have eaten some during the question. Number and plural
        // then use this same count, so the two parts of the sentence agree even if another piece
        // goes in between.
        var count = Plate.GetChosenIngredientCount;
        if (count > 0)
            NarrationRequests.AnnounceNumberSentence((NumberName)count, delayDuration: VoiceDelaySeconds, onComplete: () => NarrationRequests.AnnounceIngredient(wanted, pluralSound: count > 1, delayDuration: VoiceDelaySeconds));
    }
}
