namespace Activities;

/// <summary>The rule of all lists of data: where a key stands twice, its first entry counts.</summary>
public static class FirstOf
{
    public static Dictionary<TKey, TEntry> Each<TEntry, TKey>(IEnumerable<TEntry> entries, Func<TEntry, TKey> key) where TKey : notnull =>
        Each(entries, key, entry => entry);

    public static Dictionary<TKey, TValue> Each<TEntry, TKey, TValue>(IEnumerable<TEntry> entries, Func<TEntry, TKey> key, Func<TEntry, TValue> value) where TKey : notnull
    {
        var result = new Dictionary<TKey, TValue>();
        foreach (var entry in entries)
            result.TryAdd(key(entry), value(entry));
        return result;
    }
}
