namespace Zudadezadar.Gameplay.Shared;

/// <summary>Puts a figure's bone to an object. There it stays, also when the script has gone on, until this step is stopped.</summary>
public sealed class SpineChangeBonePositionAction : ActionBase
{
    private SpineBoneTransformFollower? follower;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required string BoneName { get; init; }

    /// <summary>It may move on meanwhile.</summary>
    public required Node TargetPositionTransform { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        follower ??= Node.Add(new SpineBoneTransformFollower { SkeletonAnimation = SkeletonAnimation, BoneName = BoneName, TargetTransformToFollow = TargetPositionTransform });
        follower.StartFollowing();
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        follower?.StopFollowing();
    }
}
