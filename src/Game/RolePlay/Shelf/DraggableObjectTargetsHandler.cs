namespace Zudadezadar.Gameplay.Shared;

/// <summary>Several places for one thing, which are seen only while it can be dragged and learn when it is.</summary>
public sealed class DraggableObjectTargetsHandler : Component
{
    public required IReadOnlyList<DraggableTarget> Targets { get; init; }

    public bool HideTargetsAtStart { get; init; } = true;

    protected override void OnCreated()
    {
        TryHideTargetsOnStart();
        var thing = Get<DraggableObject>()!;
        thing.OnDragAllowed += Show;
        thing.OnDragStarted += () => Tell(static target => target.ObjectDraggingStarted());
        thing.OnDragEnded += () => Tell(static target => target.ObjectDraggingEnded());
    }

    private void TryHideTargetsOnStart()
    {
        if (HideTargetsAtStart)
            Show(false);
    }

    private void Show(bool isSeen) => Tell(target => target.Node.Active = isSeen);

    private void Tell(Action<DraggableTarget> what)
    {
        foreach (var target in Targets)
            what(target);
    }
}
