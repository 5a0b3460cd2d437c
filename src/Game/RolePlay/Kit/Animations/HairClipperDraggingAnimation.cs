/*
 * Ties the shaking to the drag events of an object that may sit on another node: it starts with
 * the drag and stops with it. The handlers stay on from creation to destruction, even while this
 * component is disabled.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>What buzzes shakes in the hand.</summary>
public sealed class HairClipperDraggingAnimation : Component
{
    public required DraggableObject DraggableObject { get; init; }

    public required ObjectRotationShakeAnimation ShakeAnimation { get; init; }

    protected override void OnCreated()
    {
        DraggableObject.OnDragStarted += ShakeAnimation.PlayAnimation;
        DraggableObject.OnDragEnded += ShakeAnimation.StopAnimation;
    }

    protected override void OnDestroyed()
    {
        DraggableObject.OnDragStarted -= ShakeAnimation.PlayAnimation;
        DraggableObject.OnDragEnded -= ShakeAnimation.StopAnimation;
    }
}
