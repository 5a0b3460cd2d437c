using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using Subscription.BufferingScreen;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>Lets a parent write to the makers.</summary>
public sealed class ViewFeedbackForm : BaseView
{
    private const string PLACEHOLDER_EMAIL = "Enter your email here";
    private const string PLACEHOLDER_MESSAGE = "Enter your feedback here";
    private const string FEEDBACK_SUCCESS_TITLE = "<jump>Success!</jump>";
    private const string FEEDBACK_SUCCESS_MESSAGE = "Thank you for your feedback!";
    private const string FEEDBACK_KEPT_TITLE = "Saved on this computer";
    private const string FEEDBACK_KEPT_MESSAGE = "This version can't send messages.";
    private const string FEEDBACK_MAILED_TITLE = "Your email program will open";
    private const string FEEDBACK_MAILED_MESSAGE = "Please send your note from there.";
    private const string FEEDBACK_ERROR_TITLE = "<swing>Uh oh!</swing>";
    private const string FEEDBACK_EMPTY_MESSAGE = "Please enter your feedback before sending.";
    private const string COOLDOWN_MESSAGE = "Please wait a moment before sending another feedback.";
    private const string MAX_SUBMISSIONS_MESSAGE = "You have reached the maximum number of submissions.";
    private const string FEEDBACK_ERROR_MESSAGE = "An error occurred while submitting your feedback. Please try again later.";
    private const string FEEDBACK_SUBMISSION_COUNT_KEY = "FeedbackSubmissionCount";
    private const float SUBMISSION_COOLDOWN_SEC = 10;
    private const int MAX_SUBMISSIONS = 5;

    private readonly Cooldown cooldown = new(SUBMISSION_COOLDOWN_SEC);

    public required TextField EmailInputField { get; init; }

    public required TextField FeedbackInputField { get; init; }

    public required MessageWindow MessageWindow { get; init; }

    public required AnimatableButton PrivacyButton { get; init; }

    public Color PlaceholderColor { get; init; } = ButtonColor.PaleInk;

    public Color TypingColor { get; init; } = ButtonColor.Ink;

    /// <summary>Since the menu was opened last.</summary>
    private static int SubmissionCount
    {
        get => SavedData.GetIntOrDefault(FEEDBACK_SUBMISSION_COUNT_KEY, 0);
        set => SavedData.SetInt(FEEDBACK_SUBMISSION_COUNT_KEY, value);
    }

    private string Email => EmailValidator.Clean(EmailInputField.Text);

    private bool HasMessage => !string.IsNullOrWhiteSpace(FeedbackInputField.Text) && FeedbackInputField.Text != PLACEHOLDER_MESSAGE;

    /// <summary>Nobody here can send anything, but the parent's own mail program can.</summary>
    internal static bool GoesByMail => AuthenticationConfig.IsLocal && SdkSettings.Current.FeedbackAddress.Length > 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        SubmissionCount = 0;
        (EmailInputField.Prompt, FeedbackInputField.Prompt) = (PLACEHOLDER_EMAIL, PLACEHOLDER_MESSAGE);
    }

    // Later, what was typed and not sent stays.
    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        if (EmailInputField.Text.Length + FeedbackInputField.Text.Length == 0)
            ResetViewData();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        EmailInputField.Ended += ShowEmailLeft;
        FeedbackInputField.Ended += ShowFeedbackLeft;
        PrivacyButton.AddTriggerAction(TermsAndPrivacy.OpenPrivacyPolicyLink);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        EmailInputField.Ended -= ShowEmailLeft;
        FeedbackInputField.Ended -= ShowFeedbackLeft;
        PrivacyButton.RemoveTriggerAction(TermsAndPrivacy.OpenPrivacyPolicyLink);
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        EmailInputField.IsInteractable = FeedbackInputField.IsInteractable = true;
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        EmailInputField.IsInteractable = FeedbackInputField.IsInteractable = false;
    }

    public override void ResetViewData() => SetTexts(PLACEHOLDER_EMAIL, PLACEHOLDER_MESSAGE);

    /// <summary>The send button.</summary>
    public override void TriggerActionForward()
    {
        if (FindFault() is { } fault)
        {
            MessageWindow.ShowMessage(FEEDBACK_ERROR_TITLE, fault);
            return;
        }
        cooldown.Begin();
        SubmissionCount++;
        var typed = (Email: EmailInputField.Text, Message: FeedbackInputField.Text);
        var message = string.Concat(typed.Message.Where(static letter => letter is not ('<' or '>' or '"')));
        if (GoesByMail)
        {
            FeedbackSender.SendToEmail(SdkSettings.Current.FeedbackAddress, "Wumbles", message);
            MessageWindow.ShowMessage(FEEDBACK_MAILED_TITLE, FEEDBACK_MAILED_MESSAGE); // the text stays: there may be no such program
            return;
        }
        BufferingScreenManager.Show();
        FeedbackSender.SendToFirebase(Email, message, success =>
        {
            BufferingScreenManager.Hide();
            if (!success)
            {
                SetTexts(typed.Email, typed.Message); // nobody should have to write it again
                MessageWindow.ShowMessage(FEEDBACK_ERROR_TITLE, FEEDBACK_ERROR_MESSAGE);
            }
            else if (AuthenticationConfig.IsLocal)
            {
                MessageWindow.ShowMessage(FEEDBACK_KEPT_TITLE, FEEDBACK_KEPT_MESSAGE);
            }
            else
            {
                MessageWindow.ShowMessage(FEEDBACK_SUCCESS_TITLE, FEEDBACK_SUCCESS_MESSAGE);
            }
        });
        ResetViewData();
    }

    private string? FindFault()
    {
        if (SubmissionCount >= MAX_SUBMISSIONS)
            return MAX_SUBMISSIONS_MESSAGE;
        if (!cooldown.IsOver)
            return COOLDOWN_MESSAGE;
        if (!EmailValidator.IsValid(Email, out var message) && !GoesByMail)
            return message;
        return HasMessage ? null : FEEDBACK_EMPTY_MESSAGE;
    }

    private void SetTexts(string email, string message)
    {
        EmailInputField.SetQuietly(email);
        FeedbackInputField.SetQuietly(message);
        ShowEmailLeft(email);
        ShowFeedbackLeft(message);
    }

    private void ShowEmailLeft(string text)
    {
        EmailInputField.Label.Color = EmailValidator.IsValid(Email, out _) ? TypingColor : PlaceholderColor;
        if (text.Length == 0)
            EmailInputField.SetQuietly(PLACEHOLDER_EMAIL);
    }

    private void ShowFeedbackLeft(string text)
    {
        FeedbackInputField.Label.Color = HasMessage ? TypingColor : PlaceholderColor;
        if (text.Length == 0)
            FeedbackInputField.SetQuietly(PLACEHOLDER_MESSAGE);
    }
}
