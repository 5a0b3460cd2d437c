/*
 * Calls StopAction on each listed action in list order, then completes within the same StartAction
 * call.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Stops others.</summary>
public sealed class StopAction : ActionBase
{
    public required IReadOnlyList<ActionBase> ActionsToStop { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var action in ActionsToStop)
            action.StopAction();
        ActionCompleted();
    }
}
