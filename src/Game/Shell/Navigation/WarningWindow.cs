namespace MVC_PortraitNavigation.Base;

/// <summary>Asks before something is deleted, and shows what.</summary>
public sealed class WarningWindow : ConfirmationWindow
{
    public required UiImage Picture { get; init; }

    /// <summary>What else goes.</summary>
    public required Label LossText { get; init; }

    public void ShowMessage(string title, string message, string loss, Sprite? picture, string confirm, Action onConfirm)
    {
        Picture.Sprite = picture;
        LossText.Text = loss;
        ShowMessage(title, message, confirm, onConfirm);
    }
}
