namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when all of these animations have ended.</summary>
public sealed class PlayAnimationsAction(params IReadOnlyList<IPlayerAnimation> animations) : ActionBase
{
    private readonly AnimationsPlayer animationsPlayer = new(animations);

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        animationsPlayer.PlayAnimations();
        CompleteWhen(animationsPlayer.IsAllAnimationsCompleted);
    }

    public override void StopAction()
    {
        base.StopAction();
        animationsPlayer.StopAnimations();
    }
}
