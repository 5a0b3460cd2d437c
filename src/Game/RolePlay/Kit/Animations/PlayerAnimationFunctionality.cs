/*
 * Starts its motion anew at each play: the running tween is stopped before MakeMotion is asked, so
 * overrides of StopAnimation can put things back first, and the motion's end reaches listeners
 * through Completed.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Plays a motion. Derived ones say which.</summary>
public abstract class PlayerAnimationFunctionality : IPlayerAnimation
{
    private Tween tween;

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public bool IsPlaying => tween.IsRunning;

    public virtual void PlayAnimation()
    {
        StopAnimation();
        tween = Play(MakeMotion());
    }

    public virtual void StopAnimation() => tween.Stop();

    protected abstract Motion MakeMotion();

    protected virtual Tween Play(Motion motion) => motion.Play(Completed);

    protected virtual void Completed() => OnAnimationCompleted?.Invoke(this);
}
