namespace Wumbles.Characters;

/// <summary>Plays a character that is part of the user interface.</summary>
public abstract class UISpineAnimationsPlayer<TAnimationsMixType, TAnimationName> : AbstractSpineAnimationsPlayer<TAnimationsMixType, TAnimationName>
    where TAnimationsMixType : struct, Enum
    where TAnimationName : struct, Enum
{
    public required SkeletonRenderer SkeletonGraphic { get; init; }

    public override Skeleton Skeleton => SkeletonGraphic.Skeleton;

    protected override bool SpatialSound => false;
}
