using Wumbles.Engine.Testing;

namespace Activities.DozoViZeza;

/// <summary>One guest's wish is put onto its plate.</summary>
public sealed class ServeWumblePart : ActivityPartBase<DozoViZezaPartNames>, IOffersTouches
{
    private const float DelayBetweenParts = 1.25f;

    public required Kitchen Kitchen { get; init; }

    public required bool IsFirst { get; init; }

    private Wish Wish => Kitchen.Plate.Wish!;

    public override void Initialize() => Hint = new() { Target = WantedPieces, Goal = _ => Kitchen.Plate.Node, Remind = Remind };

    public override void Begin(Action<ActivityPartBase<DozoViZezaPartNames>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(Prepare());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress || !Kitchen.IsOpen)
            return;
        foreach (var container in Kitchen.Containers)
        {
            if (container.Next() is not { } piece)
                continue;
            touches.Add(RobotTouch.Drag(piece.Node, Kitchen.Plate.Node));
            touches.Add(RobotTouch.Tap(piece.Node));
        }
    }

    private IEnumerator<Wait?> Prepare()
    {
        if (!IsFirst) // who was there at the opening
            yield return Wait.For(Kitchen.Queue.ShiftQueue(Kitchen.Plate));
        Kitchen.DrawWish();
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/OrderBell"));
        Kitchen.Open(HandleIngredientAddAttempt);
        Hint.NoteProgress(); // there was nothing to do before
    }

    private void HandleIngredientAddAttempt(Ingredient piece, int count)
    {
        var guest = Kitchen.Queue.CurrentActiveWumble;
        if (count == 0)
        {
            MistakesCount++;
            guest?.PlayReaction(NPCResponseType.BadChoice);
            AudioController.TryPlaySound(SoundClip.Find("sounds/shared/wrong"));
            return;
        }
        Hint.NoteProgress();
        Kitchen.Bubble.SetItemAsAdded(piece.Food);
        NarrationRequests.StopCurrentNarration(); // it would drown the number
        NarrationRequests.AnnounceNumberSingle((NumberName)count, withDelay: false, 0.25f);
        if (!Wish.IsFulfilled)
        {
            guest?.PlayReaction(NPCResponseType.GoodChoice);
            return;
        }
        Progress = 1;
        Kitchen.Close();
        guest?.PlayReaction(NPCResponseType.Success);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        Run(Finish());
    }

    private IEnumerator<Wait?> Finish()
    {
        yield return Wait.Seconds(DelayBetweenParts);
        Kitchen.Bubble.ResetAndHide();
        Complete();
    }

    /// <summary>Its guest waves, too.</summary>
    private void Remind()
    {
        if (!Kitchen.IsOpen)
            return;
        Kitchen.Queue.CurrentActiveWumble?.MeetThePlayer();
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.DozoViZeza, "Reminder"));
    }

    private IEnumerable<Node> WantedPieces() => Kitchen.IsOpen
        ? Kitchen.Containers.Where(container => Wish.StillNeeded(container.Food) > 0).Select(static container => container.Next()?.Node).OfType<Node>()
        : [];
}
