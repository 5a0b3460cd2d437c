using Wumbles.Engine.Testing;

namespace Activities.NumbersParty;

/// <summary>So many Wumbles come, and are counted one by one.</summary>
public sealed class CountingPart : ActivityPartBase<NumbersPartyPartName>, IOffersTouches
{
    /// <summary>More than these are drawn smaller and come closer together.</summary>
    public const int ManyItems = 6;

    private const float ZAxisStep = -0.1f;
    private const float VoiceDelaySeconds = 0.25f;
    private const float IdleSecondsBeforeBeckoning = 4;
    private const int BeckoningsBeforeReminder = 3;
    private const float CheerSeconds = 0.5f;
    private const float LeavingSeconds = 2;
    private const float GuestRadius = 1.1f;
    private const float SizeOfMany = 0.85f;

    private readonly List<CatchItem> items = [];
    private CountNumber? countNumber;
    private Action? onNumberClick;
    private Action<int>? onItemCaught;
    private Action<Vector3>? onAllBehavioursFinished;
    private int itemsCaughtCount;
    private int behavioursFinishedCount;
    private float idleTime;
    private int beckonings;

    public required Node CatchItemsParent { get; init; }

    public List<WumbleSkins> Guests { get; } = [];

    private List<CatchItem> Waiting => items.FindAll(item => !item.HideItem);

    /// <summary>Makes these the only listeners.</summary>
    public void AddTriggerActions(Action onNumberClick, Action<int> onItemCaught) => (this.onNumberClick, this.onItemCaught) = (onNumberClick, onItemCaught);

    public void CreatePartObjects(
        Func<Node, CountNumber> countNumberPrefab,
        CountThemeData theme,
        int itemsCount,
        IReadOnlyList<Vector3> spawnPositions,
        IReadOnlyList<IItemBehaviourInjector> behaviourInjectors,
        List<WumbleSkins> skins,
        Action<Vector3> onAllBehavioursFinished,
        Action<Vector3> onNumberActivated)
    {
        this.onAllBehavioursFinished = onAllBehavioursFinished;
        countNumber = countNumberPrefab(PartObject!);
        countNumber.Initialize(Complete, onNumberActivated);
        countNumber.OnClickedTooEarly += BeckonWaiting;
        for (var i = 0; i < itemsCount; i++)
        {
            var place = i < spawnPositions.Count ? spawnPositions[i] : Session.Random.Pick(spawnPositions);
            var skin = skins.Count == 0 ? WumbleSkins.MidnightFluff : Session.Random.Pick(skins);
            skins.Remove(skin);
            Guests.Add(skin);
            var item = theme.ItemPrefab(CatchItemsParent);
            item.TryInitialize(Session.Random.Pick(theme.ItemVisuals), skin, place with { Z = ZAxisStep * i }, CountItem, TryNotifyAllBehavioursFinished);
            foreach (var injector in behaviourInjectors)
                injector.TryInject(item);
            if (itemsCount > ManyItems)
                item.Node.Scale = item.InitScale = item.Node.Scale * SizeOfMany;
            items.Add(item);
        }
    }

    public override void Begin(Action<ActivityPartBase<NumbersPartyPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        if (items.Count == 0)
            Log.Warning("Items weren't created. Behaviours won't be started");
        foreach (var item in items)
            item.BeginBehaviour();
        countNumber?.Reveal();
    }

    /// <summary>The full numeral was tapped.</summary>
    public override void Complete()
    {
        if (!InProgress)
            return;
        onNumberClick?.Invoke();
        PlayNumberVoiceOver(countNumber!.NumberValue);
        HintHandManager.HideAllHints();
        foreach (var item in items)
            item.Dance();
        if (!DisablePartObjectOnComplete) // the last guests stay and cheer
            AudioController.TryPlaySound(SoundClip.Find("sounds/NumbersParty/cheer"));
        base.Complete();
    }

    /// <summary>The guests run off while the next ones already come.</summary>
    protected override void HidePartObject() => Run(SeeOff());

    protected override void OnStep()
    {
        if (!InProgress)
            return;
        TickleGuest();
        idleTime += Time.Delta;
        if (idleTime >= IdleSecondsBeforeBeckoning)
            RemindOfWaiting();
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        touches.AddRange(Waiting.Select(item => RobotTouch.Tap(item.Node)));
        if (countNumber is { IsWaitingForTap: true })
            touches.Add(RobotTouch.Tap(countNumber.Node));
    }

    private void CountItem()
    {
        itemsCaughtCount++;
        Progress = itemsCaughtCount / (Guests.Count + 1f); // the last step is the numeral's own
        onItemCaught?.Invoke(itemsCaughtCount);
        foreach (var item in items)
            item.TryPlayWumbleSuccessAnimation();
        idleTime = 0;
        beckonings = 0;
        PlayNumberVoiceOver((NumberName)itemsCaughtCount);
        countNumber!.UpdateProgress(itemsCaughtCount);
        HintHandManager.HideAllHints();
    }

    private static void PlayNumberVoiceOver(NumberName number)
    {
        // Whoever still explains the party would drown the number.
        NarrationRequests.StopCurrentNarration();
        NarrationRequests.AnnounceNumberSingle(number, withDelay: true, VoiceDelaySeconds);
    }

    private void BeckonWaiting() => Waiting.ForEach(item => item.Beckon());

    private void RemindOfWaiting()
    {
        idleTime = 0;
        if (Waiting is not { Count: > 0 } waiting)
            return;
        var guest = Session.Random.Pick(waiting);
        guest.Beckon();
        if (++beckonings % BeckoningsBeforeReminder != 0)
            return;
        HintHandManager.HideAllHints();
        HintHandManager.HintTap(guest.ItemSpritePosition, -1); // until the next one is caught
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.NumbersParty, "Reminder"));
    }

    // Guests have no area of their own, as they would stand in the way of those who still wait.
    private void TickleGuest()
    {
        if (!InputProvider.IsScreenTouchedThisFrame() || InputProvider.IsTouching(out List<AnimatableButton> _))
            return;
        InputProvider.TryGetTouchScreenPos(out Vector2 finger);
        var place = MainCam.ScreenToWorld(finger).XY();
        foreach (var item in items)
        {
            if (item.HideItem && Vector2.Distance(item.Node.WorldPosition.XY(), place) < GuestRadius)
                item.TryPlayWumbleSuccessAnimation();
        }
    }

    private IEnumerator<Wait?> SeeOff()
    {
        yield return Yielder.WaitForSeconds(CheerSeconds);
        foreach (var item in items)
            item.Leave();
        yield return Yielder.WaitForSeconds(LeavingSeconds);
        PartObjectEnabled = false;
    }

    // All have come to rest and some were not caught yet: show one of those.
    private void TryNotifyAllBehavioursFinished()
    {
        behavioursFinishedCount++;
        if (behavioursFinishedCount >= items.Count && itemsCaughtCount < items.Count)
            onAllBehavioursFinished?.Invoke(Session.Random.Pick(Waiting).ItemSpritePosition);
    }
}
