/*
 * Puts a message on the panel from the base class and completes without waiting for it to
 * disappear. The display mode decides whether the panel gets a duration or keeps the message up.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows a few words in capitals, and goes on at once.</summary>
public sealed class ShowMessageAction : MessagePanelActionBase
{
    public required string MessageToShow { get; init; }

    public MessageDisplayMode MessageDisplayMode { get; init; }

    /// <summary>In seconds, for <see cref="MessageDisplayMode.ForCustomDuration"/>.</summary>
    public float CustomDisplayDuration { get; init; } = 2;

    public override void StartAction()
    {
        base.StartAction();
        // The invariant form makes the capitals the same whatever language the device is set to.
        ShowMessage(MessageToShow.ToUpperInvariant());
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        // Applies to all modes, so stopping this step also ends a message shown forever.
        MessagePanel.HideMessage();
    }

    private void ShowMessage(string message)
    {
        // CustomDisplayDuration counts only in its own mode; the default mode passes 0 instead.
        if (MessageDisplayMode == MessageDisplayMode.Forever)
            MessagePanel.ShowMessageForever(message);
        else
            MessagePanel.ShowMessage(message, MessageDisplayMode == MessageDisplayMode.ForCustomDuration ? CustomDisplayDuration : 0);
    }
}

public enum MessageDisplayMode
{
    ForDefaultDuration = 0,
    ForCustomDuration = 1,

    /// <summary>Until a <see cref="HideMessageAction"/>.</summary>
    Forever = 2,
}
