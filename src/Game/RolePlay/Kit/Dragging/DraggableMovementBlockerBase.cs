namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lies beside a draggable thing and puts its place right after each move.</summary>
public abstract class DraggableMovementBlockerBase : Component
{
    protected DraggableObject DraggableObject { get; private set; } = null!;

    protected override void OnCreated()
    {
        DraggableObject = Get<DraggableObject>()!;
        DraggableObject.OnDragMoved += DraggableMoved;
    }

    protected override void OnDestroyed() => DraggableObject.OnDragMoved -= DraggableMoved;

    /// <param name="movementDelta">The length of the finger's way.</param>
    protected abstract void DraggableMoved(float movementDelta);
}
