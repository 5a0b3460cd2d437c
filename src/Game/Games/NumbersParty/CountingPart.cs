using Wumbles.Engine.Testing;

namespace Activities.NumbersParty;

/// <summary>So many Wumbles come, and are counted one by one.</summary>
public sealed class CountingPart : ActivityPartBase<NumbersPartyPartName>, IOffersTouches
{
    private const float ZAxisStep = -0.01f;
    private const float VoiceDelaySeconds = 0.25f;
    private const float IdleSecondsBeforeBeckoning = 4;
    private const int BeckoningsBeforeReminder = 3;
    private const float CheerSeconds = 0.9f; // after the number was said
    private const float LeaveSeconds = 0.3f;
    private const float GuestRadius = 1.1f;

    private readonly List<CatchItem> items = [];
    private readonly List<Vector3> lawn = [.. GroundManager.Lawn]; // where nobody stands yet
    private CountNumber? countNumber;
    private int itemsCaughtCount;
    private int behavioursFinishedCount;
    private float idleTime;
    private int beckonings;
    private bool hasJustCaught; // this very touch: its neighbour isn't meant, too

    public required Node CatchItemsParent { get; init; }

    public List<WumbleSkins> Guests { get; } = [];

    /// <summary>The full numeral was tapped.</summary>
    public event Action? OnNumberClick;

    /// <summary>Told how many it are by now.</summary>
    public event Action<int>? OnItemCaught;

    /// <summary>All have come to rest, and some were not caught yet. Told one of those.</summary>
    public event Action<Node>? OnAllBehavioursFinished;

    private List<CatchItem> Waiting => items.FindAll(item => !item.HideItem);

    /// <summary>Makes these the only listeners.</summary>
    public void AddTriggerActions(Action onNumberClick, Action<int> onItemCaught) => (OnNumberClick, OnItemCaught) = (onNumberClick, onItemCaught);

    public void CreatePartObjects(
        Func<Node, CountNumber> countNumberPrefab,
        CountThemeData theme,
        int itemsCount,
        IReadOnlyList<IItemBehaviourInjector> behaviourInjectors,
        List<WumbleSkins> skins,
        Action<Node> onAllBehavioursFinished,
        Action<Node> onNumberActivated)
    {
        OnAllBehavioursFinished = onAllBehavioursFinished;
        countNumber = countNumberPrefab(PartObject!);
        countNumber.Initialize(Complete, onNumberActivated);
        countNumber.OnClickedTooEarly += BeckonWaiting;
        CreateItems(theme, itemsCount, behaviourInjectors, skins);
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
        OnNumberClick?.Invoke();
        PlayNumberVoiceOver(countNumber!.NumberValue);
        HintHandManager.HideAllHints();
        if (!DisablePartObjectOnComplete)
            Run(Celebrate());
        base.Complete();
    }

    protected override void HidePartObject()
    {
        foreach (var guest in items)
            guest.Hide(LeaveSeconds, onHideCompleted: base.HidePartObject);
    }

    protected override void OnStep()
    {
        if (!InProgress)
            return;
        if (!hasJustCaught)
            AnswerTouchBeside();
        hasJustCaught = false;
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

    private void CreateItems(CountThemeData theme, int itemsCount, IReadOnlyList<IItemBehaviourInjector> behaviourInjectors, List<WumbleSkins> skins)
    {
        for (var i = 0; i < itemsCount; i++)
        {
            var places = GroundManager.SpawnPositions;
            var place = i < places.Count ? places[i] : Session.Random.Pick(places);
            var skin = skins.Count == 0 ? WumbleSkins.MidnightFluff : Session.Random.Pick(skins);
            skins.Remove(skin);
            Guests.Add(skin);
            var item = theme.ItemPrefab(CatchItemsParent);
            item.TryInitialize(Session.Random.Pick(theme.ItemVisuals), skin, place with { Z = ZAxisStep * i }, () => CountItem(item), TryNotifyAllBehavioursFinished);
            if (item is FloatingCatchItem floating && GroundManager.TryMakeRoom(itemsCount, i, out var roomy, out var size))
                floating.HangAt(roomy with { Z = ZAxisStep * i }, size);
            foreach (var injector in behaviourInjectors)
                injector.TryInject(item);
            items.Add(item);
        }
    }

    private void CountItem(CatchItem item)
    {
        // On its own side, and in front as long as there is room.
        item.Landing = lawn.MinBy(place => (place.X > 0 != item.Node.X > 0, place.Z, MathF.Abs(place.X - item.Node.X)));
        lawn.Remove(item.Landing);
        itemsCaughtCount++;
        hasJustCaught = true;
        Progress = itemsCaughtCount / (Guests.Count + 1f); // the last step is the numeral's own
        OnItemCaught?.Invoke(itemsCaughtCount);
        foreach (var guest in items)
            guest.TryPlayWumbleSuccessAnimation();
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
        var showsHand = ++beckonings % BeckoningsBeforeReminder == 0;
        var guest = showsHand ? waiting.MinBy(static item => item.ItemSpritePosition.Y)! : Session.Random.Pick(waiting); // below the lowest one the hand hides nobody
        guest.Beckon();
        if (!showsHand)
            return;
        HintHandManager.HideAllHints();
        HintHandManager.HintTap(guest.Node, -1); // until the next one is caught
        if (beckonings % (2 * BeckoningsBeforeReminder) != 0) // every other time, or it would nag
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.NumbersParty, "Reminder"));
    }

    // Guests who are out have no area of their own, as they would stand in the way.
    private void AnswerTouchBeside()
    {
        if (!InputProvider.IsScreenTouchedThisFrame() || InputProvider.IsTouchingUI(out Component? _))
            return;
        InputProvider.TryGetTouchScreenPos(out Vector2 finger);
        var place = MainCam.ScreenToWorld(finger).XY();
        foreach (var guest in items)
        {
            if (Vector2.Distance(guest.Node.WorldPosition.XY(), place) < GuestRadius * guest.Node.Scale.X)
                guest.TryPlayWumbleSuccessAnimation(isAloud: true);
        }
    }

    private IEnumerator<Wait?> Celebrate()
    {
        yield return Wait.Seconds(CheerSeconds);
        AudioController.TryPlaySound(SoundClip.Find("sounds/NumbersParty/cheer"));
        foreach (var guest in items)
            guest.Dance();
    }

    private void TryNotifyAllBehavioursFinished()
    {
        behavioursFinishedCount++;
        if (behavioursFinishedCount >= items.Count && itemsCaughtCount < items.Count)
            OnAllBehavioursFinished?.Invoke(Session.Random.Pick(Waiting).Node);
    }
}
