/*
 * Opens and closes by switching its node on and off, which also adds and removes the button
 * handlers. The close button and the background both end in OnWindowClose, where CloseWindow is
 * one of the handlers. CloseWindow called directly hides the window without running the others.
 */
namespace MVC_PortraitNavigation.Base;

/// <summary>A window with a title, a text and a close button over a dimmed screen.</summary>
public class MessageWindow : Component
{
    private const float FadeSeconds = 0.45f;

    public BackgroundOverlay? Background { get; init; }

    public AnimatableButton? CloseButton { get; init; }

    public required Label TitleText { get; init; }

    public required Label MessageText { get; init; }

    public bool CloseOnBackgroundClick { get; init; } = true;

    /// <summary>What happens when it is dismissed. Added before it is shown, and forgotten with that showing.</summary>
    public event Action? OnWindowClose;

    public string CloseButtonText
    {
        get => CloseButton?.ButtonText ?? "";
        set => SetText(CloseButton, value, "Close button reference is missing.");
    }

    protected override void OnEnabled()
    {
        // Handlers added before the showing stand ahead of this one, so they run while the window
        // is still open.
        OnWindowClose += CloseWindow;
        CloseButton?.AddTriggerAction(Dismiss);
        if (CloseOnBackgroundClick)
            Background?.AddTriggerAction(Dismiss);
    }

    protected override void OnDisabled()
    {
        // Drops the caller's handlers and CloseWindow together, so the next showing starts with an
        // empty list.
        OnWindowClose = null;
        CloseButton?.RemoveTriggerAction(Dismiss);
        Background?.RemoveTriggerAction(Dismiss);
    }

    public void ShowMessage(string title, string message)
    {
        TitleText.Text = title;
        MessageText.Text = message;
        ShowMessage();
    }

    /// <summary>
    /// Shows the texts as they are. The other overload sets them first, so that the window doesn't
    /// open with old ones.
    /// </summary>
    public void ShowMessage()
    {
        Session.Input.IgnoreSecondTap();
        Node.Active = true;
        Background?.EnableOverlay(FadeSeconds);
    }

    public virtual void CloseWindow()
    {
        Session.Input.IgnoreSecondTap();
        Background?.DisableOverlay(0);
        Node.Active = false;
    }

    protected static void SetText(AnimatableButton? button, string text, string error)
    {
        if (button == null)
            Log.Error(error);
        else
            button.ButtonText = text;
    }

    private void Dismiss() => OnWindowClose?.Invoke();
}
