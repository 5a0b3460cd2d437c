/*
 * Pops its node up to full size when a drag towards the target starts, then pulses it until the
 * drag ends, the thing arrives or this component is disabled. The pulse is started by the
 * completion of the pop.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the place where a thing belongs pop out and breathe while that is carried. <see cref="DraggableObjectTargetRendererFader"/> hides it otherwise.</summary>
public sealed class DraggableTargetScaleAnimation : Component
{
    private readonly IdleScaleAnimationFunctionality duringDraggingScaleAnimation = new() { ScaleAmount = new(1.08f), ScaleDuration = 0.4f };
    private ObjectAppearAnimationFunctionality appearAnimation = null!;
    private Vector3 size;

    public required DraggableTarget Target { get; init; }

    protected override void OnCreated()
    {
        // Read once, before either animation has changed the scale; a size read in the middle of a
        // pop would be too small for later ones.
        size = Node.Scale;
        appearAnimation = new() { TargetObject = Node, AppearTime = 0.3f, TargetScale = size };
        appearAnimation.OnAnimationCompleted += _ => duringDraggingScaleAnimation.StartIdleAnimation(size, Node);
        Target.OnObjectDraggingStarted += PlayAppearAnimation;
        Target.OnObjectDraggingEnded += Stop;
        Target.OnObjectDraggedToTarget += Stop;
    }

    protected override void OnDisabled() => Stop();

    private void PlayAppearAnimation()
    {
        // If two things share the target, the second may be taken while the pop or pulse of the
        // first still runs.
        Stop();
        appearAnimation.PlayAnimation();
    }

    private void Stop()
    {
        // Either may be running: the pop in its first 0.3 seconds, the pulse after that.
        appearAnimation.StopAnimation();
        duringDraggingScaleAnimation.StopIdleAnimation();
    }
}
