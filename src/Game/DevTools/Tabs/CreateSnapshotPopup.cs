/*
 * Asks for a name and lets Save be pressed only while the name would do. Present opens it with an
 * empty field, each change runs UpdateButton, and the buttons hide it before they raise their
 * event.
 */
namespace Wumbles.DevTools;

/// <summary>Asks for a snapshot's name.</summary>
public sealed class CreateSnapshotPopup : ConsoleDialog
{
    /// <summary>
    /// Outside Windows the system's list lacks the backslash, so it is added for the same rule
    /// everywhere.
    /// </summary>
    private static readonly char[] invalid_chars = [.. Path.GetInvalidFileNameChars(), '\\'];

    private TextField input_field = null!;
    private TextButton confirm_button = null!;

    public event Action<string>? ConfirmedEvent;

    public event Action? CanceledEvent;

    /// <summary>
    /// The path is looked up for the trimmed name, but ConfirmedEvent hands over the text as typed,
    /// so the listener has to trim.
    /// </summary>
    public static bool ValidateInput(string _text) =>
        _text.IndexOfAny(invalid_chars) < 0 && SnapshotFiles.FindSnapshotPath(_text.Trim()) != null;

    public void Present()
    {
        input_field.Text = "";
        // Sets the button for the empty name without relying on the field to raise Changed.
        UpdateButton("");
        Show();
        input_field.Focus();
    }

    protected override void Build()
    {
        Box.AddText("Name of the snapshot");
        input_field = Box.AddField("Name");
        input_field.Changed += UpdateButton;
        var buttons = Box.AddRow();
        buttons.AddButton("Cancel", () =>
        {
            Hide();
            CanceledEvent?.Invoke();
        });
        confirm_button = buttons.AddButton("Save", () =>
        {
            Hide();
            ConfirmedEvent?.Invoke(input_field.Text);
        });
    }

    private void UpdateButton(string text)
    {
        confirm_button.Button.IsInteractable = ValidateInput(text);
        confirm_button.Caption.Color = ConsoleParts.TextColor.WithAlpha(confirm_button.Button.IsInteractable ? 1 : 0.3f);
    }
}
