/*
 * Hides the panel's message and completes in the same call.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class HideMessageAction : MessagePanelActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        MessagePanel.HideMessage();
        ActionCompleted();
    }
}
