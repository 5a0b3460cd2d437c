/*
 * Listens to the end of every drag while enabled, and passes on those of its listed things that
 * were let go over its collider without having reached a target.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>Tells when one of some things is let go within an area where it doesn't belong.</summary>
public sealed class DraggableDroppedToColliderDetector : Component
{
    public required Collider DetectionCollider { get; init; }

    public IReadOnlyList<DraggableObject> DraggableObjectsToDetect { get; set; } = [];

    public event Action<DraggableObject>? OnDraggableDropped;

    protected override void OnEnabled() => DraggableObject.OnDraggableDragEndedGlobal += Detect;

    protected override void OnDisabled() => DraggableObject.OnDraggableDragEndedGlobal -= Detect;

    private void Detect(DraggableObject thing)
    {
        // A thing that is no DraggableToTargetObject has no target to reach, so it counts as not
        // placed.
        var hasFoundItsPlace = thing is DraggableToTargetObject { IsDraggedToTarget: true };
        if (!hasFoundItsPlace && DraggableObjectsToDetect.Contains(thing) && DetectionCollider.IsUnder(thing.Node.WorldPosition.XY()))
            OnDraggableDropped?.Invoke(thing);
    }
}
