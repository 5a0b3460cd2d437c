namespace Activities.Tracing;

/// <summary>A word in crayon, whose letters move one by one. Its object is the middle of the line on which it stands.</summary>
public sealed class WrittenWord : Component
{
    private const float CapitalHeight = 1.18f;
    private const float MostWidth = 6.9f;
    private const float Gap = 70;
    private const float Pen = 1.25f;
    private const float DotLength = 1; // of its stroke
    private const float DotLift = 0.7f; // or the wide pen would join it to its stem
    private const float PopSeconds = 0.25f;
    private const float PopDelay = 0.05f;
    private const float HopSeconds = 0.4f;
    private const float HopDelay = 0.07f;
    private const float HopHeight = 0.22f;

    private static readonly Vector2 shade = new(0.1f, -0.34f);

    private readonly List<Node> letters = [];

    public required int Order { get; init; }

    /// <param name="first">The first letter has the colour in which it was traced.</param>
    public void Write(string word, FillColor first, FillColor rest)
    {
        Clear();
        var parts = TracingPartPresentationData.Write(word, Gap);
        var bounds = SplineData.BoundsOf(parts.SelectMany(part => part.Strokes));
        var size = MathF.Min(CapitalHeight / TracingPartData.CapHeight, MostWidth / (bounds.Width + Pen));
        foreach (var part in parts)
        {
            var color = letters.Count == 0 ? first : rest;
            var middle = part.Bounds.Center;
            var letter = Node.Add("Letter", ((middle + new Vector2(-bounds.Center.X, TracingPartData.CapHeight / 2)) * size).WithZ(0));
            foreach (var strokes in part.Strokes.GroupBy(stroke => stroke.Length < DotLength))
            {
                var lift = new Vector2(0, strokes.Key ? DotLift : 0);
                var ink = letter.Add("Ink", ((lift - middle) * size).WithZ(0));
                ink.Scale = new(size);
                ink.Add(new PenRenderer { Strokes = [.. strokes], Layers = [new(color.Shade, Pen, shade), new(color.Base, Pen)], Order = Order, IsFine = true });
            }
            letters.Add(letter);
            letter.Scale = Vector3.Zero;
            letter.Wake();
            letter.ScaleTo(1, PopSeconds, Ease.OutBack).Play(delay: letters.Count * PopDelay);
        }
    }

    public void Clear()
    {
        foreach (var letter in letters)
            letter.Destroy();
        letters.Clear();
    }

    /// <summary>While it is said.</summary>
    public void Hop()
    {
        for (var i = 0; i < letters.Count; i++)
            letters[i].PunchPosition(new(0, HopHeight, 0), HopSeconds, frequency: 2).Play(delay: i * HopDelay);
    }
}
