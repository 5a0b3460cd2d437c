/*
 * Looks up a box's pictures and colours by the colour it takes, and builds the name of its shape
 * icon.
 */
using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

/// <summary>How boxes look that take a colour, a shape or a size.</summary>
public static class SortBoxVisualsDataset
{
    /// <summary>
    /// A box that sorts by shape or size alone has ColorName.None and gets the first row, whose
    /// Fruit is left at default; SortBox adds a fruit sign only for a real colour.
    /// </summary>
    private static readonly BoxVisualData[] boxVisualsData =
    [
        new(ColorName.None, BoxNeutral, Color.Hex("#7A4430"), default, default),
        new(ColorName.Red, BoxRed, Color.Hex("#B23340"), MarkRed, Palette.Tomato),
        new(ColorName.Green, BoxGreen, Color.Hex("#2F7440"), MarkGreen, Palette.Leaf),
        new(ColorName.Blue, BoxBlue, Color.Hex("#1F68A8"), MarkBlue, Palette.Sky),
        new(ColorName.Yellow, BoxYellow, Color.Hex("#A8620C"), MarkYellow, Palette.Sunny),
        new(ColorName.Purple, BoxPurple, Color.Hex("#5A409F"), MarkPurple, Palette.Plum),
        new(ColorName.Orange, BoxOrange, Color.Hex("#B9561A"), MarkOrange, Palette.Tangerine),
    ];

    /// <summary>
    /// A colour without a row would give null in spite of the return type, so a new ColorName needs
    /// its row here.
    /// </summary>
    public static BoxVisualData GetBoxVisualData(ColorName boxColor) => Array.Find(boxVisualsData, data => data.BoxColor == boxColor)!;

    public static DrawingName GetBoxShapeIcon(ShapeName iconShape) => new($"games/SortingWorld/icon-{iconShape.ToString().ToLowerInvariant()}");
}
