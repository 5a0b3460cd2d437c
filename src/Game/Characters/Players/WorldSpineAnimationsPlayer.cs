namespace Wumbles.Characters;

/// <summary>Plays a character that stands in the world.</summary>
public abstract class WorldSpineAnimationsPlayer<TAnimationsMixType, TAnimationName> : AbstractSpineAnimationsPlayer<TAnimationsMixType, TAnimationName>
    where TAnimationsMixType : struct, Enum
    where TAnimationName : struct, Enum
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    /// <summary>Names the bone that others may move, see <see cref="Bone"/>.</summary>
    public string BoneName { get; init; } = "";

    public Bone? Bone { get; private set; }

    public override Skeleton Skeleton => SkeletonAnimation.Skeleton;

    protected override bool SpatialSound => true;

    public override void Initialize()
    {
        Bone = Skeleton.FindBone(BoneName);
        base.Initialize();
    }
}
