using System.Globalization;
using System.Text;

namespace Wumbles.Analytics;

/// <summary>Writes flat JSON objects of texts into one buffer that is used again and again.</summary>
public sealed class StaticJsonBuilder
{
    private const int STRING_BUILDER_LENGTH = 256;

    private readonly StringBuilder builder = new(STRING_BUILDER_LENGTH);
    private bool isFirst = true;

    public void Reset()
    {
        builder.Clear();
        isFirst = true;
    }

    public void AddObjectStart()
    {
        builder.Append('{');
        isFirst = true;
    }

    public void AddObjectEnd()
    {
        builder.Append('}');
        isFirst = false;
    }

    public StringBuilder AddKey(string key)
    {
        if (!isFirst)
            builder.Append(',');
        isFirst = false;
        return builder.Append('"').Append(key).Append("\":");
    }

    /// <summary>A missing value leaves its key out.</summary>
    public void AddKeyValuePair(string key, string? value)
    {
        if (value == null)
            return;
        AddKey(key).Append('"');
        foreach (var letter in value)
            AddEscaped(letter);
        builder.Append('"');
    }

    public void AddKeyValuePair(string key, long? value)
    {
        if (value is { } number)
            AddKey(key).Append(CultureInfo.InvariantCulture, $"\"{number}\"");
    }

    /// <summary>Embeds a value that is JSON already.</summary>
    public void AddJsonString(string key, string? json)
    {
        if (json != null)
            AddKey(key).Append(json);
    }

    public string CreateFromDictionary(Dictionary<string, string?> values)
    {
        Reset();
        AddObjectStart();
        foreach (var (key, value) in values)
            AddKeyValuePair(key, value);
        AddObjectEnd();
        return GetJsonString();
    }

    public string GetJsonString() => builder.ToString();

    // One unescaped quote in a label would make the whole batch unreadable, and every later one with it.
    private void AddEscaped(char letter)
    {
        switch (letter)
        {
            case '"' or '\\': builder.Append('\\').Append(letter); break;
            case '\n': builder.Append("\\n"); break;
            case '\r': builder.Append("\\r"); break;
            case '\t': builder.Append("\\t"); break;
            case < ' ': builder.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}"); break;
            default: builder.Append(letter); break;
        }
    }
}
