namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when all of these animations have ended.</summary>
public sealed class PlayAnimationsAction(params IReadOnlyList<IPlayerAnimation> animations) : ActionBase
{
    private int playing;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        playing = animations.Count;
        foreach (var animation in animations)
        {
            animation.OnAnimationCompleted += AnimationCompleted;
            animation.PlayAnimation();
        }
        if (playing == 0 && IsWorking)
            ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var animation in animations)
        {
            animation.OnAnimationCompleted -= AnimationCompleted;
            animation.StopAnimation();
        }
    }

    private void AnimationCompleted(IPlayerAnimation animation)
    {
        animation.OnAnimationCompleted -= AnimationCompleted;
        if (--playing == 0 && IsWorking)
            ActionCompleted();
    }
}
