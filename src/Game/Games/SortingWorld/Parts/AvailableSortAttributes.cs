namespace Activities.SortingWorld;

/// <summary>The values in play in one part, in their drawn order. Without sizes, all toys are of one.</summary>
public sealed record AvailableSortAttributes(IReadOnlyList<ColorName> Colors, IReadOnlyList<ShapeName> Shapes, IReadOnlyList<SortSizeName> Sizes)
{
    /// <summary>What the boxes take: one for each value that counts.</summary>
    public IReadOnlyList<SortAttributes> GetBoxes(SortType type) => type switch
    {
        SortType.Color => [.. Colors.Select(static color => new SortAttributes(color, ShapeName.None, SortSizeName.None))],
        SortType.Shape => [.. Shapes.Select(static shape => new SortAttributes(ColorName.None, shape, SortSizeName.None))],
        _ => [.. Sizes.Select(static size => new SortAttributes(ColorName.None, ShapeName.None, size))],
    };
}
