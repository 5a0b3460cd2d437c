/*
 * Ties a caption's colour to its field's focus and gives derived fields a prompt and a validity
 * check to override. OnCreated notes the resting colour and sets the prompt, then the handlers
 * listen to the field only while the component is enabled.
 */
using MVC_PortraitNavigation.Base;

namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

/// <summary>A field with its caption. Until somebody types, a prompt stands in it, which the first touch selects.</summary>
public class ParentalAreaInputFieldBase : Component
{
    private Color defaultPlaceholderColor;

    public required TextField InputField { get; init; }

    /// <summary>The caption.</summary>
    public required Label TextPlaceholder { get; init; }

    /// <summary>Of the caption while the field has the keyboard.</summary>
    public Color SelectedColor { get; init; } = ButtonColor.Ink;

    public event Action<string>? OnInputFieldSelected;

    public virtual bool IsValid => true;

    /// <summary>Why <see cref="IsValid"/> said no.</summary>
    public virtual string ValidationMessage { get; protected set; } = "";

    public virtual string DefaultText => "";

    public bool IsInteractive
    {
        get => InputField.IsInteractable;
        set => InputField.IsInteractable = value;
    }

    /// <summary>
    /// After a reset this is the prompt itself, not an empty string. The e-mail field's prompt
    /// fails its check because it has no @.
    /// </summary>
    public string InputText => InputField.Text;

    /// <summary>Puts the prompt back.</summary>
    public virtual void ResetInputField()
    {
        InputField.Text = DefaultText;
        SetTextColor(TextPlaceholder, defaultPlaceholderColor);
    }

    protected override void OnCreated()
    {
        // Must be read before a selection recolours the caption, since deselecting and resetting
        // both return to it. A reset before this would paint the caption in a default colour.
        defaultPlaceholderColor = TextPlaceholder.Color;
        InputField.Prompt = DefaultText;
    }

    protected override void OnEnabled()
    {
        InputField.Began += HandleInputFieldSelected;
        InputField.Ended += HandleInputFieldDeselected;
    }

    protected override void OnDisabled()
    {
        InputField.Began -= HandleInputFieldSelected;
        InputField.Ended -= HandleInputFieldDeselected;
    }

    protected virtual void HandleInputFieldSelected(string text)
    {
        SetTextColor(TextPlaceholder, SelectedColor);
        // Listeners run after the caption has changed, so a colour they set stays.
        OnInputFieldSelected?.Invoke(text);
    }

    protected virtual void HandleInputFieldDeselected(string text) => SetTextColor(TextPlaceholder, defaultPlaceholderColor);

    protected virtual void SetTextColor(Label? label, Color color)
    {
        if (label != null)
            label.Color = color;
    }
}
