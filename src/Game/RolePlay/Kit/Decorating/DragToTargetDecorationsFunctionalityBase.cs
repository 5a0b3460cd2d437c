namespace Zudadezadar.Gameplay.Shared;

/// <summary>Does something for all pieces whenever a child carries one.</summary>
public abstract class DragToTargetDecorationsFunctionalityBase : IDisposable
{
    private readonly List<Action> unsubscribe = [];

    protected DragToTargetDecorationsFunctionalityBase(IReadOnlyList<DragToTargetDecorationSettings> settings)
    {
        var subscribed = new HashSet<DragToTargetDecoration>();
        foreach (var setting in settings)
        {
            if (subscribed.Add(setting.Decoration))
                Subscribe(setting);
            else
                ConsoleLogger.LogWarning($"DragToTargetDecoration {setting.Decoration.Node.Name} is assigned to multiple DragToTargetDecorationSettings. It will only subscribe to the first one it finds.");
        }
    }

    public void Dispose()
    {
        foreach (var action in unsubscribe)
            action();
        unsubscribe.Clear();
        GC.SuppressFinalize(this);
    }

    protected virtual void DragStarted(DragToTargetDecorationSettings setting)
    {
    }

    protected virtual void DragMoved(DragToTargetDecorationSettings setting)
    {
    }

    protected abstract void DragEnded(DragToTargetDecorationSettings setting);

    private void Subscribe(DragToTargetDecorationSettings setting)
    {
        var piece = setting.Decoration;
        piece.OnDragStarted += Started;
        piece.OnDragMoved += Moved;
        piece.OnDragEnded += Ended;
        unsubscribe.Add(() =>
        {
            piece.OnDragStarted -= Started;
            piece.OnDragMoved -= Moved;
            piece.OnDragEnded -= Ended;
        });

        void Started() => DragStarted(setting);

        void Moved(float way) => DragMoved(setting);

        void Ended() => DragEnded(setting);
    }
}
