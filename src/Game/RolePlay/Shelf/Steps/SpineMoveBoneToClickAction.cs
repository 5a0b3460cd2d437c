namespace Zudadezadar.Gameplay.Shared;

/// <summary>A tap leads a figure's bone there, such as the paw that holds a hose. There it stays, also when the script has gone on.</summary>
public sealed class SpineMoveBoneToClickAction : ChildsTurnAction
{
    private SpineBoneTransformFollower? bonePositionChanger;

    /// <summary>Where taps count.</summary>
    public required InteractionDetector InteractionDetector { get; init; }

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required string BoneName { get; init; }

    /// <summary>From the finger to the bone.</summary>
    public Vector2 OffsetFromClick { get; init; }

    public override IEnumerable<Chance> Chances => [new(InteractionDetector.Node)];

    public override void StartAction()
    {
        base.StartAction();
        InteractionDetector.OnClickWorldPosition += MoveBone;
    }

    public override void StopAction()
    {
        base.StopAction();
        InteractionDetector.OnClickWorldPosition -= MoveBone;
    }

    private void MoveBone(Vector2 place)
    {
        InteractionDetector.OnClickWorldPosition -= MoveBone;
        bonePositionChanger ??= Node.Add(new SpineBoneTransformFollower { SkeletonAnimation = SkeletonAnimation, BoneName = BoneName, TargetTransformToFollow = Node.Add("Aim") });
        bonePositionChanger.TargetTransformToFollow.WorldPosition = (place + OffsetFromClick).WithZ(0);
        bonePositionChanger.StartFollowing();
        ActionCompleted();
    }
}
