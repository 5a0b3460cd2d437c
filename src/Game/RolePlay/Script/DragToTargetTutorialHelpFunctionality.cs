namespace Zudadezadar.Gameplay.Shared;

/// <summary>Where a hand goes that shows a drag.</summary>
public sealed class DragToTargetTutorialHelpFunctionality(ChildsTurnAction dragToTargetAction)
{
    private Node? aim;

    /// <summary>Where it ends, in place of the thing's goal.</summary>
    public Node? CustomEndPosition { get; set; }

    /// <returns>Null for a tap.</returns>
    public Node? FindEnd(ChildsTurnAction.Chance chance)
    {
        if (CustomEndPosition != null || dragToTargetAction is not UseToolAction || chance.Goal is not { } goal || goal == chance.Thing)
            return CustomEndPosition ?? chance.Goal;
        // A finger that holds a tool in its middle has to go beside the goal, so that the tip gets there.
        aim ??= dragToTargetAction.Node.Add("Aim");
        aim.WorldPosition = ChildsTurnAction.GripOver(chance.Thing, ChildsTurnAction.Middle(goal)) with { Z = goal.WorldPosition.Z };
        return aim;
    }
}
