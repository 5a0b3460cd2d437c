/*
 * Binds the drag events of each piece to its setting, so that subclasses only fill in hooks that
 * receive this setting. The constructor makes three delegates per piece, stores them under the
 * piece and adds them to its events. Dispose looks up the same delegates and takes them off again.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Does something for all pieces whenever a child carries one.</summary>
public abstract class DragToTargetDecorationsFunctionalityBase : IDisposable
{
    /// <summary>
    /// Kept because a lambda written anew at removal would not equal the one that was added, and
    /// the piece would go on calling it.
    /// </summary>
    private readonly Dictionary<DragToTargetDecoration, (Action Started, Action<float> Moved, Action Ended)> subscribedDecorations = [];

    protected DragToTargetDecorationsFunctionalityBase(IReadOnlyList<DragToTargetDecorationSettings> settings)
    {
        foreach (var setting in settings)
        {
            // The entry has to be stored before the listeners are set, since they are read back
            // from it. If settings A and B share a piece, A's hooks run and B only causes the
            // warning.
            if (subscribedDecorations.TryAdd(setting.Decoration, (() => DragStarted(setting), _ => DragMoved(setting), () => DragEnded(setting))))
                SetListenersToDraggableDecoration(setting.Decoration);
            else
                ConsoleLogger.LogWarning($"DragToTargetDecoration {setting.Decoration.Node.Name} is assigned to multiple DragToTargetDecorationSettings. It will only subscribe to the first one it finds.");
        }
    }

    public void Dispose()
    {
        foreach (var piece in subscribedDecorations.Keys)
            RemoveListenersFromDraggableDecoration(piece);
        // Once empty, a second Dispose finds nothing to unsubscribe.
        subscribedDecorations.Clear();
        GC.SuppressFinalize(this);
    }

    protected virtual void DragStarted(DragToTargetDecorationSettings setting)
    {
    }

    protected virtual void DragMoved(DragToTargetDecorationSettings setting)
    {
    }

    protected abstract void DragEnded(DragToTargetDecorationSettings setting);

    private void SetListenersToDraggableDecoration(DragToTargetDecoration piece)
    {
        var (started, moved, ended) = subscribedDecorations[piece];
        piece.OnDragStarted += started;
        piece.OnDragMoved += moved;
        piece.OnDragEnded += ended;
    }

    private void RemoveListenersFromDraggableDecoration(DragToTargetDecoration piece)
    {
        var (started, moved, ended) = subscribedDecorations[piece];
        piece.OnDragStarted -= started;
        piece.OnDragMoved -= moved;
        piece.OnDragEnded -= ended;
    }
}
