namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when all of these animations have ended.</summary>
public sealed class PlayAnimationsAction(params IReadOnlyList<IPlayerAnimation> animations) : ActionBase
{
    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        foreach (var animation in animations)
            animation.PlayAnimation();
        CompleteWhen(() => animations.All(static animation => !animation.IsPlaying));
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var animation in animations)
            animation.StopAnimation();
    }
}
