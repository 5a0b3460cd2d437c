namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Shows the places that suit a piece while that is carried, and most of all the one where it would sit. Two children may carry one
/// each: what suits both is seen until the second is let go.
/// </summary>
public sealed class DragToTargetDecorationsTargetHandler(IReadOnlyList<DragToTargetDecorationSettings> settings) : DragToTargetDecorationsFunctionalityBase(settings)
{
    private const float Free = 0.4f, Nearest = 0.7f; // how much is seen of them

    private readonly Dictionary<DragToTargetDecorationSettings, DecorationPlace?> targetUsage = []; // what is carried, and where it would sit

    protected override void DragStarted(DragToTargetDecorationSettings setting) => ShowTargets(setting, null);

    protected override void DragMoved(DragToTargetDecorationSettings setting) => ShowTargets(setting, setting.FindTarget());

    protected override void DragEnded(DragToTargetDecorationSettings setting)
    {
        targetUsage.Remove(setting);
        UpdateTargets(setting);
    }

    private void ShowTargets(DragToTargetDecorationSettings setting, DecorationPlace? nearest)
    {
        targetUsage[setting] = nearest;
        UpdateTargets(setting);
    }

    private void UpdateTargets(DragToTargetDecorationSettings setting)
    {
        foreach (var place in setting.Targets)
            place.Show(StrengthOf(place));
    }

    private float StrengthOf(DecorationPlace place)
    {
        var strength = 0f;
        foreach (var (carried, nearest) in targetUsage)
        {
            if (place == nearest)
                return Nearest;
            if (place.IsFree && carried.Targets.Contains(place))
                strength = Free;
        }
        return strength;
    }
}
