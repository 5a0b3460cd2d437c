namespace Activities.SortingWorld;

/// <summary>A toy as it is drawn for one theme.</summary>
public sealed record SortItemData(SortingThemeName Theme, ColorName ItemColor, ShapeName ItemShape)
{
    public DrawingName ItemSprite { get; } = new($"games/SortingWorld/item-{Word(Theme)}-{Word(ItemShape)}-{Word(ItemColor)}");

    private static string Word(Enum name) => name.ToString().ToLowerInvariant();
}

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
