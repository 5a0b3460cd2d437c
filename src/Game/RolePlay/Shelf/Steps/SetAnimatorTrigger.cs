namespace Zudadezadar.Gameplay.Shared;

/// <summary>Begins a movement by its name. The script goes on meanwhile.</summary>
public sealed class SetAnimatorTrigger : ActionBase
{
    public required Animator Animator { get; init; }

    public required string TriggerName { get; init; }

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        Animator.SetTrigger(TriggerName);
        if (IsWorking)
            ActionCompleted();
    }
}
