namespace Zudadezadar.Gameplay.Shared;

/// <summary>A piece and all places that suit it.</summary>
public sealed record DragToTargetDecorationSettings(DragToTargetDecoration Decoration, params IReadOnlyList<DecorationPlace> Targets)
{
    /// <summary>What can't stay beside it flies home.</summary>
    public IReadOnlyList<DragToTargetDecoration> DecorationsToDisable { get; init; } = [];

    /// <summary>From its middle to the place, in the world.</summary>
    public float Reach { get; init; } = 2.6f;

    /// <summary>Where it would sit if it were let go now.</summary>
    public DecorationPlace? FindTarget()
    {
        var best = Targets.Where(static other => other.CanBeSeen).MinBy(Distance);
        return best != null && Distance(best) <= Reach ? best : null;

        float Distance(DecorationPlace place) => Vector3.Distance(place.Node.WorldPosition, Decoration.Node.WorldPosition);
    }
}
