using System.Text.RegularExpressions;

namespace Utility;

/// <summary>Colours parts of a text with tags.</summary>
public static partial class StringTagInserter
{
    private const string FallbackColor = "FFFFFF";

    public static string InsertColorTagForPattern(string? input, string? pattern, Color color, bool caseSensitive = false) =>
        InsertColorTagForPattern(input, pattern, color.WithAlpha(1).ToString()[..7], caseSensitive);

    /// <param name="pattern">Taken as it is written.</param>
    /// <param name="colorHex">Three, six or eight digits; white if it is none.</param>
    public static string InsertColorTagForPattern(string? input, string? pattern, string? colorHex, bool caseSensitive = false)
    {
        if (string.IsNullOrEmpty(input) || string.IsNullOrEmpty(pattern))
            return input ?? "";
        // Letters inside tags are left alone, and so is what has a colour of its own: the text may pass here twice.
        var parts = $"<[^<>]*>|(?<!<color=#[0-9A-Fa-f]{{6,8}}>)(?<found>{Regex.Escape(pattern)})(?!</color>)";
        var options = RegexOptions.CultureInvariant | (caseSensitive ? RegexOptions.None : RegexOptions.IgnoreCase);
        var color = Normalize(colorHex);
        return Regex.Replace(input, parts, match => match.Groups["found"].Success ? $"<color=#{color}>{match.Value}</color>" : match.Value, options);
    }

    private static string Normalize(string? colorHex)
    {
        var digits = (colorHex ?? "").Trim().TrimStart('#').ToUpperInvariant();
        if (digits.Length == 3)
            digits = string.Concat(digits.Select(static digit => new string(digit, 2)));
        return ColorDigits().IsMatch(digits) ? digits : FallbackColor;
    }

    [GeneratedRegex("^([0-9A-F]{6}|[0-9A-F]{8})$")]
    private static partial Regex ColorDigits();
}
