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
