namespace Zudadezadar.Gameplay.Shared;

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
