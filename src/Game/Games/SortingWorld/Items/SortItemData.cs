namespace Activities.SortingWorld;

/// <summary>A toy as it is drawn for one theme.</summary>
public sealed record SortItemData(SortingThemeName Theme, ColorName ItemColor, ShapeName ItemShape)
{
    public DrawingName ItemSprite { get; } = new($"games/SortingWorld/item-{Word(Theme)}-{Word(ItemShape)}-{Word(ItemColor)}");

    private static string Word(Enum name) => name.ToString().ToLowerInvariant();
}
