using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Wumbles.Sdk;

/// <summary>JSON as the services write it: by member name, with an empty text for a missing one.</summary>
public static class SdkJson
{
    private static readonly JsonSerializerOptions options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, // letters of all languages as they are
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Converters = { new TextConverter(), new DoubleConverter() },
        TypeInfoResolver = SdkJsonTypes.Default.WithAddedModifier(KeepDefaults),
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, TypeOf<T>());

    /// <exception cref="JsonException">The text isn't JSON or doesn't fit.</exception>
    public static T? Read<T>(string text) => JsonSerializer.Deserialize(text, TypeOf<T>());

    private static JsonTypeInfo<T> TypeOf<T>() => options.TryGetTypeInfo(typeof(T), out var type)
        ? (JsonTypeInfo<T>)type
        : throw new NotSupportedException($"{typeof(T)} can't be written as JSON or read from it. List it in {nameof(SdkJsonTypes)}.");

    // A server's null is as good as a missing member.
    private static void KeepDefaults(JsonTypeInfo type)
    {
        foreach (var property in type.Properties)
        {
            if (property.Set is not { } set || property.PropertyType.IsValueType)
                continue;
            property.Set = (target, value) =>
            {
                if (value != null)
                    set(target, value);
            };
        }
    }

    private sealed class TextConverter : JsonConverter<string>
    {
        public override bool HandleNull => true;

        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetString() ?? "";

        public override void Write(Utf8JsonWriter writer, string? value, JsonSerializerOptions options) => writer.WriteStringValue(value ?? "");
    }

    private sealed class DoubleConverter : JsonConverter<double>
    {
        public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String ? MathUtils.ParseDouble(reader.GetString()!, 0) : reader.GetDouble();

        // A whole number keeps its point, so that strict readers still take it for a fraction.
        public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options)
        {
            if (double.IsInteger(value) && Math.Abs(value) < 1e15)
                writer.WriteRawValue(value.ToString("0.0", System.Globalization.CultureInfo.InvariantCulture));
            else
                writer.WriteNumberValue(value);
        }
    }
}
