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

/// <summary>Shows the places that suit a piece while that is carried, and most of all the one where it would sit.</summary>
public sealed class DragToTargetDecorationsTargetHandler(IReadOnlyList<DragToTargetDecorationSettings> settings) : DragToTargetDecorationsFunctionalityBase(settings)
{
    private const float Free = 0.4f, Nearest = 0.7f; // how much is seen of them

    protected override void DragStarted(DragToTargetDecorationSettings setting) => Show(setting, null);

    protected override void DragMoved(DragToTargetDecorationSettings setting) => Show(setting, setting.FindTarget());

    protected override void DragEnded(DragToTargetDecorationSettings setting)
    {
        foreach (var place in setting.Targets)
            place.Show(0);
    }

    private static void Show(DragToTargetDecorationSettings setting, DecorationPlace? nearest)
    {
        foreach (var place in setting.Targets)
            place.Show(place == nearest ? Nearest : place.IsFree ? Free : 0);
    }
}

/// <summary>Lets a piece sit where it was brought, and sends home what must go.</summary>
public sealed class DragToTargetDecorationsActivator(IReadOnlyList<DragToTargetDecorationSettings> settings) : DragToTargetDecorationsFunctionalityBase(settings)
{
    protected override void DragStarted(DragToTargetDecorationSettings setting) => setting.Decoration.GrowFor(setting.Targets[0]);

    protected override void DragEnded(DragToTargetDecorationSettings setting)
    {
        if (setting.FindTarget() is not { } target)
        {
            setting.Decoration.HideDecoration();
            return;
        }
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, target.Node.WorldPosition);
        setting.Decoration.ShowDecoration(target);
        foreach (var other in setting.DecorationsToDisable)
            other.HideDecoration();
    }
}
