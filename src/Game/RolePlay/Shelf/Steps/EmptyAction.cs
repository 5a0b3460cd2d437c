/*
 * Completes within its own start, without doing or awaiting anything else.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Passes on at once.</summary>
public sealed class EmptyAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        ActionCompleted();
    }
}
