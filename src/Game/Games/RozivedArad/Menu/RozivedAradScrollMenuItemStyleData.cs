namespace Activities.RozivedArad;

/// <summary>How an egg looks in the menu, and the big one in the game: whole, and broken into a cup and its cap.</summary>
/// <param name="RibbonColor">Stands out on the shell.</param>
public sealed record RozivedAradScrollMenuItemStyleData(RozivedAradColorName EggColor, RozivedAradColorName RibbonColor)
{
    public DrawingName EggSprite { get; init; } = Picture("egg-boss", EggColor);

    public Color LetterColor { get; init; } = Color.White;

    public DrawingName RibbonSprite => Picture("ribbon", RibbonColor);

    public DrawingName Cup => Picture("egg-cup", EggColor);

    public DrawingName Cap => Picture("egg-cap", EggColor);

    private static DrawingName Picture(string piece, RozivedAradColorName color) =>
        new($"games/RozivedArad/{piece}-{(color == RozivedAradColorName.CoralOrange ? "coral" : color.ToString().ToLowerInvariant())}");
}
