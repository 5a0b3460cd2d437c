namespace Zudadezadar.Gameplay.Police;

/// <summary>An answer to what is let go where it doesn't belong. It hears the detector beside it.</summary>
public abstract class DraggableDroppedFunctionalityBase : Component
{
    protected override void OnCreated() => Get<DraggableDroppedToColliderDetector>()!.OnDraggableDropped += OnDraggableDropped;

    protected abstract void OnDraggableDropped(DraggableObject thing);
}
