using System.Text;

namespace Activities.Tracing;

/// <summary>A character at its place in a number or word, and in its crayon.</summary>
/// <param name="Offset">From the middle of the whole to where the character begins.</param>
public sealed record TracingPartPresentationData(TracingPartData PartData, Vector2 Offset)
{
    /// <summary>The pen is so much wider than that of the alphabet.</summary>
    private const float ExtraGap = 80;

    private const float FootHeight = 0.25f; // of the whole

    public IReadOnlyList<SplineData> Strokes { get; } = [.. PartData.Strokes.Select(stroke => stroke.MovedBy(Offset))];

    public FillColor Color => FillColor.Of(PartData.PartName);

    public Rect Bounds => SplineData.BoundsOf(Strokes);

    /// <summary>What it stands on: of an F its stem, of an A both legs.</summary>
    public Rect Foot
    {
        get
        {
            var top = Bounds.Y + FootHeight * Bounds.Height;
            var points = Strokes.SelectMany(stroke => stroke.Points.ToArray()).Where(point => point.Y <= top).ToArray();
            return Rect.Between(points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        }
    }

    /// <summary>Puts the characters side by side, around the middle of the whole.</summary>
    /// <param name="gap">Between them, in the alphabet's units, besides their own.</param>
    public static IReadOnlyList<TracingPartPresentationData> Write(string text, float gap = ExtraGap)
    {
        var letters = text.Select(Find).ToArray();
        var x = -(letters.Sum(letter => letter.Advance) + gap * (letters.Length - 1)) / 2;
        List<TracingPartPresentationData> parts = [];
        foreach (var (character, letter) in text.Zip(letters))
        {
            if (letter.Strokes.Count > 0)
                parts.Add(new(TracingPartData.Read(character, letter), new(x * TracingPartData.Size, 0)));
            x += letter.Advance + gap;
        }
        return parts;
    }

    private static Letter Find(char character) => Session.Current.Get<Letters>().Find(new Rune(character))
        ?? throw new KeyNotFoundException($"The alphabet has no strokes for '{character}'.");
}
