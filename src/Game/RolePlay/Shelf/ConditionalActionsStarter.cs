namespace Zudadezadar.Gameplay.Shared;

/// <summary>What follows if something was handed on, and what if not.</summary>
public sealed class ConditionalActionsStarter
{
    public IReadOnlyList<ActionBase> StartActionsIfConditionMet { get; init; } = [];

    public IReadOnlyList<ActionBase> StartActionsIfConditionNotMet { get; init; } = [];

    public void ApplyCondition(bool result)
    {
        foreach (var action in result ? StartActionsIfConditionMet : StartActionsIfConditionNotMet)
        {
            if (action.IsActionReadyToBeStarted())
                action.StartAction();
        }
    }
}
