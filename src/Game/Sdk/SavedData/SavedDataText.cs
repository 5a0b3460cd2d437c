using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Wumbles.Sdk;

/// <summary>The text of the saved-data file: a list of keys and values, padded to one size.</summary>
public static class SavedDataText
{
    public const int PaddedLength = 100_000;

    private static readonly SearchValues<char> special = SearchValues.Create(
        "\"\\" + string.Concat(Enumerable.Range(0, 32).Select(code => (char)code)));

    public static string Write(IEnumerable<KeyValuePair<string, string>> pairs)
    {
        var text = new StringBuilder(PaddedLength);
        text.Append("{\n\t\"pairs\":[");
        var first = true;
        foreach (var (key, value) in pairs)
        {
            if (!first)
                text.Append(',');
            first = false;
            text.Append("\n\t\t{\n\t\t\t\"k\":\"");
            AppendEscaped(text, key);
            text.Append("\",\n\t\t\t\"v\":\"");
            if (IsEscapedJson(value))
                text.Append(value);
            else
                AppendEscaped(text, value);
            text.Append("\"\n\t\t}");
        }
        text.Append("\n\t]\n}");
        AddPadding(text);
        return text.ToString();
    }

    /// <exception cref="JsonException">It isn't such a text.</exception>
    public static Dictionary<string, string> Read(string text) =>
        JsonSerializer.Deserialize(text, SdkJsonTypes.Default.SavedDataParserPairs) is { pairs: not null } document
            ? document.ToDictionary()
            : throw new JsonException("There are no pairs in it."); // an empty list is something else: nothing was saved yet

    private static void AddPadding(StringBuilder text)
    {
        if (text.Length < PaddedLength)
            text.Append('\n');
        if (text.Length < PaddedLength)
            text.Append(' ', PaddedLength - text.Length);
    }

    /// <summary>
    /// JSON whose quotes are escaped once already, as <see cref="SavedData.SetJSON"/> keeps it in memory. It goes to
    /// the file as it is and comes back with plain quotes, which reads the same through
    /// <see cref="SavedData.GetJSON"/>. With any other escape in it, that would lose something.
    /// </summary>
    private static bool IsEscapedJson(string value)
    {
        if (value.Length == 0 || value[0] is not ('{' or '['))
            return false;
        var rest = value.AsSpan();
        var found = false;
        for (int at; (at = rest.IndexOfAny(special)) >= 0; rest = rest[(at + 2)..])
        {
            if (rest[at] != '\\' || at + 1 >= rest.Length || rest[at + 1] != '"')
                return false;
            found = true;
        }
        return found;
    }

    private static void AppendEscaped(StringBuilder text, string value)
    {
        var rest = value.AsSpan();
        for (int at; (at = rest.IndexOfAny(special)) >= 0; rest = rest[(at + 1)..])
        {
            text.Append(rest[..at]).Append(rest[at] switch
            {
                '"' => "\\\"",
                '\\' => "\\\\",
                '\n' => "\\n",
                '\r' => "\\r",
                '\t' => "\\t",
                var code => string.Create(CultureInfo.InvariantCulture, $"\\u{(int)code:x4}"),
            });
        }
        text.Append(rest);
    }
}
