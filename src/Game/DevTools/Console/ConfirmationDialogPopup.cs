/*
 * Shows a question with two buttons and runs the action that belongs to the one pressed. Build
 * makes the text and buttons once, and Present fills them with words and actions before showing
 * the box, so Build must have run first. Both buttons end in Answer, which closes the box and then
 * calls the action, if there is one.
 */
namespace Wumbles.DevTools;

/// <summary>Asks before something is gone.</summary>
public sealed class ConfirmationDialogPopup : ConsoleDialog
{
    private Label label = null!;
    private Label cancel_label = null!;
    private Label confirm_label = null!;
    private Action? on_cancel;
    private Action? on_confirm;

    public void Present(string _label, string _cancel_label, string _confirm_label, Action? _on_cancel, Action? _on_confirm)
    {
        (label.Text, cancel_label.Text, confirm_label.Text) = (_label, _cancel_label, _confirm_label);
        (on_cancel, on_confirm) = (_on_cancel, _on_confirm);
        Show();
    }

    public void Cancel() => Answer(ref on_cancel);

    public void Confirm() => Answer(ref on_confirm);

    protected override void Build()
    {
        label = Box.AddText();
        var buttons = Box.AddRow();
        cancel_label = buttons.AddButton("", Cancel).Caption;
        confirm_label = buttons.AddButton("", Confirm).Caption;
    }

    /// <summary>
    /// Takes the field by reference so that it can empty it. The action is copied, cleared and the
    /// box hidden before the call, because the action may itself call Present: hiding or clearing
    /// afterwards would close the new question or lose its answer. A null action just closes the
    /// box.
    /// </summary>
    private void Answer(ref Action? action)
    {
        var chosen = action;
        action = null;
        Hide();
        chosen?.Invoke();
    }
}
