using System.Text.Json;
using System.Text.Json.Serialization;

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

public sealed record SavedDataParserPair(string? k, [property: JsonConverter(typeof(PlainText))] string? v);

/// <summary>Whoever mends a file by hand may leave out the quotes around a number.</summary>
internal sealed class PlainText : JsonConverter<string>
{
    public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        using var value = JsonDocument.ParseValue(ref reader);
        return value.RootElement.ToString();
    }

    public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}
