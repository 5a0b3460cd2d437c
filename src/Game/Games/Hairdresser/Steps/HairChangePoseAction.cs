namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Brings hair into a pose and lets it swing again. If the script doesn't wait for that, it stays still.</summary>
public sealed class HairChangePoseAction : HairActionBase
{
    public required HairPose Pose { get; init; }

    public float AnimationDuration { get; init; } = 0.5f;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        foreach (var strand in Locks)
        {
            strand.Controller.StopRotation();
            strand.Poses.AnimateToPose(Pose, AnimationDuration);
        }
        if (AnimationDuration > 0)
            CompleteAfter(AnimationDuration);
        else if (IsWorking)
            ActionCompleted();
    }

    public override void ActionCompleted()
    {
        foreach (var strand in Locks)
            strand.Controller.StartRotation();
        base.ActionCompleted();
    }
}
