/*
 * Runs the part of the game in which the child fills one guest's plate. Begin hands the plate a
 * callback, and each attempt to add a piece arrives in HandleIngredientAddAttempt with a count: 0
 * is a mistake, any other number is marked in the bubble and spoken. Once the plate is prepared,
 * the progress is set to 1 and Finish completes the part after a pause.
 */
using Wumbles.Engine.Testing;

namespace Activities.DozoViZeza;

/// <summary>One guest's wish is put onto its plate.</summary>
public sealed class ServeWumblePart : GuidedPart<DozoViZezaPartNames>
{
    private const float DelayBetweenParts = 1.25f;

    public required Plate PlateRef { get; init; }

    public required WishBubble WishBubble { get; init; }

    public required ContainersController ContainersController { get; init; }

    public required QueueController QueueController { get; init; }

    public override void Begin(Action<ActivityPartBase<DozoViZezaPartNames>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        PlateRef.SetCallbackOfAddAttempt(HandleIngredientAddAttempt);
    }

    /// <summary>Also from bowls with food that isn't wanted.</summary>
    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress || !ContainersController.AreControlsEnabled)
            return;
        foreach (var container in ContainersController.SpawnedContainers)
        {
            // An empty bowl has no next piece and offers nothing.
            if (container.Next() is not { } piece)
                continue;
            touches.Add(RobotTouch.Drag(piece.Node, PlateRef.Node));
            touches.Add(RobotTouch.Tap(piece.Node));
        }
    }

    protected override IEnumerable<Chore> FindChores()
    {
        foreach (var container in ContainersController.SpawnedContainers)
        {
            // Without a wish the comparison with null is false, so there are no chores; a food
            // whose amount has come down to 0 drops out the same way.
            if (PlateRef.Wish?.NeededIngredients.GetValueOrDefault(container.Food) > 0 && container.Next() is { } piece)
                yield return new(piece.Node, PlateRef.Glow); // the plate itself also takes what is let go before its guest
        }
    }

    /// <summary>Its guest waves, too.</summary>
    protected override void Remind()
    {
        if (!ContainersController.AreControlsEnabled)
            return;
        // Nobody waves if no guest is at the counter, but the reminder is still spoken.
        QueueController.CurrentActiveWumble?.MeetThePlayer();
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.DozoViZeza, "Reminder"));
    }

    private void HandleIngredientAddAttempt(Ingredient piece, int count)
    {
        var guest = QueueController.CurrentActiveWumble;
        // True for a food that was never wished for and for one whose amount has been counted down
        // to 0.
        if (PlateRef.Wish!.NeededIngredients.GetValueOrDefault(piece.Food) == 0)
            Session.Input.IgnoreSecondTap(); // one more of it would be a mistake that nobody meant
        if (count == 0)
        {
            MistakesCount++;
            return;
        }
        Hint.NoteProgress();
        WishBubble.SetItemAsAdded(piece.Food);
        NarrationRequests.StopCurrentNarration(); // it would drown the number
        NarrationRequests.AnnounceNumberSingle((NumberName)count, withDelay: false, 0.25f);
        // Pieces are still missing: a short praise, and the part goes on.
        if (!PlateRef.IsPlatePrepared)
        {
            guest?.PlayReaction(NPCResponseType.GoodChoice);
            return;
        }
        Progress = 1;
        guest?.PlayReaction(NPCResponseType.Success);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        // Completing is put off by 1.25 seconds, which leaves the guest's joy and the sound some
        // time.
        Run(Finish());
    }

    private IEnumerator<Wait?> Finish()
    {
        yield return Wait.Seconds(DelayBetweenParts);
        Complete();
    }
}
