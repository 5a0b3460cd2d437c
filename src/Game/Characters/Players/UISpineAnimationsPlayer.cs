namespace Wumbles.Characters;

/// <summary>Plays a character that is part of the user interface.</summary>
public abstract class UISpineAnimationsPlayer<TAnimationsMixType, TAnimationName> : AbstractSpineAnimationsPlayer<TAnimationsMixType, TAnimationName>
    where TAnimationsMixType : struct, Enum
    where TAnimationName : struct, Enum
{
    public required SkeletonRenderer SkeletonGraphic { get; init; }

    public override AnimationTracks AnimationState => SkeletonGraphic.Skeleton.Tracks;

    public override Skeleton Skeleton => SkeletonGraphic.Skeleton;

    protected override bool SpatialSound => false;

    public override void AddAnimationUpdateLocalDelegate(Action<Skeleton> callback) => Skeleton.Posed += callback;

    public override void RemoveAnimationUpdateLocalDelegate(Action<Skeleton> callback) => Skeleton.Posed -= callback;
}
