namespace Zudadezadar.Gameplay.Shared;

/// <summary>Runs steps side by side; when all of a group have ended, the next group starts.</summary>
public sealed class MultiAction : ActionBase
{
    private int group = -1;
    private Routine? check;

    public required IReadOnlyList<IReadOnlyList<ActionBase>> ActionsGroups { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        group = -1;
        check = Run(PlayGroups());
    }

    public override void StopAction()
    {
        base.StopAction();
        check?.Stop();
        if (group < 0 || group >= ActionsGroups.Count)
            return;
        foreach (var action in ActionsGroups[group])
        {
            if (action.IsWorking)
                action.StopAction();
        }
    }

    private IEnumerator<Wait?> PlayGroups()
    {
        for (group = 0; group < ActionsGroups.Count; group++)
        {
            var actions = ActionsGroups[group].Where(static action => action.IsActionReadyToBeStarted()).ToArray();
            foreach (var action in actions)
            {
                action.ActionStartFunctionality.DisableNextActionStartOnComplete();
                action.StartAction();
            }
            // Asked in the next step at the earliest, when all of them have started. One that was stopped has ended, too.
            if (actions.Length > 0)
                yield return null;
            while (Array.Exists(actions, static action => action.IsWorking))
                yield return null;
        }
        ActionCompleted();
    }
}
