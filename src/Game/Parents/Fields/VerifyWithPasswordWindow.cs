/*
 * Puts a password field into a confirmation window. Confirming passes the typed text to the
 * callback from ShowMessage, which has to judge whether it is the right one; here it must only not
 * be empty.
 */
using MVC_PortraitNavigation.Base;

namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

/// <summary>Asks for the password before something that can't be undone.</summary>
public sealed class VerifyWithPasswordWindow : ConfirmationWindow
{
    public required PasswordInputField PasswordInputField { get; init; }

    public Action<string>? OnConfirmWithPassword { get; set; }

    public void ShowMessage(string title, string message, Action<string> onConfirm)
    {
        OnConfirmWithPassword = onConfirm;
        ShowMessage(title, message);
        PasswordInputField.ResetInputField();
    }

    public override void CloseWindow()
    {
        base.CloseWindow();
        PasswordInputField.ResetInputField(); // what was typed is nobody else's
    }

    public override void HandleConfirmClicked()
    {
        if (!PasswordInputField.IsValid)
        {
            // Takes the place of the question, and the base handler isn't reached.
            MessageText.Text = PasswordInputField.ValidationMessage;
            return;
        }
        // Read before the base handler runs: should that close the window, the field would hold
        // the prompt again.
        OnConfirmWithPassword?.Invoke(PasswordValidator.Clean(PasswordInputField.InputText));
        base.HandleConfirmClicked();
    }
}
