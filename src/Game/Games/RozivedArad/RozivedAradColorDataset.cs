namespace Activities.RozivedArad;

public enum RozivedAradColorName
{
    Yellow = 0,
    Pink = 1,
    CoralOrange = 2,
    Purple = 3,
    Blue = 4,
    Green = 5,
    Orange = 6,
    Brown = 7,
}

/// <param name="ColorValue">Of big eggs, and of letters on small ones.</param>
/// <param name="TextColorValue">Of the letter in a prize's words: dark enough to read, and never purple, as the words are.</param>
public sealed record RozivedAradColorData(RozivedAradColorName ColorName, Color ColorValue, Color TextColorValue);

public static class RozivedAradColorDataset
{
    public static IReadOnlyList<RozivedAradColorData> ColorDataList { get; } =
    [
        new(RozivedAradColorName.Yellow, Palette.Sunny, Palette.SunnyShade),
        new(RozivedAradColorName.Pink, Palette.Rose, Palette.RoseShade),
        new(RozivedAradColorName.CoralOrange, Color.Hex("#FF7A62"), Palette.Tomato),
        new(RozivedAradColorName.Purple, Palette.Plum, Palette.Tomato),
        new(RozivedAradColorName.Blue, Palette.Sky, Palette.SkyShade),
        new(RozivedAradColorName.Green, Palette.Leaf, Palette.LeafShade),
        new(RozivedAradColorName.Orange, Palette.Tangerine, Palette.TangerineShade),
        new(RozivedAradColorName.Brown, Palette.Cocoa, Palette.Cocoa),
    ];

    public static Color GetColor(RozivedAradColorName colorName, bool usePrizeTextColor = false)
    {
        if (ColorDataList.FirstOrDefault(data => data.ColorName == colorName) is { } color)
            return usePrizeTextColor ? color.TextColorValue : color.ColorValue;
        Log.Warning($"Color {colorName} not found. Returning white as default.");
        return Color.White;
    }
}
