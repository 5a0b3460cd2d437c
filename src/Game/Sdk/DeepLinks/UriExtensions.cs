using System.Text.RegularExpressions;

namespace Wumbles.Sdk;

public static partial class UriExtensions
{
    /// <summary>Values keep their escapes. Pairs without a value are left out.</summary>
    /// <returns>Null when a name comes twice: nobody can tell which one is meant.</returns>
    public static IReadOnlyDictionary<string, string>? ParseQueryString(this Uri link)
    {
        var result = new Dictionary<string, string>();
        foreach (Match pair in Pair().Matches(link.PathAndQuery))
        {
            if (!result.TryAdd(pair.Groups[1].Value, pair.Groups[2].Value))
                return null;
        }
        return result;
    }

    [GeneratedRegex(@"[?&](\w[\w.]*)=([^?&]+)")]
    private static partial Regex Pair();
}
