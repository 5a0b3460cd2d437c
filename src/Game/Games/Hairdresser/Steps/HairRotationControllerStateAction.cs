/*
 * Starts or stops the rotation of each chosen lock's controller and completes in the same call.
 * The state outlasts the action: nothing here switches it back, so that is up to a later step.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

public enum RotationControllerState
{
    Enable = 0,
    Disable = 1,
}

/// <summary>Lets hair swing, or keeps it still.</summary>
public sealed class HairRotationControllerStateAction : HairActionBase
{
    public required RotationControllerState RotationControllerState { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var strand in Locks)
        {
            if (RotationControllerState == RotationControllerState.Enable)
                strand.Controller.StartRotation();
            else
                strand.Controller.StopRotation();
        }
        ActionCompleted();
    }
}
