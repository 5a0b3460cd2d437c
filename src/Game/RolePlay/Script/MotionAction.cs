namespace Zudadezadar.Gameplay.Shared;

/// <summary>A step that is done when a movement has ended. Stopped, it leaves everything as it is at that moment.</summary>
public abstract class MotionAction : ActionBase
{
    private Tween tween;

    public sealed override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        MakeMotion().Play(ref tween, () =>
        {
            if (IsWorking)
                ActionCompleted();
        });
    }

    public override void StopAction()
    {
        base.StopAction();
        tween.Stop();
    }

    protected abstract Motion MakeMotion();
}
