/*
 * Lists the colours to choose from and turns a colour into a drawing name or a smoke tint. Drawing
 * joins the thing and the colour's own word, so "balloon" in Teal becomes
 * games/CountAndFly/balloon-lagoon. In both switches Purple comes under the default, as would None
 * or a new colour, so a new one needs its own line in each.
 */
namespace Activities.CountAndFly;

public static class SimpleColors
{
    /// <summary>
    /// GetValues sorts by value, so leaving out the first leaves out None.
    /// </summary>
    public static IReadOnlyList<SimpleColorType> All { get; } = Enum.GetValues<SimpleColorType>()[1..];

    /// <summary>A drawing that exists in all colours: a balloon, a number.</summary>
    public static DrawingName Drawing(this SimpleColorType color, string thing) => new($"games/CountAndFly/{thing}-{color switch
    {
        SimpleColorType.Orange => "tangerine",
        SimpleColorType.Pink => "rose",
        SimpleColorType.Teal => "lagoon",
        SimpleColorType.Blue => "sky",
        SimpleColorType.Yellow => "sunny",
        SimpleColorType.Red => "tomato",
        _ => "plum",
    }}");

    /// <summary>Of its smoke.</summary>
    public static Color Tint(this SimpleColorType color) => color switch
    {
        SimpleColorType.Orange => Color.Hex("#FFB56E"),
        SimpleColorType.Pink => Palette.RoseLight,
        SimpleColorType.Teal => Palette.LagoonLight,
        SimpleColorType.Blue => Palette.SkyLight,
        SimpleColorType.Yellow => Palette.SunnyLight,
        SimpleColorType.Red => Color.Hex("#F79A8E"),
        _ => Palette.PlumLight,
    };
}
