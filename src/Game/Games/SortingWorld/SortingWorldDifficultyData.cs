namespace Activities.SortingWorld;

/// <param name="BoxesCount">By size there are always two.</param>
/// <param name="OthersCount">How many shapes there are while colour counts, and the other way round. It shares no divisor with the boxes, or every red toy would have the same shape.</param>
/// <param name="IsSubtle">Neighbours have to be told apart: red and orange, or two sizes that nearly match.</param>
public sealed record SortingWorldDifficultyData(int BoxesCount, int ItemsCount, int OthersCount, bool IsSubtle = false) : BaseDifficultyData
{
    public SortSizesDataset ItemSizes => IsSubtle ? new(Small: 0.85f, Big: 1.15f) : new(Small: 0.72f, Big: 1.3f);

    /// <summary>A big toy is wider than the small one's mouth.</summary>
    public SortSizesDataset BoxSizes => IsSubtle ? new(Small: 0.8f, Big: 1.18f) : new(Small: 0.78f, Big: 1.3f);

    public SortingWorldPartDifficultyData GetPart(SortType type)
    {
        var twins = ItemsCount / 2;
        var kinds = OthersCount == 1 ? 1 : twins;
        return type switch
        {
            SortType.Color => new(type, ItemsCount, DistinctColors: BoxesCount, DistinctShapes: OthersCount, AreNeighboursTogether: IsSubtle),
            SortType.Shape => new(type, ItemsCount, DistinctColors: OthersCount, DistinctShapes: BoxesCount, AreNeighboursTogether: IsSubtle),
            _ => new(type, 2 * twins, DistinctColors: kinds, DistinctShapes: kinds, SizeVariants: 2),
        };
    }
}
