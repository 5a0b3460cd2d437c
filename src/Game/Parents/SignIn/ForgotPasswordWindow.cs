using MVC_PortraitNavigation.Base;
using Subscription.Auth;
using Subscription.Auth.AWS_Cognito;
using Subscription.BufferingScreen;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

/// <summary>
/// Has a letter sent for a new password. An account that lives on this computer gets no letters: it can be removed, to
/// start anew.
/// </summary>
public sealed class ForgotPasswordWindow : ConfirmationWindow
{
    private const string SUCCESS_TITLE = "Email Sent";
    private const string SUCCESS_MESSAGE = "A password reset link has been sent to your email address.";
    private const string ERROR_TITLE = "<swing>Uh oh!</swing>";

    private string explanation = "";

    /// <summary>Asks once more before an account goes.</summary>
    public required WarningWindow WarningWindow { get; init; }

    public required EmailInputField EmailInputField { get; init; }

    /// <summary>Tells how it ended.</summary>
    public required MessageWindow MessageWindow { get; init; }

    protected override void OnCreated() => explanation = MessageText.Text;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        MessageText.Text = explanation; // a fault may have taken its place
        EmailInputField.ResetInputField();
    }

    public override void HandleConfirmClicked()
    {
        if (!EmailInputField.IsValid)
        {
            MessageText.Text = EmailInputField.ValidationMessage;
            return;
        }
        var email = EmailValidator.Clean(EmailInputField.InputText);
        CloseWindow();
        if (AuthenticationConfig.IsLocal)
            AskToRemove(email);
        else
            SendLetter(email);
    }

    private void AskToRemove(string email)
    {
        var accounts = Session.Get<LocalAccounts>();
        if (accounts.Find(email) == null)
        {
            MessageWindow.ShowMessage(ERROR_TITLE, AWSErrorConverter.GetMessage(ErrorCodes.NotOnThisComputerException));
            return;
        }
        WarningWindow.ShowMessage("Forgot password?", $"Remove the account {email.Replace('<', ' ')}? Your children and their levels stay.", "", Art.Parents.IconSignOut, "Remove", () =>
        {
            accounts.Remove(email);
            MessageWindow.ShowMessage("Account removed", "You can create a new one now. Your children and their levels stay.");
        });
    }

    private void SendLetter(string email)
    {
        BufferingScreenManager.Show();
        CognitoManager.ForgotPassword(email, response =>
        {
            BufferingScreenManager.Hide();
            if (response.Successfull)
                MessageWindow.ShowMessage(SUCCESS_TITLE, SUCCESS_MESSAGE);
            else
                MessageWindow.ShowMessage(ERROR_TITLE, AWSErrorConverter.GetMessage(response.error));
        });
    }
}
