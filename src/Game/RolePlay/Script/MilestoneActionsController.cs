namespace Zudadezadar.Gameplay.Shared;

/// <summary>Starts the first step of a stage and tells when its last one has ended; between them the steps start one another.</summary>
public sealed class MilestoneActionsController(IReadOnlyList<ActionBase> actions)
{
    private Action? onActionsCompleted;
    private ActionBase? lastAction;

    public bool IsWorking { get; private set; }

    /// <returns>False when no step is ready: then nobody is called back.</returns>
    public bool StartMilestoneActions(Action onActionsCompleted)
    {
        var first = actions.FirstOrDefault(static action => action.IsActionReadyToBeStarted());
        if (first == null)
            return false;
        lastAction = actions.Last(static action => action.IsActionReadyToBeStarted());
        IsWorking = true;
        this.onActionsCompleted = onActionsCompleted;
        lastAction.OnActionCompleted += LastActionCompleted;
        first.StartOrLeaveOut();
        return true;
    }

    /// <summary>Stops all steps. Nobody is called back.</summary>
    public void StopMilestoneActions()
    {
        // Heard no more from here on: a step that is stopped must not end the stage as well.
        ForgetLastAction();
        IsWorking = false;
        onActionsCompleted = null;
        foreach (var action in actions)
        {
            if (action.IsActionReadyToBeStarted() && action.IsStoppable)
                action.Session.Guard(action.StopAction, action.ToString());
        }
    }

    private void LastActionCompleted(ActionBase action)
    {
        IsWorking = false;
        ForgetLastAction();
        var completed = onActionsCompleted;
        onActionsCompleted = null;
        completed?.Invoke();
    }

    private void ForgetLastAction()
    {
        if (lastAction != null)
            lastAction.OnActionCompleted -= LastActionCompleted;
        lastAction = null;
    }
}
