namespace Zudadezadar.Gameplay.Shared;

/// <summary>Starts one of two sets of steps.</summary>
public sealed class StartActionConditionRunner : IConditionFunctionalityRunner
{
    private IReadOnlyList<ActionBase> started = [];

    public IReadOnlyList<ActionBase> ActionsOnConditionMet { get; init; } = [];

    public IReadOnlyList<ActionBase> ActionsOnConditionNotMet { get; init; } = [];

    /// <summary>The script goes on when they have ended, not at once.</summary>
    public bool WaitsForEnd { get; init; }

    public bool IsWorking
    {
        get
        {
            for (var i = 0; WaitsForEnd && i < started.Count; i++)
            {
                if (started[i].Exists() && started[i].IsWorking)
                    return true;
            }
            return false;
        }
    }

    public void Run(bool conditionMet)
    {
        started = [.. (conditionMet ? ActionsOnConditionMet : ActionsOnConditionNotMet).Where(ActionStartFunctionality.IsActionReadyToBeStarted)];
        foreach (var action in started)
            action.StartOrLeaveOut();
    }

    /// <summary>Those for which nobody waits go on.</summary>
    public void Stop()
    {
        if (!WaitsForEnd)
            return;
        foreach (var action in started)
        {
            if (action.Exists())
                action.StopAction(); // also one that has ended: what it left going ends too
        }
    }
}
