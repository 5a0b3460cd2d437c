/*
 * Sets whether the skip button can be pressed and completes at once. Nothing here sets it back, so
 * a later step has to.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>For moments that nobody should skip.</summary>
public sealed class MilestoneSkipButtonStateAction : ActionBase
{
    public required MilestoneSkipButton SkipButton { get; init; }

    public required bool IsEnabledFromNowOn { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SkipButton.SetButtonInteractable(IsEnabledFromNowOn);
        ActionCompleted();
    }
}
