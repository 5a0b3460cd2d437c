namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows a few words, and goes on at once.</summary>
public sealed class ShowMessageAction : ActionBase
{
    public required MessagePanel MessagePanel { get; init; }

    public required string MessageToShow { get; init; }

    /// <summary>Left out, it stays until a <see cref="HideMessageAction"/>.</summary>
    public float? DisplayDuration { get; init; } = 2;

    public override void StartAction()
    {
        base.StartAction();
        MessagePanel.ShowMessage(MessageToShow, DisplayDuration);
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        MessagePanel.HideMessage();
    }
}
