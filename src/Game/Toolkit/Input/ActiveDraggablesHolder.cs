namespace Utility;

/// <summary>Knows all that is carried about, whoever made it draggable. Each thing is the point to look at, such as a brush's end.</summary>
public sealed class ActiveDraggablesHolder
{
    private readonly List<Node> activeDraggables = [];

    public IReadOnlyList<Node> ActiveDraggables
    {
        get
        {
            activeDraggables.RemoveAll(static thing => !thing.Exists());
            return activeDraggables;
        }
    }

    public event Action<Node>? OnActiveDraggableAdded;

    public event Action<Node>? OnActiveDraggableRemoved;

    public bool IsAnyDraggableActive() => ActiveDraggables.Count > 0;

    public void OnDragStarted(Node thing)
    {
        if (activeDraggables.Contains(thing))
            return;
        activeDraggables.Add(thing);
        OnActiveDraggableAdded?.Invoke(thing);
    }

    public void OnDragEnded(Node thing)
    {
        if (activeDraggables.Remove(thing))
            OnActiveDraggableRemoved?.Invoke(thing);
    }
}
