using Wumbles.Engine.Testing;

namespace Activities.HappyScales;

/// <summary>One scale, its things, and the weight that it shall have.</summary>
public sealed class ItemWeighingPart : ActivityPartBase<ScaleType>, IOffersTouches
{
    private const float VoiceDelaySeconds = 0.25f;
    private const float ShareOfPlacing = 0.6f; // the bar is full only once the weight is right

    private bool hasShownDragging;

    public required WeighItemsManager ItemsManager { get; init; }

    public AbstractScaleController ScaleController { get; private set; } = null!;

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstStep { get; set; }

    public CornerBubbleSlotData SlotData => ScaleController.SlotData;

    public void CreatePartObjects(
        WeighItemsCreator itemsCreator,
        Func<Node, AbstractScaleController> scalePrefab,
        Action<ScaleType, int> onItemOnPlate,
        Action onDigitalScaleOverweight,
        Action<Direction> onBalancingScaleSideHeavier)
    {
        CreateScale(scalePrefab, onItemOnPlate, onDigitalScaleOverweight, onBalancingScaleSideHeavier);
        CreateItems(itemsCreator);
        ScaleController.TargetWeight = ItemsManager.ScaleTargetWeight;
        Hint = new() { Show = ShowWay, IsUnderWay = () => !ItemsManager.HaveLanded, Remind = Remind };
    }

    public override void Begin(Action<ActivityPartBase<ScaleType>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        ItemsManager.TryRevealItems();
        if (ShowsFirstStep)
            Hint.ShowSoon();
    }

    public override void Complete()
    {
        if (!InProgress)
            return;
        ItemsManager.TryPlaySpineItemsWinAnimation();
        ItemsManager.TryHideItems();
        base.Complete();
    }

    public void MoveScaleToCenter(bool moveInstantly = false, Action? onMoveCompleted = null) => ScaleController.MoveScaleToCenter(moveInstantly, onMoveCompleted);

    public void MoveScaleOffScreen(bool moveInstantly = false, Action? onMoveCompleted = null) => ScaleController.MoveScaleOffScreen(moveInstantly, onMoveCompleted);

    protected override void OnStep()
    {
        // What is still in a hand would stay behind, and what is in the air may be too much.
        if (!InProgress || !ScaleController.IsRight || !ItemsManager.AreAtRest)
            return;
        ItemsManager.HoldStill(); // quick fingers would take something off again before the beam is level
        if (ScaleController.HasSettled)
            ScaleController.OnTargetWeightReach();
    }

    /// <summary>Too much lies on the scale.</summary>
    public void IncrementMistakesCount() => MistakesCount++;

    /// <summary>The scale leaves with what lies on it.</summary>
    protected override void HidePartObject()
    {
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        foreach (var item in ItemsManager.Items)
        {
            if (!item.IsInteractive || !item.IsAtRest)
                continue;
            touches.Add(RobotTouch.Tap(Middle(item)));
            foreach (var plate in ScaleController.ScalePlates)
                touches.Add(RobotTouch.Drag(Middle(item), OnScreen(plate.Floor + new Vector2(Session.Random.Range(-1f, 1f), 1.2f)), $"{item.Node.Name} to the {plate.Side} plate"));
        }
    }

    private void CreateScale(Func<Node, AbstractScaleController> scalePrefab, Action<ScaleType, int> onItemOnPlate, Action onDigitalScaleOverweight, Action<Direction> onBalancingScaleSideHeavier)
    {
        ScaleController = scalePrefab(PartObject!);
        ScaleController.Initialize(onItemOnPlate, TryPlayScaleWeightNumberVoiceOver, TryPlayScaleWeightNumberVoiceOver, Complete);
        if (ScaleController is DigitalScaleController digital)
            digital.OnIncorrectWeightReached += onDigitalScaleOverweight;
        if (ScaleController is BalancingScaleController balance)
            balance.OnSideHeavier += onBalancingScaleSideHeavier;
        foreach (var plate in ScaleController.ScalePlates)
            plate.OnItemPlaced += (_, weight) => ShowProgress(weight);
    }

    private void CreateItems(WeighItemsCreator itemsCreator)
    {
        ItemsManager.Initialize(itemsCreator, ScaleController, TryPlayItemWeightNumberVoiceOver);
        foreach (var item in ItemsManager.Items)
            item.OnTappedInVain += ShowDragging;
    }

    private static void TryPlayItemWeightNumberVoiceOver(bool hasNumber, int weight)
    {
        if (hasNumber)
            NarrationRequests.AnnounceNumberSingle((NumberName)weight, withDelay: false, VoiceDelaySeconds);
    }

    private static void TryPlayScaleWeightNumberVoiceOver(bool hasNumber, int weight)
    {
        if (!hasNumber)
            NarrationRequests.AnnounceNumberSingle((NumberName)weight, withDelay: true, VoiceDelaySeconds);
    }

    private void ShowProgress(int weight)
    {
        if (weight <= ScaleController.TargetWeight)
            Progress = ShareOfPlacing * ScaleController.ScalePlates.Sum(plate => MathF.Min(1, plate.CurrentWeight / (float)ScaleController.TargetWeight)) / ScaleController.ScalePlates.Count;
    }

    // Who has just learnt to tap can't know.
    private void ShowDragging()
    {
        if (hasShownDragging)
            return;
        hasShownDragging = true;
        Hint.ShowNow();
    }

    private IHintHandController? ShowWay()
    {
        var (items, plates) = (ItemsManager.Items, ScaleController.ScalePlates);
        int[] places = [.. items.Select(item => plates.ToList().FindIndex(plate => item.Node.Parent == plate.Node))];
        if (WeighingHelp.NextStep([.. items.Select(item => item.Weight)], places, plates.Count, ScaleController.TargetWeight) is not { } step)
            return null;
        var item = items[step.Thing];
        return step.Place == WeighingHelp.Table
            ? HintHandManager.HintTap(item.Node, 2)
            : HintHandManager.HintAlong([item.Aim.Middle.WithZ(0), (plates[step.Place].Floor + new Vector2(0, 0.6f)).WithZ(0)], item.Node);
    }

    // Who has put too much on needn't hear "one more", and an empty balance has no lighter side.
    private void Remind()
    {
        var heaviest = ScaleController.ScalePlates.Max(static plate => plate.CurrentWeight);
        var line = PartType == ScaleType.DigitalScale
            ? heaviest > ScaleController.TargetWeight ? "Negative" : "Part0Reminder"
            : heaviest == 0 ? "Part1" : "Part1Reminder";
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.HappyScales, line));
    }

    private Vector2 Middle(WeighItem item) => OnScreen(item.Aim.Middle);

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(place.WithZ(0));
}
