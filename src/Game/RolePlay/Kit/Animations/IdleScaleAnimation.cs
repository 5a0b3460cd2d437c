/*
 * Lets a node swell and shrink for as long as the component is enabled, by handing the work to
 * IdleScaleAnimationFunctionality, which keeps the resting size and gives it back on stopping.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same for an object that breathes whenever it is seen.</summary>
public sealed class IdleScaleAnimation : Component, IDraggableIdleAnimation, IPlayerAnimation
{
    private readonly IdleScaleAnimationFunctionality scaleAnimation = new();

    public bool AutoStart { get; init; } = true;

    public Vector3 ScaleAmount { get; init; } = new(1.05f);

    /// <summary>Seconds for one way.</summary>
    public float ScaleDuration { get; init; } = 0.5f;

    public bool IsPlaying => scaleAnimation.IsPlaying;

    // It never completes.
    event Action<IPlayerAnimation>? IPlayerAnimation.OnAnimationCompleted
    {
        // Handlers are dropped, so an AnimationsPlayer does not report completion while this one
        // plays.
        add { }
        remove { }
    }

    public void PlayAnimation()
    {
        // Stopping first restores the resting size, so Node.Scale below is not read in mid-breath;
        // otherwise the node would grow with each replay.
        StopAnimation();
        scaleAnimation.SetSettings(ScaleAmount, ScaleDuration);
        scaleAnimation.StartIdleAnimation(Node.Scale, Node);
    }

    public void StopAnimation() => scaleAnimation.StopIdleAnimation();

    protected override void OnEnabled()
    {
        if (AutoStart)
            PlayAnimation();
    }

    protected override void OnDisabled() => StopAnimation();
}
