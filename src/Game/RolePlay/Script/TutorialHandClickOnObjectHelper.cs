namespace Zudadezadar.Gameplay.Shared;

/// <summary>At which of the things that are still to do a hand points: another one each time, and rather one that is in the picture.</summary>
public sealed class TutorialHandClickOnObjectHelper(ChildsTurnAction action)
{
    private ChildsTurnAction.Chance[] chances = [];

    /// <summary>To point at in place of the thing itself.</summary>
    public Node? CustomHintTarget { get; set; }

    /// <summary>What it points at, or did at last.</summary>
    public ChildsTurnAction.Chance Selected { get; private set; }

    /// <summary>The best first.</summary>
    public IEnumerable<Node> FindTargets()
    {
        chances = [.. action.Chances.Where(static chance => chance.Thing.ActiveInTree).Shuffled()];
        if (Array.FindAll(chances, IsSeen) is { Length: > 0 } seen)
            chances = seen;
        return CustomHintTarget != null && chances.Length > 0 ? [CustomHintTarget] : chances.Select(static chance => chance.Thing);
    }

    /// <param name="target">One of those.</param>
    public void Select(Node target) => Selected = chances.FirstOrDefault(chance => chance.Thing == target, chances[0]);

    /// <summary>A shower over the highest foam would take the hand out of the picture.</summary>
    private static bool IsSeen(ChildsTurnAction.Chance chance) => chance.Goal is not { } goal
        || !ScreenSpawnUtility.IsOutsideViewport(goal.Session.MainCamera, ChildsTurnAction.GripOver(chance.Thing, ChildsTurnAction.Middle(goal)), padding: -0.06f);
}
