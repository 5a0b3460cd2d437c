namespace Activities.VuzaDadaraz;

/// <summary>Where socks are dropped. It hands out its places one after another.</summary>
public sealed class SortObject_VuzaDadaraz : DropTarget
{
    private int currentSortIndex;

    /// <summary>A sock that lies in one has size 1 there.</summary>
    public IReadOnlyList<Node> SortTransforms { get; init; } = [];

    public Node GetSortTransform()
    {
        if (currentSortIndex < SortTransforms.Count)
            return SortTransforms[currentSortIndex++];
        Log.Warning("Not enough sort transforms in the basket for the amount of socks being sorted into it.");
        return SortTransforms.Count == 1 ? SortTransforms[0] : Node;
    }

    public void ResetSortIndex() => currentSortIndex = 0;

    /// <summary>Closed, it neither takes nor refuses anything.</summary>
    public void SetColliderActiveState(bool isActive) => Get<Collider>()!.IsEnabled = isActive;
}
