/*
 * Runs two listeners over the same settings: one shows fitting places during a drag, the other
 * settles the piece at its end. Initialize creates the pair and Stop unsubscribes it, while
 * ResetDecorations resets the pieces and leaves the subscriptions alone.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A decorating stage with pieces that a child puts where they belong.</summary>
public sealed class DragToTargetDecorationsManager : DecorationsManagerBase
{
    private DragToTargetDecorationsTargetHandler? targetHandler;
    private DragToTargetDecorationsActivator? decorationsActivator;

    public required IReadOnlyList<DragToTargetDecorationSettings> DecorationSettings { get; init; }

    /// <summary>Those that sit somewhere.</summary>
    public IEnumerable<DragToTargetDecoration> TryGetActiveDecorations() =>
        DecorationSettings.Select(static setting => setting.Decoration).Where(static piece => piece.IsDecorationSet);

    public override void Initialize()
    {
        base.Initialize();
        // Without this, a second Initialize with no Stop between would leave the earlier pair
        // subscribed, and one drop would be handled twice.
        Dispose();
        (targetHandler, decorationsActivator) = (new(DecorationSettings), new(DecorationSettings));
    }

    public override void Stop()
    {
        base.Stop();
        Dispose();
    }

    public override void ResetDecorations()
    {
        foreach (var setting in DecorationSettings)
            setting.Decoration.ResetObject();
        base.ResetDecorations();
    }

    private void Dispose()
    {
        // The fields keep the disposed objects, so Stop followed by Initialize disposes the same
        // pair twice.
        targetHandler?.Dispose();
        decorationsActivator?.Dispose();
    }
}
