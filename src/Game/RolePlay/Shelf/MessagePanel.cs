/*
 * Shows a text on a panel at the top of the screen, for a time or until it is hidden. Add builds
 * the panel and fills the private fields on which the other methods rely. ShowMessage goes through
 * ShowMessageForever and then only adds a timer that calls HideMessage.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drops in from the top with a few words for those who can read.</summary>
public sealed class MessagePanel : Component
{
    private const float HorizontalPadding = 90;
    private const float MessageDisplayDuration = 2;

    private Label messageText = null!;
    private UIAppearFromTopAnimation appearFromTopAnimation = null!;
    private Routine? onScreenTimerCoroutine;

    public static MessagePanel Add(Node scene)
    {
        var panel = scene.AddCanvas("Message", order: 12).AddUi("Panel", new(400, 110), at: new(0, -90), anchor: new(0.5f, 1));
        panel.Add(new UiImage { Sprite = Art.Ui.PillCream, CatchesTouches = false });
        return panel.Add(new MessagePanel
        {
            messageText = panel.AddUiFill("Text").Add(new Label { Size = 54, Weight = 130, Color = Color.Hex("#5B3E9E") }),
            appearFromTopAnimation = panel.Add(new UIAppearFromTopAnimation()),
        });
    }

    /// <param name="duration">Of no length, it is the usual one.</param>
    public void ShowMessage(string message, float duration = 0)
    {
        ShowMessageForever(message);
        // The timer must start after ShowMessageForever, which stops the one it finds. A duration
        // of zero or less gives 2 seconds.
        onScreenTimerCoroutine = WaitAndDo.Wait(duration > 0 ? duration : MessageDisplayDuration, HideMessage, this);
    }

    /// <summary>Until it is hidden or another one comes.</summary>
    public void ShowMessageForever(string message)
    {
        // The timer of an earlier message would otherwise hide this one too soon.
        WaitAndDo.Stop(onScreenTimerCoroutine);
        messageText.Text = message;
        // Comes after the text is set, because the width is taken from it.
        ResizePanelToFit();
        appearFromTopAnimation.Appear();
    }

    public void HideMessage()
    {
        WaitAndDo.Stop(onScreenTimerCoroutine);
        appearFromTopAnimation.Hide();
    }

    /// <summary>
    /// A text 300 wide gives a panel of 300 + 90 = 390; the height stays.
    /// </summary>
    private void ResizePanelToFit() => Node.Rect!.SizeDelta = new(messageText.PreferredSize.X + HorizontalPadding, Node.Rect.Size.Y);
}
