/*
 * Adds an eye button to the field that switches between stars and readable text. The button's
 * action is set while the component is enabled, and both a reset and disabling end with the
 * password masked.
 */
namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

public sealed class PasswordInputField : ParentalAreaInputFieldBase
{
    internal const string PLACEHOLDER_PWD = "********";

    /// <summary>Selected: the password can be read.</summary>
    public required SelectableButton BtnShowPassword { get; init; }

    public override string DefaultText => PLACEHOLDER_PWD;

    public override bool IsValid
    {
        get
        {
            // Asks only for some text; the rules for a new password are PasswordValidator's.
            ValidationMessage = InputText.Length == 0 ? "Password cannot be empty." : "";
            return InputText.Length > 0;
        }
    }

    /// <summary>Shuts the eye, too: the next password may be typed in company.</summary>
    public override void ResetInputField()
    {
        base.ResetInputField();
        BtnShowPassword.IsSelected = false;
        InputField.IsPassword = true;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BtnShowPassword.SetToggleAction(SetPasswordFieldVisibility);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        BtnShowPassword.ResetCallbacks();
        // Button and mask are both set here, so hiding the password doesn't depend on the button
        // still calling back.
        BtnShowPassword.IsSelected = false;
        InputField.IsPassword = true;
    }

    private void SetPasswordFieldVisibility(SelectableButton button) => InputField.IsPassword = !button.IsSelected;
}
