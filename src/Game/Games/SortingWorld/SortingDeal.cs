namespace Activities.SortingWorld;

/// <summary>One part: its boxes, and the toys for them.</summary>
public sealed record SortingDeal(SortType Type, IReadOnlyList<SortAttributes> Boxes, IReadOnlyList<SortAttributes> Items)
{
    private static readonly ColorName[] colors = [.. Enum.GetValues<ColorName>().Where(color => color != ColorName.None)];
    private static readonly ShapeName[] shapes = [.. Enum.GetValues<ShapeName>().Where(shape => shape != ShapeName.None)];
    private static readonly SortSizeName[] sizes = [SortSizeName.Small, SortSizeName.Big];

    /// <summary>
    /// What doesn't count changes all the same. The numbers of colours, shapes and sizes share no divisor, or every red
    /// toy would have the same shape.
    /// </summary>
    public static SortingDeal Deal(SortType type, SortingWorldDifficultyData level)
    {
        var others = level.BoxesCount == 2 ? 3 : level.BoxesCount == 3 ? 2 : 3;
        var inPlay = type switch
        {
            SortType.Color => (Colors: level.BoxesCount, Shapes: others, Sizes: 0),
            SortType.Shape => (Colors: others, Shapes: level.BoxesCount, Sizes: 0),
            _ => (Colors: 3, Shapes: 5, Sizes: 2),
        };
        var (drawnColors, drawnShapes, drawnSizes) = (colors.Shuffled().Take(inPlay.Colors).ToArray(), shapes.Shuffled().Take(inPlay.Shapes).ToArray(), sizes.Shuffled().Take(inPlay.Sizes).ToArray());
        var items = new SortAttributes[level.ItemsCount];
        for (var i = 0; i < items.Length; i++)
            items[i] = new(drawnColors[i % drawnColors.Length], drawnShapes[i % drawnShapes.Length], drawnSizes.Length > 0 ? drawnSizes[i % drawnSizes.Length] : SortSizeName.None);
        IEnumerable<SortAttributes> boxes = type switch
        {
            SortType.Color => drawnColors.Select(color => new SortAttributes(color, ShapeName.None, SortSizeName.None)),
            SortType.Shape => drawnShapes.Select(shape => new SortAttributes(ColorName.None, shape, SortSizeName.None)),
            _ => drawnSizes.Select(size => new SortAttributes(ColorName.None, ShapeName.None, size)),
        };
        return new(type, [.. boxes], [.. items.Shuffled()]);
    }
}
