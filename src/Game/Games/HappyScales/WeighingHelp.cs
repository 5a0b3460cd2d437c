namespace Activities.HappyScales;

/// <summary>What to do next, wherever the things lie by now.</summary>
public static class WeighingHelp
{
    public const int Table = -1;

    /// <param name="weights">Of all things.</param>
    /// <param name="places">For each the number of the plate on which it lies, or <see cref="Table"/>.</param>
    /// <returns>A thing and where it belongs, on the way with the fewest steps. What must come off comes off first.</returns>
    public static (int Thing, int Place)? NextStep(IReadOnlyList<int> weights, IReadOnlyList<int> places, int plates, int target)
    {
        var wanted = new int[weights.Count];
        var missing = Enumerable.Repeat(target, plates).ToArray();
        int[]? best = null;
        var fewest = int.MaxValue;
        Try(0, 0);
        if (best == null)
            return null;
        var steps = Enumerable.Range(0, weights.Count).Where(i => best[i] != places[i]).ToArray();
        return steps.Length == 0 ? null : steps.OrderBy(i => best[i] != Table).ThenByDescending(i => weights[i]).Select(i => (i, best[i])).First();

        void Try(int thing, int moved)
        {
            if (moved >= fewest)
                return;
            if (thing == weights.Count)
            {
                if (missing.All(static left => left == 0))
                    (best, fewest) = ([.. wanted], moved);
                return;
            }
            for (var place = Table; place < plates; place++)
            {
                if (place != Table && missing[place] < weights[thing])
                    continue;
                wanted[thing] = place;
                if (place != Table)
                    missing[place] -= weights[thing];
                Try(thing + 1, moved + (place == places[thing] ? 0 : 1));
                if (place != Table)
                    missing[place] += weights[thing];
            }
        }
    }
}
