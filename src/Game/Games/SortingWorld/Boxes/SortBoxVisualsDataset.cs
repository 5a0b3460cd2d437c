using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

/// <summary>A fruit of the very colour, on box and toy alike: not every child can tell red from green.</summary>
public static class SortBoxVisualsDataset
{
    public static DrawingName Of(ColorName color) => color switch
    {
        ColorName.Red => MarkRed,
        ColorName.Green => MarkGreen,
        ColorName.Blue => MarkBlue,
        ColorName.Yellow => MarkYellow,
        ColorName.Purple => MarkPurple,
        _ => MarkOrange,
    };

    /// <summary>Of the toys themselves.</summary>
    public static Color Bright(ColorName color) => color switch
    {
        ColorName.Red => Palette.Tomato,
        ColorName.Green => Palette.Leaf,
        ColorName.Blue => Palette.Sky,
        ColorName.Yellow => Palette.Sunny,
        ColorName.Purple => Palette.Plum,
        _ => Palette.Tangerine,
    };

    /// <summary>Dark enough for words.</summary>
    public static Color Tone(ColorName color) => color switch
    {
        ColorName.Red => Color.Hex("#B23340"),
        ColorName.Green => Color.Hex("#2F7440"),
        ColorName.Blue => Color.Hex("#1F68A8"),
        ColorName.Yellow => Color.Hex("#A8620C"),
        ColorName.Purple => Color.Hex("#5A409F"),
        ColorName.Orange => Color.Hex("#B9561A"),
        _ => Color.Hex("#7A4430"),
    };
}
