namespace MVC_PortraitNavigation.Base;

/// <summary>A window that asks. Confirming is told apart from closing: only one of the two actions runs.</summary>
public class ConfirmationWindow : MessageWindow
{
    public required AnimatableButton ConfirmButton { get; init; }

    /// <summary>For one showing.</summary>
    public Action? OnConfirmClicked { get; set; }

    public string ConfirmButtonText
    {
        get => ConfirmButton.ButtonText;
        set => SetText(ConfirmButton, value, "Confirm Button reference is missing.");
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ConfirmButton.AddTriggerAction(HandleConfirmClicked);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ConfirmButton.RemoveTriggerAction(HandleConfirmClicked);
    }

    /// <param name="confirm">What the button says. Several ask by the same window, so each showing brings its own.</param>
    public void ShowMessage(string title, string message, string confirm, Action? onConfirm)
    {
        ConfirmButtonText = confirm;
        OnConfirmClicked = onConfirm;
        ShowMessage(title, message);
    }

    /// <summary>The button keeps its text.</summary>
    public void ShowMessage(string title, string message, Action? onConfirm) => ShowMessage(title, message, ConfirmButtonText, onConfirm);

    public virtual void HandleConfirmClicked()
    {
        var confirm = OnConfirmClicked;
        OnConfirmClicked = null;
        confirm?.Invoke();
        CloseWindow();
    }
}
