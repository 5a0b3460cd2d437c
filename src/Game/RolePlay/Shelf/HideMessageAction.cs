/*
 * Tells the panel to hide and completes at once, without waiting for its animation.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class HideMessageAction : ActionBase
{
    public required MessagePanel MessagePanel { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        MessagePanel.HideMessage();
        ActionCompleted();
    }
}
