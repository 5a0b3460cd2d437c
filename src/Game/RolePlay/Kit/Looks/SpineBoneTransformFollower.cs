/*
 * Finds a bone by name when following starts, then moves it to the target's world position each
 * time the skeleton raises Posed, because a bone moved by hand is lost with the next pose.
 * StartFollowing subscribes; StopFollowing and the end of the component unsubscribe.
 */
namespace Zudadezadar;

/// <summary>Keeps a figure's bone on an object, in each pose.</summary>
public sealed class SpineBoneTransformFollower : Component
{
    private Bone? bone;

    public bool AutoStart { get; init; }

    /// <summary>It may move on.</summary>
    public required Node TargetTransformToFollow { get; init; }

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required string BoneName { get; init; }

    public void StartFollowing()
    {
        // Without this, a second start would subscribe twice, and one stop would remove only one
        // of the two.
        StopFollowing();
        if (SpineBonePositionChanger.TryFindBoneByName(SkeletonAnimation, BoneName, out bone))
            SkeletonAnimation.Skeleton.Posed += UpdateBonePositionToTarget;
    }

    public void StopFollowing() => SkeletonAnimation.Skeleton.Posed -= UpdateBonePositionToTarget;

    protected override void OnStarted()
    {
        if (AutoStart)
            StartFollowing();
    }

    protected override void OnDestroyed() => StopFollowing();

    private void UpdateBonePositionToTarget(Skeleton skeleton)
    {
        // Once the target is gone, the bone stays where the pose has put it.
        if (TargetTransformToFollow.Exists())
            SpineBonePositionChanger.SetBonePosition(SkeletonAnimation, bone!, TargetTransformToFollow.WorldPosition);
    }
}
