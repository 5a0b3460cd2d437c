namespace Activities.Tracing;

/// <summary>A crayon: its colour, and the same in the shade.</summary>
/// <param name="Card">What a letter of this colour wins.</param>
public readonly record struct FillColor(Color Base, Color Shade, DrawingName? Card = null)
{
    private static readonly FillColor tomato = new(Palette.Tomato, Palette.TomatoShade, Art.Games.Tracing.WordCardTomato);
    private static readonly FillColor tangerine = new(Palette.Tangerine, Palette.TangerineShade, Art.Games.Tracing.WordCardTangerine);
    private static readonly FillColor sunny = new(Palette.Sunny, Palette.SunnyShade);
    private static readonly FillColor leaf = new(Palette.Leaf, Palette.LeafShade, Art.Games.Tracing.WordCardLeaf);
    private static readonly FillColor lagoon = new(Palette.Lagoon, Palette.LagoonShade);
    private static readonly FillColor sky = new(Palette.Sky, Palette.SkyShade, Art.Games.Tracing.WordCardSky);
    private static readonly FillColor plum = new(Palette.Plum, Palette.PlumShade);
    private static readonly FillColor rose = new(Palette.Rose, Palette.RoseShade, Art.Games.Tracing.WordCardRose);

    private static readonly FillColor[] letters = [tomato, tangerine, leaf, sky, rose];
    private static readonly FillColor[] digits = [rose, tomato, tangerine, sunny, leaf, lagoon, sky, plum, rose, tangerine];

    /// <summary>Letters take turns; a digit has the colour in which it will dance.</summary>
    public static FillColor Of(char character) => char.IsDigit(character) ? digits[character - '0'] : letters[character % letters.Length];
}
