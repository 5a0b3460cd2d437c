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
        else if (!HexColor().IsMatch(text))
            return;
        else if (kind == SubscriptionUIBindingObjectType.TextColor)
            Get<Label>()?.Color = Color.Hex(text);
        else
            Get<UiImage>()?.Color = Color.Hex(text);
    }

    [GeneratedRegex("^#([0-9a-fA-F]{6}|[0-9a-fA-F]{8})$")]
    private static partial Regex HexColor();
}
