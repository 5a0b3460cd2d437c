using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

/// <summary>Moves a bone to a place in the world. It is back with the next pose, unless that is changed, too.</summary>
public static class SpineBonePositionChanger
{
    public static void SetBonePosition(SkeletonRenderer skeletonAnimation, string boneName, Vector3 worldPosition)
    {
        if (TryFindBoneByName(skeletonAnimation, boneName, out var bone))
            SetBonePosition(skeletonAnimation, bone, worldPosition);
    }

    public static void SetBonePosition(SkeletonRenderer skeletonAnimation, Bone bone, Vector3 worldPosition) => bone.MoveTo(skeletonAnimation.ToDrawing(worldPosition));

    public static bool TryFindBoneByName(SkeletonRenderer skeletonAnimation, string boneName, [NotNullWhen(true)] out Bone? bone)
    {
        bone = skeletonAnimation.Skeleton.FindBone(boneName);
        if (bone == null)
            ConsoleLogger.LogWarning($"SpineBonePositionChanger: Bone '{boneName}' not found in {skeletonAnimation.Figure}", skeletonAnimation);
        return bone != null;
    }
}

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
        if (TargetTransformToFollow.Exists())
            SpineBonePositionChanger.SetBonePosition(SkeletonAnimation, bone!, TargetTransformToFollow.WorldPosition);
    }
}
