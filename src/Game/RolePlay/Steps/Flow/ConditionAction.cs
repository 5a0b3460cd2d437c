namespace Zudadezadar.Gameplay.Shared;

/// <summary>Starts one of two sets of steps. Then the chain goes on.</summary>
public sealed class ConditionAction : ActionBase
{
    public required Func<bool> Condition { get; init; }

    public IReadOnlyList<ActionBase> ActionsOnConditionMet { get; init; } = [];

    public IReadOnlyList<ActionBase> ActionsOnConditionNotMet { get; init; } = [];

    public override void StartAction()
    {
        base.StartAction();
        foreach (var action in Condition() ? ActionsOnConditionMet : ActionsOnConditionNotMet)
            action.StartAction();
        ActionCompleted();
    }
}
