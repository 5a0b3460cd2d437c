namespace Zudadezadar.Gameplay.Shared;

/// <summary>While its step runs, a hand shows something that is still to do to a child that hesitates.</summary>
public sealed class TutorialHandController : Component
{
    private const float TapSeconds = 0.3f;

    private double takenAt;

    public required ChildsTurnAction MainAction { get; init; }

    /// <summary>How long a child may hesitate before it comes, in seconds.</summary>
    public float HandInterval { get; init; } = TutorialHandActivator.IntervalBetweenTutorialHands;

    /// <summary>Comes with the hand.</summary>
    public Action? Remind { get; init; }

    public TutorialHandActivator TutorialHandActivator { get; } = new();

    public TutorialHandClickOnObjectHelper ClickHelper => field ??= new(MainAction);

    public DragToTargetTutorialHelpFunctionality DragHelper => field ??= new(MainAction);

    /// <summary>At what the hand points, or did at last.</summary>
    public Node? Shown => ClickHelper.Selected.Thing;

    /// <summary>Just before a hand comes: here one can still change where it points.</summary>
    public event Action? OnTutorialHandStarting;

    public void TryStopTutorialHand() => TutorialHandActivator.TryDeactivateTutorialHand();

    protected override void OnCreated()
    {
        var hint = Node.Add(new IdleHint { Seconds = HandInterval, Target = FindTargets, Goal = FindGoal, Show = MainAction is IShowsByHand way ? way.ShowByHand : null, Remind = Remind });
        TutorialHandActivator.Hint = hint;
        MainAction.OnActionStarted += _ => TutorialHandActivator.IsActionStarted = true;
        MainAction.OnActionCompleted += _ => TutorialHandActivator.IsActionStarted = false;
        MainAction.OnActionStopped += _ => TutorialHandActivator.IsActionStarted = false;
        MainAction.Progressed += hint.NoteProgress;
        DraggableObject.OnDraggableDragStartedGlobal += _ => takenAt = Time.Now;
        DraggableObject.OnDraggableDragEndedGlobal += _ => WaitAnew();
    }

    // Whoever only taps what wants to be pulled sees the hand as soon as before.
    private void WaitAnew()
    {
        if (Time.Now - takenAt >= TapSeconds)
            TutorialHandActivator.SetActivationAllowed(true);
    }

    private IEnumerable<Node> FindTargets()
    {
        OnTutorialHandStarting?.Invoke();
        return ClickHelper.FindTargets();
    }

    private Node? FindGoal(Node target)
    {
        ClickHelper.Select(target);
        return DragHelper.FindEnd(ClickHelper.Selected);
    }
}
