using Wumbles.Parents;

namespace Activities;

/// <summary>
/// Chance that takes turns: at first all come once, then whatever hasn't come for the longest time, or nearly. So all come
/// about equally often, and none twice running. Each child has its own turns. They go on when the app is opened again, as most
/// children play a game no more than once or twice an evening.
/// </summary>
public static class Turns
{
    private const string KeyPrefix = "Turns_";
    private const char Separator = '|';
    private const int Next = 3; // chance decides among so many, or the order would always be the same

    /// <param name="name">Whose turns these are. It is saved.</param>
    /// <param name="choices">Those that fit now. The others keep their turn.</param>
    /// <param name="by">What tells the choices apart, if not their own text. It is saved, too.</param>
    /// <param name="isSameAgain">For a child that comes back to an open game.</param>
    public static T PickInTurn<T>(this Random random, string name, IReadOnlyList<T> choices, Func<T, object>? by = null, bool isSameAgain = false)
    {
        if (choices.Count == 0)
            throw new ArgumentException($"Nobody is left whose turn it could be in '{name}'.", nameof(choices));
        var came = ChildProgress.Get(KeyPrefix + name).Split(Separator, StringSplitOptions.RemoveEmptyEntries).ToList(); // the latest is the last
        var mixed = choices.ToList();
        mixed.Shuffle(random); // in any case: who comes back finds all other chances again, too
        if (isSameAgain && mixed.FindIndex(one => TextOf(one) == came.LastOrDefault()) is >= 0 and var latest)
            return mixed[latest];
        var next = mixed.FindAll(one => !came.Contains(TextOf(one)));
        if (next.Count == 0)
            next = [.. mixed.OrderBy(one => came.IndexOf(TextOf(one))).Take(Math.Min(Next, (mixed.Count + 1) / 2))];
        var picked = mixed.Find(next.Contains)!;
        came.Remove(TextOf(picked));
        ChildProgress.Set(KeyPrefix + name, string.Join(Separator, came.Append(TextOf(picked))));
        return picked;

        string TextOf(T one) => $"{by?.Invoke(one) ?? one}";
    }

    /// <summary>Different ones, as many as there are.</summary>
    public static List<T> PickInTurn<T>(this Random random, string name, IReadOnlyList<T> choices, int count, Func<T, object>? by = null)
    {
        List<T> picked = [];
        while (picked.Count < Math.Min(count, choices.Count))
            picked.Add(random.PickInTurn(name, [.. choices.Except(picked)], by));
        return picked;
    }
}
