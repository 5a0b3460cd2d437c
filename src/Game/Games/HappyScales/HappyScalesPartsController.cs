namespace Activities.HappyScales;

/// <summary>One scale after the other slides in.</summary>
public sealed class HappyScalesPartsController : BasePartsController<ActivityPartBase<ScaleType>, ScaleType>
{
    private const float ScalesSwitchDelaySeconds = 1.25f;
    private const float LastLaughSeconds = 2;
    private const float NextFollowsSeconds = 0.3f;

    private Routine? scalesSwitchRoutine;

    public required CornerWumble CornerWumble { get; init; }

    public Action<ScaleType, int>? OnItemPlaced { get; set; }

    public Action<Direction>? OnBalancingScaleSideHeavier { get; set; }

    public Action? OnDigitalScaleOverweight { get; set; }

    public ItemWeighingPart CurrentPart => (ItemWeighingPart)ActivityParts[CurrentPartIndex];

    private IEnumerable<ItemWeighingPart> Parts => ActivityParts.Cast<ItemWeighingPart>();

    public override void Initialize(Action<ScaleType, int> onPartStarted, Action<ScaleType, int> onPartCompleted, Action onAllPartsCompleted, BaseActivityData? activityData, BaseDifficultyData? difficultyData)
    {
        base.Initialize(onPartStarted, onPartCompleted, onAllPartsCompleted, activityData, difficultyData);
        foreach (var scale in Parts.Select(part => part.ScaleController))
        {
            scale.OnItemOnPlate = (type, count) => OnItemPlaced?.Invoke(type, count);
            if (scale is DigitalScaleController digital)
            {
                digital.OnIncorrectWeightReached = NotifyDigitalScaleOverweight;
                digital.OnRight = CornerWumble.PlayApproveReaction; // or it would go on frowning at the right number
            }
            if (scale is BalancingScaleController balance)
                balance.OnSideHeavier = side => OnBalancingScaleSideHeavier?.Invoke(side);
        }
        InitializeCornerWumble();
    }

    /// <summary>It stands there from the beginning; the others slide in.</summary>
    public void ShowFirstScale()
    {
        CurrentPart.PartObjectEnabled = true;
        CurrentPart.ScaleController.MoveScaleToCenter(moveInstantly: true);
    }

    protected override bool TryStartNextPart()
    {
        if (!CanStartNextPart)
        {
            scalesSwitchRoutine = Run(After(LastLaughSeconds, () => base.TryStartNextPart()));
            return false;
        }
        if (IsFirstPart)
            return base.TryStartNextPart();
        StartSwitchScales();
        return true;
    }

    protected override void HandlePartStarted(ActivityPartBase<ScaleType> part)
    {
        if (!IsFirstPart)
            CornerWumble.MindBubble.Show();
        CornerWumble.MindBubble.TryShowingNextSlot(hidePrevious: true);
        base.HandlePartStarted(part);
    }

    protected override void HandlePartCompleted(ActivityPartBase<ScaleType> part)
    {
        CornerWumble.MindBubble.Hide();
        CornerWumble.PlayHappyReaction();
        if (!IsLastPart) // then the praise comes with the end screen
            NarrationRequests.GivePositiveFeedback();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        base.HandlePartCompleted(part);
    }

    private void InitializeCornerWumble()
    {
        CornerWumble.Initialize([.. Parts.Select(part => part.SlotData)], revealAllSlots: false, TryPlayCornerWumbleNumberVoiceOver);
        CornerWumble.Show();
    }

    private void StartSwitchScales()
    {
        scalesSwitchRoutine?.Stop();
        scalesSwitchRoutine = Run(After(ScalesSwitchDelaySeconds, SwitchScales));
    }

    private void SwitchScales()
    {
        var previous = (ItemWeighingPart)PreviousPart!;
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Transition01);
        previous.ScaleController.MoveScaleOffScreen(() => previous.PartObjectEnabled = false);
        scalesSwitchRoutine = Run(After(NextFollowsSeconds, () => // the table is hardly ever bare
        {
            CurrentPart.PartObjectEnabled = true;
            CurrentPart.ScaleController.MoveScaleToCenter(onMoveCompleted: () => base.TryStartNextPart());
        }));
    }

    private static IEnumerator<Wait?> After(float seconds, Action then)
    {
        yield return Wait.Seconds(seconds);
        then();
    }

    private void NotifyDigitalScaleOverweight()
    {
        CornerWumble.PlayDisapproveReaction();
        NarrationRequests.GiveNegativeFeedback();
        OnDigitalScaleOverweight?.Invoke();
    }

    // The balance is a picture, and pictures can't be counted.
    private static void TryPlayCornerWumbleNumberVoiceOver(string slotText)
    {
        if (int.TryParse(slotText, out var number))
            NarrationRequests.AnnounceNumberSingle((NumberName)number, withDelay: false, 0.25f);
    }
}
