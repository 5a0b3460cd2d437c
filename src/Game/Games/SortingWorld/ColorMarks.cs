using Wumbles;

namespace Activities.SortingWorld;

/// <summary>A small fruit for each colour, on box and toy alike: not every child can tell red from green.</summary>
public static class ColorMarks
{
    public static DrawingName Of(ColorName color) => color switch
    {
        ColorName.Red => Art.Foods.Strawberry,
        ColorName.Green => Art.Foods.Pear,
        ColorName.Blue => Art.Foods.Grapes,
        ColorName.Yellow => Art.Foods.Banana,
        ColorName.Purple => Art.Foods.Cherry,
        _ => Art.Foods.Orange,
    };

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
