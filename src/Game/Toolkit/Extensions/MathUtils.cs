namespace Activities.Toolkit;

/// <summary>Random picks for rounds and answers. Numbers are read by <see cref="Wumbles.Sdk.MathUtils"/>.</summary>
public static class MathUtils
{
    public static IList<T> FisherYatesShuffle<T>(this IList<T> list)
    {
        list.Shuffle();
        return list;
    }

    /// <summary>Shuffles the list and takes at least one of it.</summary>
    public static List<T> FisherYatesTake<T>(this IList<T> list, int takeCount) =>
        [.. list.FisherYatesShuffle().Take(Math.Max(takeCount, 1))];

    /// <summary>Each element, with up to one copy less than the maximum behind it.</summary>
    public static List<T> DuplicateRandom<T>(this IEnumerable<T> list, int maxDuplicates)
    {
        List<T> result = [];
        foreach (var item in list)
            result.AddMany(item, 1 + Session.Current.Random.Range(0, maxDuplicates));
        return result;
    }
}
