/*
 * Keeps the ids of the pointers that are dragging, as MapCameraDragController reports them. An
 * event is raised only when an id really enters or leaves the set.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Which fingers push the town at the moment.</summary>
public sealed class SandboxPointerDragState
{
    private readonly HashSet<int> activeDragPointerIds = [];

    public bool IsAnyDragging => activeDragPointerIds.Count > 0;

    public event Action<int>? OnPointerDragStarted;

    public event Action<int>? OnPointerDragEnded;

    public bool IsDragging(int pointerId) => activeDragPointerIds.Contains(pointerId);

    public void MarkDragStarted(int pointerId)
    {
        // The set changes first, so a handler that asks IsDragging gets the new answer.
        if (activeDragPointerIds.Add(pointerId))
            OnPointerDragStarted?.Invoke(pointerId);
    }

    public void MarkDragEnded(int pointerId)
    {
        if (activeDragPointerIds.Remove(pointerId))
            OnPointerDragEnded?.Invoke(pointerId);
    }
}
