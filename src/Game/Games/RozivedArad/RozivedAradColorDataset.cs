/*
 * Maps each RozivedAradColorName to a colour for eggs and letters and one for the prize's text,
 * through a fixed list that GetColor searches.
 */
namespace Activities.RozivedArad;

public static class RozivedAradColorDataset
{
    /// <summary>
    /// A name added to the enum needs a row here, or GetColor answers with white.
    /// </summary>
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

    /// <summary>
    /// Takes the first row with the name; usePrizeTextColor turns Purple from Plum into Tomato, for
    /// example.
    /// </summary>
    public static Color GetColor(RozivedAradColorName colorName, bool usePrizeTextColor = false)
    {
        if (ColorDataList.FirstOrDefault(data => data.ColorName == colorName) is { } color)
            return usePrizeTextColor ? color.TextColorValue : color.ColorValue;
        Log.Warning($"Color {colorName} not found. Returning white as default.");
        return Color.White;
    }
}
