/*
 * Calls Stop on one IStoppable and completes straight after, whatever kind of object it is.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class StopScriptAction : ActionBase
{
    public required IStoppable StoppableReference { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        StoppableReference.Stop();
        ActionCompleted();
    }
}
