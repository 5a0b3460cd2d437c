namespace Zudadezadar.Gameplay.Shared;

/// <summary>Whether a thing in the hand has come where it is meant to. A finger's width beside counts.</summary>
/// <param name="objectCollider">The part that counts, if that isn't all of it.</param>
public sealed class PhysicsTargetDetectionFunctionality(DraggableObject draggable, Collider? objectCollider = null)
{
    public Collider? ObjectCollider => objectCollider ?? draggable.ObjectCollider;

    public bool IsTouching(Collider otherCollider) =>
        otherCollider.Node.ActiveInTree && ObjectCollider is { } own && (own.Overlaps(otherCollider) || draggable.Aim.Reaches(otherCollider));
}
