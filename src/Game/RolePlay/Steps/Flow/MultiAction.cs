namespace Zudadezadar.Gameplay.Shared;

/// <param name="GroupName">For those who read the script.</param>
public readonly record struct ActionsGroup(string GroupName, IReadOnlyList<ActionBase> Actions);

/// <summary>Runs steps side by side; when all of a group have ended, the next group starts.</summary>
public sealed class MultiAction : ActionBase
{
    private int currentGroupIndex = -1;
    private Routine? check;

    public required IReadOnlyList<ActionsGroup> ActionsGroups { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        check?.Stop();
        check = WaitAndDo.Instance.Run(PlayGroups()); // also where it is hidden meanwhile
    }

    public override void StopAction()
    {
        base.StopAction();
        check?.Stop();
        if (currentGroupIndex < 0)
            return;
        // Also those that have ended: what they left going, such as a sound, ends too.
        foreach (var action in ActionsGroups[currentGroupIndex].Actions)
        {
            if (action.Exists())
                action.StopAction();
        }
    }

    protected override void OnDestroyed() => check?.Stop();

    private IEnumerator<Wait?> PlayGroups()
    {
        for (var i = 0; i < ActionsGroups.Count; i++)
        {
            currentGroupIndex = i;
            var actions = ActionsGroups[i].Actions.Where(ActionStartFunctionality.IsActionReadyToBeStarted).ToArray();
            foreach (var action in actions)
            {
                action.DisableNextActionStartOnComplete();
                action.StartOrLeaveOut();
            }
            // Asked in the next step at the earliest, when all of them have started. One that was stopped has ended, too.
            if (actions.Length > 0)
                yield return null;
            while (Array.Exists(actions, static action => action.Exists() && action.IsWorking))
                yield return null;
        }
        ActionCompleted();
    }
}
