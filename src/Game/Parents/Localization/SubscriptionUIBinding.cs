using System.Text.RegularExpressions;

namespace Subscription.Localization;

public enum SubscriptionUIBindingObjectType
{
    Text = 0,
    TextColor = 1,
    ImageColor = 2,
}

/// <param name="binding">The text's key.</param>
public readonly record struct SubscriptionUIBindingData(SubscriptionUIBindingObjectType object_type, string binding);

/// <summary>Puts texts and colours onto its object's label or image as it is created. An empty text changes nothing.</summary>
public sealed partial class SubscriptionUIBinding : Component
{
    public required IReadOnlyList<SubscriptionUIBindingData> bindings { get; init; }

    protected override void OnCreated()
    {
        foreach (var (kind, key) in bindings)
        {
            var text = SubscriptionLocalizationManager.GetUIValue(key);
            if (text.Length > 0)
                Apply(kind, text);
        }
    }

    private void Apply(SubscriptionUIBindingObjectType kind, string text)
    {
        if (kind == SubscriptionUIBindingObjectType.Text)
            Get<Label>()?.Text = Regex.Unescape(text);
        else if (ReadColor(text) is not { } color)
            return;
        else if (kind == SubscriptionUIBindingObjectType.TextColor)
            Get<Label>()?.Color = color;
        else
            Get<UiImage>()?.Color = color;
    }

    /// <summary>As web pages write them: "#RGB", "#RRGGBB", either with a transparency, or a name.</summary>
    private static Color? ReadColor(string text)
    {
        if (HexColor().IsMatch(text))
            return Color.Hex(text.Length > 5 ? text : string.Concat(text.Skip(1).Select(static digit => new string(digit, 2))));
        var named = System.Drawing.Color.FromName(text);
        return named is { IsKnownColor: true, IsSystemColor: false } ? new(named.R / 255f, named.G / 255f, named.B / 255f, named.A / 255f) : null;
    }

    [GeneratedRegex(@"^#([0-9a-fA-F]{3,4}|[0-9a-fA-F]{6}|[0-9a-fA-F]{8})\z")]
    private static partial Regex HexColor();
}
