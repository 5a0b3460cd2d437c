namespace Activities.VuzaDadaraz;

/// <summary>Which socks lie together, so that one has to look more closely.</summary>
public enum SockLikeness
{
    /// <summary>Each pair has its own colour.</summary>
    Clear,

    /// <summary>Some look alike from afar.</summary>
    Near,

    /// <summary>Two patterns, each in the same two colours.</summary>
    Square,
}

/// <summary>What is on the socks. Each design is a drawing of a sock and one of a folded pair.</summary>
public static class SockDesigns
{
    public static readonly string[] White = ["white-frill", "white-lines", "white-plain", "white-ribs"];
    public static readonly string[] Colourful = ["bee", "clouds", "daisies", "dots", "hearts", "night", "rainbow", "stars", "stripes", "zigzag"];

    private const string SameColour = "OtherPattern"; // the narrator's lines
    private const string SamePattern = "OtherColour";

    private static readonly string[][] near = [["night", "stars"], ["dots", "zigzag"], ["daisies", "stripes"]];

    // Neighbours in a row share their colours, those in a column their pattern.
    private static readonly string[][] squares = [["dots", "stars-tomato", "dots-plum", "stars"], ["stripes", "zigzag-lagoon", "stripes-tangerine", "zigzag"], ["clouds", "daisies-sky", "clouds-leaf", "daisies"]];

    public static DrawingName Sock(string design) => new($"games/VuzaDadaraz/sock-{design}");

    public static DrawingName Pair(string design) => new($"games/VuzaDadaraz/pair-{design}");

    /// <summary>A list for each round. None comes twice, as long as there are enough.</summary>
    public static string[][] Deal(IReadOnlyList<int> pairs, SockLikeness likeness)
    {
        var groups = (likeness switch { SockLikeness.Near => near, SockLikeness.Square => squares, _ => [] }).Shuffled();
        var inGroups = groups.SelectMany(static group => group).ToArray();
        var others = new Queue<string>(Colourful.Except(inGroups).Shuffled());
        return [.. pairs.Select((count, round) =>
        {
            var designs = groups.Count > 0 ? groups[round % groups.Count].Take(count).ToList() : [];
            while (designs.Count < count)
            {
                var next = others.Dequeue();
                others.Enqueue(next);
                designs.Add(next);
            }
            return designs.ToArray();
        })];
    }

    /// <summary>What the narrator says of two that are nearly the same.</summary>
    public static string? Difference(string one, string other)
    {
        if (near[0].Contains(one) && near[0].Contains(other))
            return SameColour;
        foreach (var square in squares)
        {
            var (a, b) = (Array.IndexOf(square, one), Array.IndexOf(square, other));
            if (a >= 0 && b >= 0)
                return a / 2 == b / 2 ? SameColour : a % 2 == b % 2 ? SamePattern : null;
        }
        return null;
    }
}
