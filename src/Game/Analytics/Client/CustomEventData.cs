using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>An event of the app, and how its parts become parameters.</summary>
public sealed class CustomEventData
{
    public readonly string eventName;
    public readonly string? category;
    public readonly string? action;
    public readonly string? label;
    public readonly double? value;
    public readonly Action<SendResult>? callback;

    public CustomEventData(string eventName, string? category, string? action, string? label, double? value = null, Action<SendResult>? callback = null)
    {
        if (string.IsNullOrEmpty(eventName))
            throw new ArgumentException("Event name cannot be null or empty!");
        (this.eventName, this.category, this.action, this.label, this.value, this.callback) = (eventName, category, action, label, value, callback);
    }

    /// <param name="trimmed">Something was too long and has been cut.</param>
    public void PopulateDictionary(Dictionary<string, string?> map, out bool trimmed)
    {
        trimmed = false;
        var valueText = Cut(value?.ToString(NobiBeaconWrapper.DOUBLE_FORMAT_TEXT, CultureInfo.InvariantCulture), "value",
            NobiBeaconWrapper.MAXIMUM_ALLOWED_DOUBLE_CHARACTERS, "DoubleToString", ref trimmed);
        Add(map, "c", category, ref trimmed);
        Add(map, "a", action, ref trimmed);
        Add(map, "l", label, ref trimmed);
        Add(map, "v", valueText, ref trimmed);
    }

    private void Add(Dictionary<string, string?> map, string key, string? text, ref bool trimmed)
    {
        if (!string.IsNullOrEmpty(text))
            map[key] = Cut(text, key, NobiBeaconWrapper.EVENT_FIELDS_LENGTH_LIMIT, "AddEventParameter", ref trimmed);
    }

    private string? Cut(string? text, string name, int limit, string caller, ref bool trimmed)
    {
        if (text == null || text.Length <= limit)
            return text;
        trimmed = true;
        NobiLogger.LogWarning($"NobiBeaconWrapper::{caller} - {eventName}, Name '{name}' exceeds {limit} characters. Trimming...");
        return text[..limit];
    }
}
