using MVC_PortraitNavigation.Base;
using Subscription.Auth.AWS_Cognito;
using Subscription.Auth.AWS_Cognito.Responses;
using Subscription.BufferingScreen;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

/// <summary>Makes an account. What is wrong is told one thing at a time, before anything is sent.</summary>
public sealed class ViewCreateAccount : BaseView
{
    private const string SUCCESS_TITLE = "<jump>Success!</jump>";
    private const string ERROR_TITLE = "<swing>Uh oh!</swing>";
    private const string SUCCESS_MESSAGE = "You will receive a confirmation email shortly.";
    private const string READY_MESSAGE = "Your account is ready. You can sign in now.";
    private const string READY_LATER_MESSAGE = "Your account is ready. You can sign in any time in the grown-ups' area.";
    private const string PASSWORDS_DO_NOT_MATCH_MESSAGE = "Passwords do not match.";
    private const string TERMS_NOT_ACCEPTED_MESSAGE = "You must accept the Terms and Conditions to create an account.";
    private const string COOLDOWN_MESSAGE = "Please wait a moment.";
    private const string ACCOUNT_EXISTS_MESSAGE = "An account with this email already exists. Please sign in or use a different email.";
    private const string NO_DATA_MESSAGE = "An unknown error occurred. Please try again later.";
    private const float SUBMISSION_COOLDOWN_SEC = 1;

    private readonly Cooldown cooldown = new(SUBMISSION_COOLDOWN_SEC);

    public required EmailInputField EmailInputField { get; init; }

    public required PasswordInputField PasswordInputField { get; init; }

    public required PasswordInputField PasswordConfirmInputField { get; init; }

    /// <summary>Null where nobody could send any.</summary>
    public SelectableButton? PromotionsCheckbox { get; init; }

    public SelectableButton? NewsletterCheckbox { get; init; }

    public required SelectableButton TermsCheckbox { get; init; }

    public required PasswordValidator PasswordValidator { get; init; }

    public required MessageWindow MessageWindow { get; init; }

    public required AnimatableButton BtnTerms { get; init; }

    public required AnimatableButton BtnPrivacy { get; init; }

    /// <summary>The parent has read that it worked.</summary>
    public event Action? OnAccountRegisteredSuccess;

    /// <summary>The same, with the account's address. It needs no confirmation by letter.</summary>
    public event Action<string>? OnReadyToSignIn;

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        PasswordValidator.Initialize(PasswordInputField.InputField);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BtnTerms.AddTriggerAction(TermsAndPrivacy.OpenTermsOfServiceLink);
        BtnPrivacy.AddTriggerAction(TermsAndPrivacy.OpenPrivacyPolicyLink);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        BtnTerms.RemoveTriggerAction(TermsAndPrivacy.OpenTermsOfServiceLink);
        BtnPrivacy.RemoveTriggerAction(TermsAndPrivacy.OpenPrivacyPolicyLink);
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        SetInteractive(true);
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        SetInteractive(false);
    }

    /// <summary>The address stays until there is an account: who only looked something up shouldn't have to type it again.</summary>
    public override void ResetViewData()
    {
        if (EmailInputField.InputText.Length == 0)
            EmailInputField.ResetInputField();
        PasswordInputField.ResetInputField();
        PasswordConfirmInputField.ResetInputField();
        TermsCheckbox.IsSelected = false;
        PromotionsCheckbox?.Deselect();
        NewsletterCheckbox?.Deselect();
    }

    /// <summary>The create button.</summary>
    public override void TriggerActionForward()
    {
        if (FindFault() is { } fault)
        {
            MessageWindow.ShowMessage(ERROR_TITLE, fault);
            return;
        }
        cooldown.Begin();
        BufferingScreenManager.Show();
        var email = EmailValidator.Clean(EmailInputField.InputText);
        CognitoManager.SignUp(
            email,
            PasswordValidator.Clean(PasswordInputField.InputText),
            PromotionsCheckbox is { IsSelected: true },
            NewsletterCheckbox is { IsSelected: true },
            response => HandleAnswer(response, email));
    }

    private string? FindFault()
    {
        if (!cooldown.IsOver)
            return COOLDOWN_MESSAGE;
        if (!EmailInputField.IsValid)
            return EmailInputField.ValidationMessage;
        if (!PasswordValidator.IsPasswordFormatValid(out var message))
            return message;
        if (PasswordValidator.Clean(PasswordInputField.InputText) != PasswordValidator.Clean(PasswordConfirmInputField.InputText))
            return PASSWORDS_DO_NOT_MATCH_MESSAGE;
        return TermsCheckbox.IsSelected ? null : TERMS_NOT_ACCEPTED_MESSAGE;
    }

    private void HandleAnswer(Response<SignUpResponse> response, string email)
    {
        BufferingScreenManager.Hide();
        if (!response.Successfull)
        {
            Log.Info("Error during account registration: " + response.error);
            MessageWindow.ShowMessage(ERROR_TITLE, response.error.StartsWith("Username", StringComparison.Ordinal) ? ACCOUNT_EXISTS_MESSAGE : AWSErrorConverter.GetMessage(response.error));
        }
        else if (response.Data is not { } account)
        {
            Log.Info("Error during account registration: No data received.");
            MessageWindow.ShowMessage(ERROR_TITLE, NO_DATA_MESSAGE);
        }
        else
        {
            EmailInputField.ResetInputField();
            MessageWindow.OnWindowClose += () =>
            {
                OnAccountRegisteredSuccess?.Invoke();
                if (account.UserConfirmed)
                    OnReadyToSignIn?.Invoke(email);
            };
            MessageWindow.ShowMessage(SUCCESS_TITLE, !account.UserConfirmed ? SUCCESS_MESSAGE : OnReadyToSignIn == null ? READY_LATER_MESSAGE : READY_MESSAGE);
        }
    }

    private void SetInteractive(bool interactive) =>
        EmailInputField.IsInteractive = PasswordInputField.IsInteractive = PasswordConfirmInputField.IsInteractive = interactive;
}
