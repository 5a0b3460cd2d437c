namespace Activities.HappyScales;

/// <summary>One scale after the other slides in.</summary>
public sealed class HappyScalesPartsController : BasePartsController<ActivityPartBase<ScaleType>, ScaleType>
{
    private const float ScalesSwitchDelaySeconds = 1.25f;
    private const float LastLaughSeconds = 2;

    private Routine? scalesSwitchRoutine;

    public required CornerWumble CornerWumble { get; init; }

    /// <summary>A part for each, in this order.</summary>
    public IReadOnlyList<ScaleType> ScaleTypes { get; init; } = [ScaleType.DigitalScale, ScaleType.BalancingScale, ScaleType.DigitalScale, ScaleType.BalancingScale];

    public event Action<ScaleType, int>? OnItemPlaced;

    public event Action<Direction>? OnBalancingScaleSideHeavier;

    public event Action? OnDigitalScaleOverweight;

    private IEnumerable<ItemWeighingPart> Parts => ActivityParts.OfType<ItemWeighingPart>();

    /// <summary>Makes these the only listeners.</summary>
    public void AddTriggerActions(Action<ScaleType, int> onItemPlaced, Action<Direction> onBalancingScaleSideHeavier, Action onDigitalScaleOverweight) =>
        (OnItemPlaced, OnBalancingScaleSideHeavier, OnDigitalScaleOverweight) = (onItemPlaced, onBalancingScaleSideHeavier, onDigitalScaleOverweight);

    /// <summary>Once, while the scene is built: so all pictures are ready when it opens.</summary>
    public void CreateParts(WeighItemsCreator itemsCreator)
    {
        foreach (var type in ScaleTypes)
        {
            if (ScalesDataset.TryGetScalePrefab(type, out var scalePrefab))
                CreatePart(type, itemsCreator, scalePrefab);
        }
    }

    public override void Initialize(Action<ScaleType, int> onPartStarted, Action<ScaleType, int> onPartCompleted, Action onAllPartsCompleted, BaseActivityData? activityData, BaseDifficultyData? difficultyData)
    {
        base.Initialize(onPartStarted, onPartCompleted, onAllPartsCompleted, activityData, difficultyData);
        InitializeCornerWumble();
    }

    /// <summary>It stands there from the beginning; the others slide in.</summary>
    public void ShowFirstScale()
    {
        if (CurrentSelectedPart is not ItemWeighingPart first)
            return;
        first.PartObjectEnabled = true;
        first.MoveScaleToCenter(moveInstantly: true);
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
        if (PreviousPart is not ItemWeighingPart previous || CurrentSelectedPart is not ItemWeighingPart next)
        {
            Log.Error($"One of the parts is not of type {nameof(ItemWeighingPart)}");
            return false;
        }
        StartSwitchScales(previous, next);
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

    private void CreatePart(ScaleType type, WeighItemsCreator itemsCreator, Func<Node, AbstractScaleController> scalePrefab)
    {
        var partObject = Node.Add($"{type}");
        var part = Node.Add(new ItemWeighingPart { PartType = type, PartObject = partObject, ItemsManager = partObject.Add("Things").Add(new WeighItemsManager()) });
        part.CreatePartObjects(itemsCreator, scalePrefab, NotifyItemPlaced, NotifyDigitalScaleOverweight, NotifyBalancingScaleSideHeavier);
        if (type == ScaleType.DigitalScale)
            part.ScaleController.OnRight += CornerWumble.PlayApproveReaction; // or it would go on frowning at the right number
        part.PartObjectEnabled = false;
        ActivityParts.Add(part);
    }

    private void InitializeCornerWumble()
    {
        CornerWumble.Initialize([.. Parts.Select(part => part.SlotData)], revealAllSlots: false, TryPlayCornerWumbleNumberVoiceOver);
        CornerWumble.Show();
    }

    private void StartSwitchScales(ItemWeighingPart current, ItemWeighingPart next)
    {
        scalesSwitchRoutine?.Stop();
        scalesSwitchRoutine = Run(SwitchScales(current, next));
    }

    private IEnumerator<Wait?> SwitchScales(ItemWeighingPart current, ItemWeighingPart next)
    {
        yield return Wait.Seconds(ScalesSwitchDelaySeconds);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Transition01);
        yield return Wait.Call(done => current.MoveScaleOffScreen(onMoveCompleted: done));
        current.PartObjectEnabled = false;
        next.PartObjectEnabled = true;
        next.MoveScaleToCenter(onMoveCompleted: () => base.TryStartNextPart());
    }

    private static IEnumerator<Wait?> After(float seconds, Action then)
    {
        yield return Wait.Seconds(seconds);
        then();
    }

    private void NotifyItemPlaced(ScaleType type, int itemsPlacedCount) => OnItemPlaced?.Invoke(type, itemsPlacedCount);

    private void NotifyDigitalScaleOverweight()
    {
        CornerWumble.PlayDisapproveReaction();
        NarrationRequests.GiveNegativeFeedback();
        OnDigitalScaleOverweight?.Invoke();
    }

    private void NotifyBalancingScaleSideHeavier(Direction side) => OnBalancingScaleSideHeavier?.Invoke(side);

    private static void TryPlayCornerWumbleNumberVoiceOver(string slotText)
    {
        if (int.TryParse(slotText, out var number))
            NarrationRequests.AnnounceNumberSingle((NumberName)number, withDelay: false, 0.25f);
        else if (slotText != "") // the balance is a picture, and pictures can't be counted
            Log.Error($"Failed to parse slot text '{slotText}' to an int");
    }
}
