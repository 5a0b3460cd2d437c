/*
 * Switches off the start of the next action before it completes, because completing is what would
 * start it.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Ends a chain for good.</summary>
public sealed class NextActionBlockerAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        DisableNextActionStartOnComplete();
        ActionCompleted();
    }
}
