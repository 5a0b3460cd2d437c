namespace Activities.RozivedArad;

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
