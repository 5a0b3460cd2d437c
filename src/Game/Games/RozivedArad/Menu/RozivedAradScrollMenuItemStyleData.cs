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

public static class RozivedAradScrollMenuItemStyleDataset
{
    private static readonly RozivedAradScrollMenuItemStyleData nonCompletedLetterStyle = new(RozivedAradColorName.Yellow, RozivedAradColorName.Pink)
    {
        EggSprite = Art.Games.RozivedArad.EggNew,
        LetterColor = Color.Hex("#A68CE3"),
    };

    public static IReadOnlyList<RozivedAradScrollMenuItemStyleData> ScrollMenuItemThemeDataList { get; } =
    [
        new(RozivedAradColorName.Yellow, RozivedAradColorName.Pink),
        new(RozivedAradColorName.Pink, RozivedAradColorName.Green),
        new(RozivedAradColorName.CoralOrange, RozivedAradColorName.Blue),
        new(RozivedAradColorName.Purple, RozivedAradColorName.Yellow),
        new(RozivedAradColorName.Blue, RozivedAradColorName.Yellow),
        new(RozivedAradColorName.Green, RozivedAradColorName.Pink),
        new(RozivedAradColorName.Orange, RozivedAradColorName.Blue),
        new(RozivedAradColorName.Brown, RozivedAradColorName.Yellow),
    ];

    public static RozivedAradScrollMenuItemStyleData GetStyleData(RozivedAradColorName eggColor) => ScrollMenuItemThemeDataList.First(style => style.EggColor == eggColor);

    /// <summary>Of all eggs that weren't opened yet. Only their ribbons differ.</summary>
    public static RozivedAradScrollMenuItemStyleData GetNonCompletedStyleData() => nonCompletedLetterStyle;
}
