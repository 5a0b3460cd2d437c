namespace Activities.ColorCups;

/// <summary>Finds a short way to sort the colours: for dealing, and for the hand that helps.</summary>
public static class CupsSolver
{
    private const int Patience = 4000; // states; a deal that needs more is dealt anew

    /// <returns>The pours in order, or null if none were found in time.</returns>
    public static IReadOnlyList<Pour>? Solve(Cups start)
    {
        var open = new PriorityQueue<(Cups Cups, Step? Way, int Pours), int>();
        var seen = new HashSet<string> { start.Key() };
        open.Enqueue((start, null, 0), 0);
        for (var i = 0; i < Patience && open.TryDequeue(out var state, out _); i++)
        {
            var (cups, way, pours) = state;
            if (cups.IsSolved)
                return Unwind(way);
            for (var from = 0; from < cups.Glasses.Count; from++)
            {
                for (var to = 0; to < cups.Glasses.Count; to++)
                {
                    if (cups.TryPour(from, to) is not { } pour)
                        continue;
                    var next = cups.After(pour);
                    if (seen.Add(next.Key()))
                        open.Enqueue((next, new(pour, way), pours + 1), pours + 1 + 2 * next.FewestPours);
                }
            }
        }
        return null;
    }

    private static List<Pour> Unwind(Step? way)
    {
        List<Pour> pours = [];
        for (; way != null; way = way.Before)
            pours.Insert(0, way.Pour);
        return pours;
    }

    private sealed record Step(Pour Pour, Step? Before);
}
