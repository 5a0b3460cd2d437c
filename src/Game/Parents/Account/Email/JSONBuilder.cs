using System.Collections;
using System.Globalization;
using System.Text;

namespace Subscription.Auth.AWS_Cognito;

/// <summary>Writes JSON whose keys keep their order.</summary>
public sealed class JSONBuilder
{
    private readonly OrderedDictionary<string, object?> values = [];

    /// <returns>The builder, so that calls chain.</returns>
    public JSONBuilder AddKeyValue(string key, object? value)
    {
        values[key] = value;
        return this;
    }

    public JSONBuilder AddKeyObject(string key, JSONBuilder value) => AddKeyValue(key, value);

    public JSONBuilder AddKeyList(string key, IEnumerable value) => AddKeyValue(key, value);

    public string Build() => $"{{{string.Join(", ", values.Select(static pair => $"{Write(pair.Key)}: {Write(pair.Value)}"))}}}";

    private static string Write(object? value) => value switch
    {
        null => "null",
        string text => $"\"{Escape(text)}\"",
        bool flag => flag ? "true" : "false",
        JSONBuilder inner => inner.Build(),
        IEnumerable list => $"[{string.Join(", ", list.Cast<object?>().Select(Write))}]",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "null",
    };

    private static string Escape(string text)
    {
        var escaped = new StringBuilder();
        foreach (var letter in text)
        {
            escaped.Append(letter switch
            {
                '\\' => @"\\",
                '"' => "\\\"",
                '\n' => @"\n",
                '\r' => @"\r",
                '\t' => @"\t",
                '\b' => @"\b",
                '\f' => @"\f",
                < ' ' => $"\\u{(int)letter:x4}",
                _ => letter.ToString(),
            });
        }
        return escaped.ToString();
    }
}
