/*
 * Shortens text and splits joined words at their capitals.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Utility;

public static partial class StringExtensions
{
    [return: NotNullIfNotNull(nameof(text))]
    public static string? TrimToMaxCharacters(this string? text, int maxLength) =>
        text == null || text.Length <= maxLength ? text : text[..maxLength];

    /// <summary>Parts the words of a name in code: BellPepperRed.</summary>
    public static string SeparateWords(this string name, string separator) => InnerCapitals().Replace(name, separator + "$0");

    /// <summary>
    /// The lookbehind spares a capital at the very start, and only A to Z count: with a space,
    /// BellPepperRed becomes Bell Pepper Red, but ABC becomes A B C.
    /// </summary>
    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex InnerCapitals();
}
