using Color = Activities.RozivedArad.RozivedAradColorName;

namespace Activities.RozivedArad;

/// <summary>The pictures of a big egg in one colour: whole, and broken into a cup and its cap.</summary>
public sealed record RozivedAradScrollMenuItemStyleData(Color EggColor)
{
    public static IEnumerable<RozivedAradScrollMenuItemStyleData> All => Enum.GetValues<Color>().Select(color => new RozivedAradScrollMenuItemStyleData(color));

    public DrawingName EggSprite => Picture("egg-boss", EggColor);

    public DrawingName Cup => Picture("egg-cup", EggColor);

    public DrawingName Cap => Picture("egg-cap", EggColor);

    /// <summary>In a colour that stands out on the shell.</summary>
    public DrawingName RibbonSprite => Picture("ribbon", EggColor switch
    {
        Color.Blue or Color.Purple or Color.Brown => Color.Yellow,
        Color.Green or Color.Yellow => Color.Pink,
        Color.Pink => Color.Green,
        _ => Color.Blue,
    });

    private static DrawingName Picture(string piece, Color color) =>
        new($"games/RozivedArad/{piece}-{(color == Color.CoralOrange ? "coral" : color.ToString().ToLowerInvariant())}");
}
