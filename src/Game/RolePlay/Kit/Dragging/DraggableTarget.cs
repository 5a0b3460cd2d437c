namespace Zudadezadar.Gameplay.Shared;

/// <summary>Where something belongs. It needs a collider on its object.</summary>
public sealed class DraggableTarget : Component
{
    /// <summary>Before it was made to pulse or hide.</summary>
    public Vector2 OriginalScale { get; private set; } = Vector2.One;

    /// <summary>Where the hand brings it, if that isn't the middle of the collider.</summary>
    public Node? Spot { get; init; }

    public Collider Collider => Get<Collider>()!;

    public event Action? OnObjectDraggingStarted;

    public event Action? OnObjectDraggingEnded;

    public event Action? OnObjectDraggedToTarget;

    public void ObjectDraggingStarted() => OnObjectDraggingStarted?.Invoke();

    public void ObjectDraggingEnded() => OnObjectDraggingEnded?.Invoke();

    public void ObjectDraggedToTarget() => OnObjectDraggedToTarget?.Invoke();

    protected override void OnCreated() => OriginalScale = Node.Scale.XY();
}
