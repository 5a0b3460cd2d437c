using Wumbles.Engine.Testing;

namespace Activities;

/// <summary>
/// Helps a child who hesitates or errs twice: a hand shows what is right now, again and again, until a finger comes. Only getting on
/// counts: who taps about in vain wants help, too. It helps with what was let go last. Counted mistakes reach it by themselves; a part
/// of a game switches its own on and off.
/// </summary>
public sealed class IdleHint : Component
{
    private const int MistakesForHelp = 2;
    private const float AskAgainSeconds = 2;
    private const float MostListening = 4; // remarks by the way must not keep the hand away
    private const float SoonSeconds = 1.5f;
    private const float LookAgainSeconds = 0.5f;
    private const float HoldSeconds = 2.2f;

    private float idleSeconds;
    private float listened;
    private int mistakes;
    private float lookAgainIn; // after a mistake
    private Node? letGo;
    private IHintHandController? hand;
    private bool hasHelped;

    public float Seconds { get; init; } = 7;

    /// <summary>All that is right to touch now, the best first; asked each time.</summary>
    public Func<IEnumerable<Node>>? Target { get; init; }

    /// <summary>Where one of the targets is to be dragged; without a goal it is tapped, and with itself as its goal it is held.</summary>
    public Func<Node, Node?>? Goal { get; init; }

    /// <summary>In place of both: asks the <see cref="HintHandManager"/> for any other hand, unless there is nothing to show.</summary>
    public Func<IHintHandController?>? Show { get; init; }

    /// <summary>What the child has let go, or what has just come, still moves by itself: a hand would start from a place that it has left.</summary>
    public Func<bool>? IsUnderWay { get; init; }

    /// <summary>Says what to do, in place of the task as it was told at first, when the narrator reminds of it.</summary>
    public Action? Remind { get; init; }

    /// <summary>There is no task to fail at: whatever one touches, one plays.</summary>
    public bool EachTouchCounts { get; init; }

    /// <summary>The hand is about to come.</summary>
    public bool IsDue => idleSeconds >= Seconds || mistakes >= MistakesForHelp;

    public bool IsShowing => hand?.IsAlive == true;

    /// <summary>The child has got on.</summary>
    public void NoteProgress()
    {
        mistakes = 0;
        Rest();
        Help.Rest();
    }

    /// <summary>One may try again in peace, once there is something to touch again. After the second one in a row the hand comes at once then.</summary>
    public void NoteMistake()
    {
        mistakes++;
        idleSeconds = 0;
        lookAgainIn = LookAgainSeconds;
    }

    /// <summary>For those who are here for the first time: unless they begin by themselves, the hand comes in a moment.</summary>
    public void ShowSoon()
    {
        Run(Show());

        IEnumerator<Wait?> Show()
        {
            yield return Wait.Until(() => IsUnderWay?.Invoke() != true && Target?.Invoke().Any() != false); // until then there is nothing to show
            while (Session.Input.IdleSeconds <= SoonSeconds) // a mouse that only moves is no beginning
            {
                if (Session.Input.Touches.Count > 0)
                    yield break;
                yield return null;
            }
            ShowNow();
        }
    }

    /// <summary>For those who are here for the first time: the hand doesn't wait until they hesitate.</summary>
    public void ShowNow()
    {
        if (!IsActiveAndEnabled)
            return;
        Rest();
        hand = AskForHand();
    }

    /// <summary>For those who have tried in vain again and again: the hand comes as soon as there is something to touch.</summary>
    public void LeadOn() => (mistakes, idleSeconds, lookAgainIn) = (MistakesForHelp, 0, LookAgainSeconds);

    /// <summary>The hand goes, and the child may hesitate as long as before.</summary>
    public void Rest()
    {
        idleSeconds = 0;
        listened = 0;
        HideHand();
    }

    protected override void OnCreated() => HintHandManager.Initialize();

    protected override void OnStep()
    {
        if (hand is { IsAlive: false })
            HideHand(); // it has shown everything
        if (Session.Input.Touches.Count > 0)
        {
            HideHand();
            listened = 0;
            if (EachTouchCounts)
                NoteProgress();
            else if (idleSeconds < Seconds - AskAgainSeconds && IsUnderWay?.Invoke() != true && Session.Input.Touches.All(static touch => touch.Phase == TouchPhase.Stationary))
                idleSeconds += Time.Delta; // a finger that only rests hesitates, too
            return;
        }
        if (lookAgainIn > 0 && !IsReadyAgain())
            return;
        if (!hasHelped && NarratorPlayer.IsAnyoneSpeaking && mistakes < MistakesForHelp && (listened += Time.Delta) < MostListening)
            return; // who errs sees the hand at once, all others first hear what is said
        idleSeconds += Time.Delta;
        if (HintHandManager.IsHinting)
            idleSeconds = MathF.Min(idleSeconds, Seconds - AskAgainSeconds); // it shows all, and then one may try
        if (idleSeconds < Seconds || IsFlyingHome || IsUnderWay?.Invoke() == true)
            return;
        idleSeconds = Seconds - AskAgainSeconds;
        hand = AskForHand();
        if (hand == null && (Remind == null || mistakes >= MistakesForHelp))
            return; // nothing can be done yet
        idleSeconds = 0;
        mistakes = 0;
        hasHelped = true;
        (Help.IsShown, Help.Remind) = (true, Remind);
    }

    protected override void OnEnabled()
    {
        Help.Rest();
        Session.Get<ActiveDraggablesHolder>().OnActiveDraggableRemoved += Remember;
    }

    protected override void OnDisabled()
    {
        Help.Rest();
        Session.Get<ActiveDraggablesHolder>().OnActiveDraggableRemoved -= Remember;
        Rest();
    }

    protected override void OnDestroyed()
    {
        if (Help.Remind == Remind)
            Help.Remind = null; // or the next game would say it
    }

    private bool IsFlyingHome => letGo.Exists() && letGo.ActiveInTree && letGo.GetAbove<ICarried>() is { IsReturning: true };

    private void Remember(Node thing) => letGo = thing;

    private bool IsReadyAgain()
    {
        lookAgainIn -= Time.Delta;
        if (lookAgainIn > 0)
            return false;
        if (IsFlyingHome || RobotTouch.AllOffered(Session).Count == 0)
        {
            lookAgainIn = LookAgainSeconds;
            return false;
        }
        if (mistakes >= MistakesForHelp)
            idleSeconds = Seconds;
        return true;
    }

    private static NarratorPlayer.Help Help => Session.Current.Get<NarratorPlayer.Help>();

    private IHintHandController? AskForHand()
    {
        if (Show != null)
            return Show();
        if (Target?.Invoke().ToArray() is not { Length: > 0 } targets)
            return null;
        var target = Array.Find(targets, target => letGo?.IsBelow(target) == true) ?? targets[0];
        var goal = Goal?.Invoke(target);
        return goal == null ? HintHandManager.HintTap(target, times: 3)
            : goal == target ? HintHandManager.HintHold(target, HoldSeconds)
            : HintHandManager.HintAlong([Fingertip.Middle(target), Fingertip.Middle(goal)], target);
    }

    private void HideHand()
    {
        hand?.StopAndHide();
        hand = null;
    }
}
