/*
 * Asks for a user name and password and passes them to GameSnapshotController.Authenticate, whose
 * answer comes back in OnAnswer. Success raises LoggedInEvent and hides the form after a moment;
 * any other answer leaves it open with a message. While enabled it also listens for the
 * controller's report that an action lacked a login.
 */
using static Wumbles.DevTools.GameSnapshotController;

namespace Wumbles.DevTools;

/// <summary>The way into the snapshot service.</summary>
public sealed class LoginForm : ConsoleDialog
{
    private const float SecondsToRead = 0.5f;

    private TextField username_input = null!;
    private TextField password_input = null!;
    private Label info_message = null!;

    public event Action? LoggedInEvent;

    /// <summary>
    /// With a message it shows that too; without one the present text is left to OnEnabled.
    /// </summary>
    public void Show(Message? _message = null)
    {
        if (_message is { } message)
            SetInfoText(message.text, message.type);
        base.Show();
    }

    public static bool ValidateInput(string _username, string _password) =>
        !string.IsNullOrWhiteSpace(_username) && !string.IsNullOrWhiteSpace(_password);

    protected override void Build()
    {
        Box.AddText("Login for the snapshot service");
        username_input = Box.AddField("User name");
        password_input = Box.AddField("Password", isPassword: true);
        info_message = Box.AddText();
        Box.AddRow().AddButton("Log in", Submit);
    }

    protected override void OnEnabled()
    {
        // Cleared on opening and again on closing, so the password doesn't stay in the field.
        Clear();
        NotAuthenticatedActionEvent += OnNotAuthenticated;
    }

    protected override void OnDisabled()
    {
        Clear();
        NotAuthenticatedActionEvent -= OnNotAuthenticated;
    }

    private void OnNotAuthenticated(Message message) => Show(message);

    private void Clear()
    {
        ResetInputFields();
        SetInfoText("", Message.Type.Info);
    }

    private void ResetInputFields() => username_input.Text = password_input.Text = "";

    private void SetInfoText(string message, Message.Type type)
    {
        info_message.Text = message;
        // This message is made only to ask which colour its type has.
        info_message.Color = new Message(message, type).GetTextColor();
    }

    private void Submit()
    {
        // Set before the call, so that an answer given at once isn't overwritten by it.
        SetInfoText("Authenticating...", Message.Type.Info);
        if (ValidateInput(username_input.Text, password_input.Text))
            Authenticate(username_input.Text, password_input.Text, OnAnswer);
        else
            SetInfoText("Username/password cannot be empty.", Message.Type.Error);
    }

    private void OnAnswer(LoginResponse? answer)
    {
        switch (answer?.status)
        {
            // Reached when there is no answer at all, since the status of a null answer is null.
            case null:
                SetInfoText("Failed communicating with server.", Message.Type.Error);
                break;
            case ResponseCodes.STATUS_SUCCESS:
                SetInfoText("Authenticated successfully.", Message.Type.Success);
                LoggedInEvent?.Invoke();
                // A listener may have closed the form in the event just raised, and then there is
                // nothing left to hide.
                if (IsActiveAndEnabled)
                    Run(HideSoon());
                break;
            case ResponseCodes.STATUS_FAILED:
                SetInfoText("Authentication failed.", Message.Type.Error);
                // Only a refused login empties the fields; after a failed connection the same
                // input can be sent again.
                ResetInputFields();
                break;
            default:
                SetInfoText("Unhandled response from server.", Message.Type.Error);
                NobiLogger.LogWarning("Unhandled login response with status: " + answer.status);
                break;
        }
    }

    private IEnumerator<Wait?> HideSoon()
    {
        // Leaves half a second to read the success message.
        yield return Wait.RealSeconds(SecondsToRead);
        Hide();
    }
}
