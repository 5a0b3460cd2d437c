namespace Activities.VuzaDadaraz;

/// <summary>Knows which designs look alike.</summary>
public static class SockDesigns
{
    private const string SameColour = "OtherPattern"; // the narrator's lines
    private const string SamePattern = "OtherColour";

    private static readonly string[][] near = [["night", "stars"], ["dots", "zigzag"], ["daisies", "stripes"]];

    // Neighbours in a row share their colours, those in a column their pattern.
    private static readonly string[][] squares = [["dots", "stars-tomato", "dots-plum", "stars"], ["stripes", "zigzag-lagoon", "stripes-tangerine", "zigzag"], ["clouds", "daisies-sky", "clouds-leaf", "daisies"]];

    /// <summary>A list for each round. None comes twice, as long as there are enough.</summary>
    /// <param name="all">Those that don't look alike are taken from here.</param>
    public static NormalAndFoldedSock_VuzaDadaraz[][] Deal(IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz> all, IReadOnlyList<int> pairs, SockLikeness likeness)
    {
        var groups = (likeness switch { SockLikeness.Near => near, SockLikeness.Square => squares, _ => [] })
            .Select(static group => group.Select(static name => new NormalAndFoldedSock_VuzaDadaraz(name)).ToArray()).Shuffled();
        var others = new Queue<NormalAndFoldedSock_VuzaDadaraz>(all.Except(groups.SelectMany(static group => group)).Shuffled()
            .DistinctBy(static design => Array.Find(near, pair => pair.Contains(design.Name)) ?? (object)design.Name));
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
    public static string? Difference(SockDesign one, SockDesign other)
    {
        if (near[0].Contains(one.Name) && near[0].Contains(other.Name))
            return SameColour;
        foreach (var square in squares)
        {
            var (a, b) = (Array.IndexOf(square, one.Name), Array.IndexOf(square, other.Name));
            if (a >= 0 && b >= 0)
                return a / 2 == b / 2 ? SameColour : a % 2 == b % 2 ? SamePattern : null;
        }
        return null;
    }
}
