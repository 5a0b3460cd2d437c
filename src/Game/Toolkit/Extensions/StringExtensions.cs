using System.Diagnostics.CodeAnalysis;

namespace Utility;

public static class StringExtensions
{
    [return: NotNullIfNotNull(nameof(text))]
    public static string? TrimToMaxCharacters(this string? text, int maxLength) =>
        text == null || text.Length <= maxLength ? text : text[..maxLength];
}
