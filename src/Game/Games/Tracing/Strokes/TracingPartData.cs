using System.Text;

namespace Activities.Tracing;

/// <summary>
/// A letter or digit as children learn to write it: the strokes of the alphabet in which the whole game is written.
/// </summary>
/// <param name="Strokes">In the order of writing.</param>
public sealed record TracingPartData(IReadOnlyList<SplineData> Strokes, FillColor Color)
{
    /// <summary>World units for one of the alphabet's.</summary>
    private const float Size = 0.0082f;

    /// <summary>The pen is so much wider than that of the alphabet.</summary>
    private const float ExtraGap = 80;

    /// <summary>Of a capital, between the middles of its lines.</summary>
    public const float CapHeight = Letters.CapHeight * Size;

    /// <summary>Puts the characters side by side, around the middle of the whole.</summary>
    /// <param name="gap">Between them, in the alphabet's units, besides their own.</param>
    public static IReadOnlyList<TracingPartData> Write(string text, float gap = ExtraGap)
    {
        var letters = text.Select(Find).ToArray();
        var x = -(letters.Sum(letter => letter.Advance) + gap * (letters.Length - 1)) / 2;
        List<TracingPartData> parts = [];
        foreach (var (character, letter) in text.Zip(letters))
        {
            var place = Matrix3x2.CreateTranslation(x, Letters.CapHeight / 2) * Matrix3x2.CreateScale(Size, -Size);
            if (letter.Strokes.Count > 0)
                parts.Add(new([.. letter.Strokes.Select(stroke => SplineData.Read(stroke, place))], FillColor.Of(character)));
            x += letter.Advance + gap;
        }
        return parts;
    }

    private static Letter Find(char character) => Session.Current.Get<Letters>().Find(new Rune(character))
        ?? throw new KeyNotFoundException($"The alphabet has no strokes for '{character}'.");
}
