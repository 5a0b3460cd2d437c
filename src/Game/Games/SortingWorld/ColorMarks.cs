using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

/// <summary>A fruit of the very colour, on box and toy alike: not every child can tell red from green.</summary>
public static class ColorMarks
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
    public static Color Bright(ColorName color) => Color.Hex(color switch
    {
        ColorName.Red => "#F2604F",
        ColorName.Green => "#6FC05B",
        ColorName.Blue => "#58B5F0",
        ColorName.Yellow => "#FFCB3D",
        ColorName.Purple => "#8F70D9",
        _ => "#FF9A3C",
    });

    /// <summary>Dark enough for words.</summary>
    public static Color Tone(ColorName color) => Color.Hex(color switch
    {
        ColorName.Red => "#B23340",
        ColorName.Green => "#2F7440",
        ColorName.Blue => "#1F68A8",
        ColorName.Yellow => "#A8620C",
        ColorName.Purple => "#5A409F",
        ColorName.Orange => "#B9561A",
        _ => "#7A4430",
    });
}
