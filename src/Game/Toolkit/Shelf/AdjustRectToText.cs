namespace Utility;

/// <summary>Lets a text field grow and shrink with its text.</summary>
public sealed class AdjustRectToText : Component
{
    public required TextField InputField { get; init; }

    /// <summary>What is resized; the field's own frame if left out.</summary>
    public UiRect? RectTransform { get; init; }

    public float MinHeight { get; init; } = 200;

    public float MaxHeight { get; init; } = 1000;

    public float Padding { get; init; } = 10;

    protected override void OnEnabled() => InputField.Changed += OnTextChanged;

    protected override void OnDisabled() => InputField.Changed -= OnTextChanged;

    public void OnTextChanged(string text)
    {
        // Beyond the largest size the text moves inside its field instead.
        var height = InputField.Label.PreferredHeight;
        if (height <= MaxHeight && (RectTransform ?? InputField.Node.Rect) is { } rect)
            rect.SizeDelta = rect.SizeDelta with { Y = Math.Clamp(height + Padding, MinHeight, MaxHeight) };
    }
}
