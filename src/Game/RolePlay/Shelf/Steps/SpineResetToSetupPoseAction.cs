/*
 * Has the player put its figure back to the setup pose, and completes at once.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class SpineResetToSetupPoseAction : ActionBase
{
    public required SpineAnimationsPlayer SpineAnimationsPlayer { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SpineAnimationsPlayer.ResetToSetupPose();
        ActionCompleted();
    }
}
