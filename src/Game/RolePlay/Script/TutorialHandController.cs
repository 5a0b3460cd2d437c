namespace Zudadezadar.Gameplay.Shared;

/// <summary>While its step runs, a hand shows something that is still to do to a child that hesitates.</summary>
public sealed class TutorialHandController : Component
{
    public const float UsualInterval = 7;

    private IdleHint hint = null!;
    private ChildsTurnAction.Chance[] chances = [];
    private ChildsTurnAction.Chance shown;
    private Node? aim;

    public required ChildsTurnAction MainAction { get; init; }

    /// <summary>How long a child may hesitate before it comes, in seconds.</summary>
    public float HandInterval { get; init; } = UsualInterval;

    /// <summary>Comes with the hand.</summary>
    public Action? Remind { get; init; }

    /// <summary>At what the hand points, or did at last.</summary>
    public Node? Shown => shown.Thing;

    protected override void OnCreated()
    {
        hint = Node.Add(new IdleHint { Seconds = HandInterval, Target = Choose, Goal = FindGoal, Remind = Remind });
        hint.IsEnabled = false;
        MainAction.OnActionStarted += _ => hint.IsEnabled = true;
        MainAction.OnActionCompleted += _ => hint.IsEnabled = false;
        MainAction.OnActionStopped += _ => hint.IsEnabled = false;
        MainAction.Progressed += hint.NoteProgress;
    }

    private IEnumerable<Node> Choose()
    {
        chances = [.. MainAction.Chances.Where(static chance => chance.Thing.ActiveInTree).Shuffled()];
        if (Array.FindAll(chances, IsSeen) is { Length: > 0 } seen)
            chances = seen;
        return chances.Select(static chance => chance.Thing);
    }

    /// <summary>A shower over the highest foam would take the hand out of the picture.</summary>
    private bool IsSeen(ChildsTurnAction.Chance chance) =>
        chance.Goal is not { } goal || !ScreenSpawnUtility.IsOutsideViewport(Session.MainCamera, ChildsTurnAction.GripOver(chance.Thing, ChildsTurnAction.Middle(goal)), padding: -0.06f);

    /// <summary>Where a finger has to go that holds a tool in its middle, so that the tip gets there.</summary>
    private Node? FindGoal(Node thing)
    {
        shown = Array.Find(chances, chance => chance.Thing == thing);
        if (MainAction is not UseToolAction || shown.Goal is not { } goal)
            return shown.Goal;
        aim ??= Node.Add("Aim");
        aim.WorldPosition = ChildsTurnAction.GripOver(shown.Thing, ChildsTurnAction.Middle(goal)) with { Z = goal.WorldPosition.Z };
        return aim;
    }
}
