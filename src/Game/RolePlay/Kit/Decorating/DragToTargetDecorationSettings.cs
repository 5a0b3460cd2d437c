namespace Zudadezadar.Gameplay.Shared;

/// <summary>A piece and all places that suit it.</summary>
public sealed record DragToTargetDecorationSettings(DragToTargetDecoration Decoration, params IReadOnlyList<DecorationPlace> Targets)
{
    /// <summary>What can't stay beside it flies home.</summary>
    public IReadOnlyList<DragToTargetDecoration> DecorationsToDisable { get; init; } = [];

    /// <summary>From its middle to the place, in the world.</summary>
    public float Reach { get; init; } = 2.6f;

    /// <summary>Where it would sit if it were let go now. A tap brings it to where there is room.</summary>
    public DecorationPlace? FindTarget()
    {
        var best = Targets.Where(static other => other.CanBeSeen).MinBy(Distance);
        if (best == null || Distance(best) <= Reach)
            return best;
        return Decoration.IsTapped ? Targets.FirstOrDefault(static other => other.IsFree) ?? best : null;

        float Distance(DecorationPlace place) => Vector3.Distance(place.Node.WorldPosition, Decoration.Node.WorldPosition);
    }
}
