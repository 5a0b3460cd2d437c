namespace Zudadezadar.Gameplay.Shared;

/// <summary>Starts one of two sets of steps. Then the chain goes on.</summary>
public sealed class ConditionAction : ActionBase
{
    private ActionBase[] started = [];

    public required Func<bool> Condition { get; init; }

    public IReadOnlyList<ActionBase> ActionsOnConditionMet { get; init; } = [];

    public IReadOnlyList<ActionBase> ActionsOnConditionNotMet { get; init; } = [];

    /// <summary>The script goes on when they have ended, not at once.</summary>
    public bool WaitsForEnd { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        started = [.. (Condition() ? ActionsOnConditionMet : ActionsOnConditionNotMet).Where(static action => action.IsActionReadyToBeStarted())];
        foreach (var action in started)
            action.StartAction();
        CompleteWhen(() => !WaitsForEnd || !Array.Exists(started, static action => action.IsWorking));
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var action in started)
        {
            if (WaitsForEnd && action.IsWorking)
                action.StopAction();
        }
    }
}
