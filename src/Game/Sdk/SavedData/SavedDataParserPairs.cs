namespace Wumbles.Sdk;

// Named as in the file of saved data.

public sealed record SavedDataParserPairs(List<SavedDataParserPair?>? pairs)
{
    /// <summary>When a key comes twice, the later value counts.</summary>
    public Dictionary<string, string> ToDictionary()
    {
        var result = new Dictionary<string, string>();
        foreach (var pair in pairs?.OfType<SavedDataParserPair>() ?? [])
            result[pair.k ?? ""] = pair.v ?? "";
        return result;
    }
}

public sealed record SavedDataParserPair(string? k, string? v);
