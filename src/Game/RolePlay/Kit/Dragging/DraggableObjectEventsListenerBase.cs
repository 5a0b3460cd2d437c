namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lies beside a draggable thing, and does something when that is taken and when it is let go.</summary>
public abstract class DraggableObjectEventsListenerBase : Component
{
    protected DraggableObject DraggableObject { get; private set; } = null!;

    protected override void OnCreated()
    {
        DraggableObject = Get<DraggableObject>()!;
        DraggableObject.OnDragStarted += OnDragStarted;
        DraggableObject.OnDragEnded += OnDragEnded;
    }

    protected abstract void OnDragStarted();

    protected abstract void OnDragEnded();
}
