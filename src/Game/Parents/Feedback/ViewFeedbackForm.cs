/*
 * Takes a parent's note from the fields through checks to one of three ends. TriggerActionForward
 * asks FindFault first, then either opens the parent's mail program or passes the note to
 * FeedbackSender and waits for its callback. Where notes are kept, success sends the letter flying
 * into the notes button; elsewhere a window says thanks. The placeholders are written into the
 * fields as real text, so HasMessage and the colours have to tell them from what was typed.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using Subscription.BufferingScreen;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>Lets a parent write to the makers, or for themselves where nobody could get it.</summary>
public sealed class ViewFeedbackForm : BaseView
{
    private const string PLACEHOLDER_EMAIL = "Enter your email here";
    private const string PLACEHOLDER_MESSAGE = "Enter your feedback here";
    private const string FEEDBACK_SUCCESS_TITLE = "<jump>Success!</jump>";
    private const string FEEDBACK_SUCCESS_MESSAGE = "Thank you for your feedback!";
    private const string FEEDBACK_KEPT_TITLE = "Kept!";
    private const string FEEDBACK_KEPT_MESSAGE = "Your note is in feedback.txt.";
    private const string NOTES_TITLE = "Your notes";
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
    private const float LetterSeconds = 0.5f;
    private const float LetterHop = 120;

    /// <summary>
    /// Begins with each attempt that passes the checks, whether or not the sending succeeds.
    /// </summary>
    private readonly Cooldown cooldown = new(SUBMISSION_COOLDOWN_SEC);

    public required TextField EmailInputField { get; init; }

    public required TextField FeedbackInputField { get; init; }

    public required MessageWindow MessageWindow { get; init; }

    public required AnimatableButton PrivacyButton { get; init; }

    /// <summary>Opens what was written so far. Null where notes are sent.</summary>
    public AnimatableButton? NotesButton { get; init; }

    /// <summary>Hops into <see cref="NotesButton"/> with each note.</summary>
    public Node? Letter { get; init; }

    public Color PlaceholderColor { get; init; } = ButtonColor.PaleInk;

    public Color TypingColor { get; init; } = ButtonColor.Ink;

    /// <summary>Since the menu was opened last.</summary>
    private static int SubmissionCount
    {
        get => SavedData.GetIntOrDefault(FEEDBACK_SUBMISSION_COUNT_KEY, 0);
        set => SavedData.SetInt(FEEDBACK_SUBMISSION_COUNT_KEY, value);
    }

    private string Email => EmailValidator.Clean(EmailInputField.Text);

    /// <summary>
    /// The placeholder is real text in the field, so it must count as no message.
    /// </summary>
    private bool HasMessage => !string.IsNullOrWhiteSpace(FeedbackInputField.Text) && FeedbackInputField.Text != PLACEHOLDER_MESSAGE;

    /// <summary>Nobody here can send anything, but the parent's own mail program can.</summary>
    internal static bool GoesByMail => AuthenticationConfig.IsLocal && SdkSettings.Current.FeedbackAddress.Length > 0;

    /// <summary>Nobody can send anything at all, so nobody needs an address to answer to.</summary>
    internal static bool StaysHere => AuthenticationConfig.IsLocal && !GoesByMail;

    /// <summary>
    /// Asks the disk on each call, so the answer changes as soon as the first note is written.
    /// </summary>
    internal static bool HasNotes => File.Exists(Session.Current.Get<LocalAccounts>().FeedbackFile);

    protected override void OnCreated()
    {
        base.OnCreated();
        // The count lives in the saved data, so without this it would carry over from an earlier
        // view.
        SubmissionCount = 0;
        (EmailInputField.Prompt, FeedbackInputField.Prompt) = (PLACEHOLDER_EMAIL, PLACEHOLDER_MESSAGE);
    }

    // Later, what was typed and not sent stays.
    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        // Placeholders count as text here, so this fills the fields only when both are wholly
        // empty, as on the first visit.
        if (EmailInputField.Text.Length + FeedbackInputField.Text.Length == 0)
            ResetViewData();
    }

    // Not every system has a program that opens it, and none tells.
    private void OpenNotes()
    {
        var file = Session.Get<LocalAccounts>().FeedbackFile;
        NobiURLHandler.OpenSavedFile(file);
        // The window's text may hold tags, so a "<" in the path is shown as a space. The file
        // itself is opened by its true path.
        MessageWindow.ShowMessage(NOTES_TITLE, $"They are in this file:\n{file.Replace('<', ' ')}");
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        EmailInputField.Ended += ShowEmailLeft;
        FeedbackInputField.Ended += ShowFeedbackLeft;
        PrivacyButton.AddTriggerAction(TermsAndPrivacy.OpenPrivacyPolicyLink);
        NotesButton?.AddTriggerAction(OpenNotes);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Each handler added in OnEnabled must be removed here, or showing the view again would
        // make it run twice.
        EmailInputField.Ended -= ShowEmailLeft;
        FeedbackInputField.Ended -= ShowFeedbackLeft;
        PrivacyButton.RemoveTriggerAction(TermsAndPrivacy.OpenPrivacyPolicyLink);
        NotesButton?.RemoveTriggerAction(OpenNotes);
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
        // Counted before the outcome is known, so failed attempts and those by mail use up the
        // limit too.
        cooldown.Begin();
        SubmissionCount++;
        // Kept before ResetViewData replaces the fields, so that a failure can bring back exactly
        // what was typed, with the characters that are dropped below.
        var typed = (Email: EmailInputField.Text, Message: FeedbackInputField.Text);
        // Only the copy that leaves is stripped: a <b>"big"</b> hit becomes a bbig/b hit.
        var message = string.Concat(typed.Message.Where(static letter => letter is not ('<' or '>' or '"')));
        if (GoesByMail)
        {
            FeedbackSender.SendToEmail(SdkSettings.Current.FeedbackAddress, "Wumbles", message);
            MessageWindow.ShowMessage(FEEDBACK_MAILED_TITLE, FEEDBACK_MAILED_MESSAGE); // the text stays: there may be no such program
            return;
        }
        BufferingScreenManager.Show();
        // An empty address goes along where notes are kept, since the hidden field holds at most
        // its placeholder.
        FeedbackSender.SendToFirebase(StaysHere ? "" : Email, message, success =>
        {
            BufferingScreenManager.Hide();
            if (!success)
            {
                SetTexts(typed.Email, typed.Message); // nobody should have to write it again
                MessageWindow.ShowMessage(FEEDBACK_ERROR_TITLE, FEEDBACK_ERROR_MESSAGE);
            }
            else if (NotesButton != null)
            {
                ShowKept(NotesButton.Node);
            }
            else
            {
                MessageWindow.ShowMessage(FEEDBACK_SUCCESS_TITLE, FEEDBACK_SUCCESS_MESSAGE);
            }
        });
        // Clears the form without waiting for the answer; the mail case has returned before this
        // and keeps its text.
        ResetViewData();
    }

    private string? FindFault()
    {
        // The first fault found is the only one shown. Counts 0 to 4 pass, so the sixth attempt is
        // refused.
        if (SubmissionCount >= MAX_SUBMISSIONS)
            return MAX_SUBMISSIONS_MESSAGE;
        if (!cooldown.IsOver)
            return COOLDOWN_MESSAGE;
        // With local sign-in the address is never a reason to refuse, even when it is invalid.
        if (!EmailValidator.IsValid(Email, out var message) && !AuthenticationConfig.IsLocal)
            return message;
        return HasMessage ? null : FEEDBACK_EMPTY_MESSAGE;
    }

    private void ShowKept(Node notes)
    {
        // Must come before the positions are read, because arranging can show the notes button and
        // move the things around it.
        Node.Get<LyingLayout>()!.Rearrange(); // the first note brings the button
        // Set whenever NotesButton is, as the card builds both when notes are kept.
        var letter = Letter!;
        var (start, way) = (letter.WorldPosition, notes.WorldPosition - letter.WorldPosition);
        Motion.Of(LetterSeconds, Ease.InOutSine, share =>
        {
            // Halfway, the letter is 120 above the straight line and at 0.875 of its size; it
            // arrives at half size. Afterwards it returns to its start at full size, ready for the
            // next note.
            letter.WorldPosition = start + way * share + new Vector3(0, LetterHop * MathF.Sin(share * MathF.PI), 0);
            letter.Scale = new(1 - 0.5f * share * share);
        }, letter).Play(() =>
        {
            (letter.WorldPosition, letter.Scale) = (start, Vector3.One);
            notes.PunchScale(new(0.06f), 0.3f, 4).Play();
            MessageWindow.ShowMessage(FEEDBACK_KEPT_TITLE, FEEDBACK_KEPT_MESSAGE);
        });
    }

    private void SetTexts(string email, string message)
    {
        EmailInputField.SetQuietly(email);
        FeedbackInputField.SetQuietly(message);
        // The fields were set quietly, so the colours are brought up to date by hand.
        ShowEmailLeft(email);
        ShowFeedbackLeft(message);
    }

    private void ShowEmailLeft(string text)
    {
        if (StaysHere)
            return; // nobody is asked for it
        // The colour follows validity, so an unfinished address looks as pale as the placeholder.
        EmailInputField.Label.Color = EmailValidator.IsValid(Email, out _) ? TypingColor : PlaceholderColor;
        if (text.Length == 0)
            EmailInputField.SetQuietly(PLACEHOLDER_EMAIL);
    }

    private void ShowFeedbackLeft(string text)
    {
        // Judged before the placeholder goes in, which is fine because an empty field and the
        // placeholder both count as no message.
        FeedbackInputField.Label.Color = HasMessage ? TypingColor : PlaceholderColor;
        if (text.Length == 0)
            FeedbackInputField.SetQuietly(PLACEHOLDER_MESSAGE);
    }
}
