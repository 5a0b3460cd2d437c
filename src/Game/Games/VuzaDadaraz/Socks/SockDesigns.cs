namespace Activities.VuzaDadaraz;

/// <summary>Knows which designs look alike.</summary>
public static class SockDesigns
{
    private const string SameColour = "OtherPattern"; // the narrator's lines
    private const string SamePattern = "OtherColour";

    private static readonly string[] blue = ["night", "stars"];

    // Neighbours in a row share their colours, those in a column their pattern.
    private static readonly string[][] squares = [["dots", "stars-tomato", "dots-plum", "stars"], ["stripes", "zigzag-lagoon", "stripes-tangerine", "zigzag"], ["clouds", "daisies-sky", "clouds-leaf", "daisies"]];

    /// <summary>A list for each round. None comes twice.</summary>
    public static NormalAndFoldedSock_VuzaDadaraz[][] Deal(IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz> all, IReadOnlyList<int> pairs)
    {
        var pool = new Queue<NormalAndFoldedSock_VuzaDadaraz>(all.Shuffled());
        return [.. pairs.Select(count => Enumerable.Range(0, count).Select(_ => pool.Dequeue()).ToArray())];
    }

    /// <summary>What the narrator says of two that are nearly the same.</summary>
    public static string? Difference(SockDesign one, SockDesign other)
    {
        if (blue.Contains(one.Name) && blue.Contains(other.Name))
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
