using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using Subscription.Auth.AWS_Cognito;
using Subscription.BufferingScreen;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>The first card: the children, the way to everything else, and the account.</summary>
public sealed class ViewParentsAreaNavigation : BaseView
{
    private const string SIGN_IN_TEXT = "Sign In";
    private const string SIGN_OUT_TEXT = "Sign Out";
    private const string DELETE_CONFIRM_TEXT = "Delete";
    private const string SIGN_OUT_CONFIRMATION_TITLE = "Sign Out?";
    private const string SIGN_OUT_CONFIRMATION_MESSAGE = "You will need to log in again to access your account.";
    private const string DELETE_ACCOUNT_CONFIRM_TITLE = "Delete Account";
    private const string DELETE_ACCOUNT_CONFIRM_MESSAGE = "Are you sure you want to delete this account permanently?";

    public required ChildrenContainer ChildrenContainer { get; init; }

    public required MessageWindow MessageWindow { get; init; }

    public required ConfirmationWindow ConfirmationWindow { get; init; }

    public required WarningWindow WarningWindow { get; init; }

    public required VerifyWithPasswordWindow VerifyWithPasswordWindow { get; init; }

    public required AnimatableButton BtnPrintables { get; init; }

    public required AnimatableButton BtnNews { get; init; }

    public required AnimatableButton BtnQuestions { get; init; }

    public required AnimatableButton BtnFeedback { get; init; }

    public required AnimatableButton BtnSettings { get; init; }

    /// <summary>Signs in or out.</summary>
    public required AnimatableButton BtnSignIn { get; init; }

    public required UiImage SignInIcon { get; init; }

    /// <summary>Shown only to those who have an account.</summary>
    public required AnimatableButton BtnDeleteAccount { get; init; }

    public required AnimatableButton BtnPrivacyPolicy { get; init; }

    public required AnimatableButton BtnTermsOfUse { get; init; }

    public event Action? OnPrintablesClicked;

    public event Action? OnNewsClicked;

    public event Action? OnQuestionsClicked;

    public event Action? OnFeedbackClicked;

    public event Action? OnSettingsClicked;

    public event Action? OnSignInClicked;

    public event Action? OnPrivacyPolicyClicked;

    public event Action? OnTermsOfUseClicked;

    private static bool HasAccount => AuthenticationData.SignedIn && !AuthenticationData.AnonymousUser;

    public void InitializeChildrenContainer(Action<ProfileData> onChildSelected, Action onAddChildButtonClicked) =>
        ChildrenContainer.Initialize(ProfileDataController.ProfileDataWrapper!, onChildSelected, onAddChildButtonClicked);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BtnPrintables.AddTriggerAction(OpenPrintables);
        BtnNews.AddTriggerAction(OpenNews);
        BtnQuestions.AddTriggerAction(OpenQuestions);
        BtnFeedback.AddTriggerAction(OpenFeedback);
        BtnSettings.AddTriggerAction(OpenSettings);
        BtnSignIn.AddTriggerAction(SignInOrOut);
        BtnPrivacyPolicy.AddTriggerAction(OpenPrivacyPolicy);
        BtnTermsOfUse.AddTriggerAction(OpenTermsOfUse);
        BtnDeleteAccount.AddTriggerAction(DeleteAccount);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        BtnPrintables.RemoveTriggerAction(OpenPrintables);
        BtnNews.RemoveTriggerAction(OpenNews);
        BtnQuestions.RemoveTriggerAction(OpenQuestions);
        BtnFeedback.RemoveTriggerAction(OpenFeedback);
        BtnSettings.RemoveTriggerAction(OpenSettings);
        BtnSignIn.RemoveTriggerAction(SignInOrOut);
        BtnPrivacyPolicy.RemoveTriggerAction(OpenPrivacyPolicy);
        BtnTermsOfUse.RemoveTriggerAction(OpenTermsOfUse);
        BtnDeleteAccount.RemoveTriggerAction(DeleteAccount);
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        ChildrenContainer.EnableInteractivity();
        SetInteractive(true);
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        ChildrenContainer.DisableInteractivity();
        SetInteractive(false);
    }

    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        ChildrenContainer.UpdateData(ProfileDataController.ProfileDataWrapper!);
        ShowAccount();
    }

    private void SetInteractive(bool interactive)
    {
        foreach (var button in (AnimatableButton[])[BtnPrintables, BtnNews, BtnQuestions, BtnFeedback, BtnSettings, BtnSignIn, BtnPrivacyPolicy, BtnTermsOfUse, BtnDeleteAccount])
            button.IsInteractive = interactive;
    }

    private void OpenPrintables() => OnPrintablesClicked?.Invoke();

    private void OpenNews() => OnNewsClicked?.Invoke();

    private void OpenQuestions() => OnQuestionsClicked?.Invoke();

    private void OpenFeedback() => OnFeedbackClicked?.Invoke();

    private void OpenSettings() => OnSettingsClicked?.Invoke();

    private void OpenPrivacyPolicy() => OnPrivacyPolicyClicked?.Invoke();

    private void OpenTermsOfUse() => OnTermsOfUseClicked?.Invoke();

    // ---- The account

    private void ShowAccount()
    {
        BtnSignIn.ButtonText = HasAccount ? SIGN_OUT_TEXT : SIGN_IN_TEXT;
        SignInIcon.Sprite = HasAccount ? Art.Parents.IconSignOut : Art.Parents.IconSignIn;
        BtnDeleteAccount.Node.Active = HasAccount;
    }

    private void SignInOrOut()
    {
        if (!HasAccount)
        {
            OnSignInClicked?.Invoke();
            return;
        }
        ConfirmationWindow.ShowMessage(SIGN_OUT_CONFIRMATION_TITLE, SIGN_OUT_CONFIRMATION_MESSAGE, SIGN_OUT_TEXT, SignOut);
    }

    private void SignOut()
    {
        Authentication.SignOut();
        ShowAccount();
    }

    private void DeleteAccount()
    {
        if (AuthenticationData.SignedInUsingEmail)
        {
            VerifyWithPasswordWindow.ShowMessage(DELETE_ACCOUNT_CONFIRM_TITLE, "Please type your password to confirm", DeleteWithPassword);
            return;
        }
        WarningWindow.ShowMessage(DELETE_ACCOUNT_CONFIRM_TITLE, DELETE_ACCOUNT_CONFIRM_MESSAGE, AccountCards.ChildrenStay, Art.Parents.IconSignOut, DELETE_CONFIRM_TEXT, () =>
        {
            BufferingScreenManager.Show();
            Authentication.DeleteAccountOAuth(HandleDeleted);
        });
    }

    // A wrong password is nothing that gets better later.
    private void DeleteWithPassword(string password)
    {
        BufferingScreenManager.Show();
        var email = AuthenticationData.DisplayEmail;
        AWSCognitoWrapper.RequestToken(email, password, (token, error) =>
        {
            if (!string.IsNullOrEmpty(token))
            {
                Authentication.DeleteAccountEmail(HandleDeleted, email, password);
                return;
            }
            BufferingScreenManager.Hide();
            MessageWindow.ShowMessage("Error", error);
        });
    }

    private void HandleDeleted(bool success)
    {
        BufferingScreenManager.Hide();
        if (!success)
        {
            Log.Info("Account deletion failed");
            MessageWindow.ShowMessage("Error", "Failed to delete account. Please try again later.");
            return;
        }
        MessageWindow.ShowMessage("Account Deleted", "Your account has been deleted successfully.");
        SignOut();
    }
}
