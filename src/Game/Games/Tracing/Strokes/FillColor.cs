namespace Activities.Tracing;

/// <summary>A crayon: its colour, and the same in the shade.</summary>
/// <param name="Card">What a letter of this colour wins.</param>
public readonly record struct FillColor(Color Base, Color Shade, DrawingName? Card = null)
{
    private static readonly FillColor tomato = new(Color.Hex("#F2604F"), Color.Hex("#D3433F"), Art.Games.Tracing.WordCardTomato);
    private static readonly FillColor tangerine = new(Color.Hex("#FF9A3C"), Color.Hex("#E87722"), Art.Games.Tracing.WordCardTangerine);
    private static readonly FillColor sunny = new(Color.Hex("#FFCB3D"), Color.Hex("#F0A422"));
    private static readonly FillColor leaf = new(Color.Hex("#6FC05B"), Color.Hex("#489C4F"), Art.Games.Tracing.WordCardLeaf);
    private static readonly FillColor lagoon = new(Color.Hex("#3EBFB0"), Color.Hex("#23968F"));
    private static readonly FillColor sky = new(Color.Hex("#58B5F0"), Color.Hex("#348DD3"), Art.Games.Tracing.WordCardSky);
    private static readonly FillColor plum = new(Color.Hex("#8F70D9"), Color.Hex("#6C50B8"));
    private static readonly FillColor rose = new(Color.Hex("#FF8FB0"), Color.Hex("#E5688F"), Art.Games.Tracing.WordCardRose);

    private static readonly FillColor[] letters = [tomato, tangerine, leaf, sky, rose];
    private static readonly FillColor[] digits = [rose, tomato, tangerine, sunny, leaf, lagoon, sky, plum, rose, tangerine];

    /// <summary>Letters take turns; a digit has the colour in which it will dance.</summary>
    public static FillColor Of(char character) => char.IsDigit(character) ? digits[character - '0'] : letters[character % letters.Length];
}
