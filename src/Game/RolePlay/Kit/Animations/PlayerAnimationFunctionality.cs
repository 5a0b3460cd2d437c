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
        tween = MakeMotion().Play(Completed);
    }

    public virtual void StopAnimation() => tween.Stop();

    protected abstract Motion MakeMotion();

    protected virtual void Completed() => OnAnimationCompleted?.Invoke(this);
}
