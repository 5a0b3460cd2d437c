/*
 * Shakes the node of the main camera and completes when the shaking is over. Stopping the step
 * ends the shake as well.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class CameraShakeAction : ActionBase
{
    private readonly ObjectShakeFunctionality objectShakeFunctionality = new();

    public float Duration { get; init; } = ObjectShakeFunctionality.DefaultDuration;

    public float Magnitude { get; init; } = ObjectShakeFunctionality.DefaultMagnitude;

    /// <summary>
    /// Lets the step complete during its own start, should no shake be running by then.
    /// </summary>
    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        objectShakeFunctionality.Shake(Session.MainCamera!.Node, Duration, Magnitude);
        CompleteWhen(() => !objectShakeFunctionality.IsShaking);
    }

    public override void StopAction()
    {
        base.StopAction();
        objectShakeFunctionality.Stop();
    }
}
