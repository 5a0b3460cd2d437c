using System.Globalization;

namespace Subscription.Database;

/// <summary>The fields of a request, in their order. A name may come twice.</summary>
public sealed class WWWForm
{
    private readonly List<KeyValuePair<string, string>> fields = [];

    public IReadOnlyList<KeyValuePair<string, string>> Fields => fields;

    /// <returns>The form, so that calls chain.</returns>
    public WWWForm AddField(string name, string? value)
    {
        fields.Add(new(name, value ?? ""));
        return this;
    }

    public WWWForm AddField(string name, int value) => AddField(name, value.ToString(CultureInfo.InvariantCulture));

    public WWWForm AddField(string name, bool value) => AddField(name, value ? "1" : "0");
}
