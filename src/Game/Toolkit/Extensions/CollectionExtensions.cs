namespace Utility;

/// <summary>What the games do with their lists of rounds, colours and places.</summary>
public static class CollectionExtensions
{
    private static Random Rng => Session.Current.Random;

    public static void Shuffle<T>(this IList<T> list) => Shuffle(list, null);

    public static void Shuffle<T>(this IList<T> list, Random? rng)
    {
        Checks.NotMissing(list);
        rng ??= Rng;
        for (var n = list.Count; n > 1; n--)
        {
            var k = rng.Next(n);
            (list[n - 1], list[k]) = (list[k], list[n - 1]);
        }
    }

    /// <summary>A copy in random order; the list itself may belong to others.</summary>
    public static List<T> Shuffled<T>(this IEnumerable<T> items)
    {
        List<T> copy = [.. items];
        copy.Shuffle();
        return copy;
    }

    /// <summary>Tries to keep equal items apart.</summary>
    /// <returns>False, with the list untouched, when one value fills more than half of it.</returns>
    public static bool ShuffleNoRepeats<T>(this IList<T> list) where T : notnull
    {
        Checks.NotMissing(list);
        if (list.Count <= 1)
            return true;
        if (list.CountBy(item => item).Any(group => group.Value > (list.Count + 1) / 2))
            return false;
        list.Shuffle();
        var same = EqualityComparer<T>.Default;
        for (var i = 1; i < list.Count; i++)
        {
            if (!same.Equals(list[i], list[i - 1]))
                continue;
            for (var j = i + 1; j < list.Count; j++)
            {
                if (same.Equals(list[j], list[i - 1]))
                    continue;
                (list[i], list[j]) = (list[j], list[i]);
                break;
            }
        }
        return true;
    }

    public static T? GetRandomItemFromList<T>(this IReadOnlyList<T> list) => list.Count == 0 ? default : list[Rng.Next(list.Count)];

    public static T[] GetValuesFromIndexCount<T>(this T[] array, int startIndex, int count) => array[startIndex..(startIndex + count)];

    /// <summary>Joined lazily: later changes of the lists show.</summary>
    public static IEnumerable<T> AppendItemsFromDictionary<TKey, T>(this IEnumerable<T> items, IReadOnlyDictionary<TKey, IReadOnlyList<T>> lists, IReadOnlyList<TKey> keys) =>
        items.Concat(keys.Where(lists.ContainsKey).SelectMany(key => lists[key]));

    public static bool AreEqual<T>(this IReadOnlyList<T>? list) =>
        list == null || list.All(item => EqualityComparer<T>.Default.Equals(item, list[0]));

    public static void AddMany<T>(this List<T> list, T value, int count)
    {
        Checks.NotMissing(list);
        Checks.NotNegative(count);
        for (var i = 0; i < count; i++)
            list.Add(value);
    }
}
