/*
 * Pairs each colour with each shape for one theme, leaving out None, so that a toy's picture can
 * be looked up.
 */
namespace Activities.SortingWorld;

/// <summary>Each shape in each colour.</summary>
public sealed class SortItemsDataset(SortingThemeName theme)
{
    public IReadOnlyList<SortItemData> SortItems { get; } =
    [
        .. from color in Enum.GetValues<ColorName>()
           from shape in Enum.GetValues<ShapeName>()
           where color != ColorName.None && shape != ShapeName.None
           select new SortItemData(theme, color, shape),
    ];
}
