namespace Zudadezadar;

/// <summary>
/// Moves an object by as much as a bone has moved, from wherever the object is: a shadow that wanders with a belly. To sit on a
/// bone, take a <see cref="BoneFollower"/>.
/// </summary>
public sealed class BonePositionChangeFollower : Component
{
    private const float StartDelay = 0.1f; // until the figure stands as its clip wants, or the object would leap with the first pose

    private Bone? bone;
    private Vector2 lastDetectedBonePosition;

    /// <summary>Whenever it is switched on.</summary>
    public bool AutoStart { get; init; }

    /// <summary>Its own object if left out.</summary>
    public Node? FollowerTransform { get; init; }

    public required SkeletonRenderer SkeletonAnimationToFollow { get; init; }

    public required string BoneToFollowName { get; init; }

    /// <summary>To the left when the bone goes right. Up and down stay.</summary>
    public bool Reversed { get; init; }

    public bool FollowPositionX { get; set; } = true;

    public bool FollowPositionY { get; set; } = true;

    /// <summary>1 as far as the bone.</summary>
    public float FollowingSpeed { get; init; } = 1;

    private Vector2 BonePosition => Vector2.Transform(bone!.Place, SkeletonAnimationToFollow.DrawingToLocal) * SkeletonAnimationToFollow.Node.WorldScale.XY();

    public void StartBoneFollowing()
    {
        StopBoneFollowing();
        if (!SpineBonePositionChanger.TryFindBoneByName(SkeletonAnimationToFollow, BoneToFollowName, out bone))
            return;
        lastDetectedBonePosition = BonePosition;
        SkeletonAnimationToFollow.Posed += Follow;
    }

    public void StopBoneFollowing() => SkeletonAnimationToFollow.Posed -= Follow;

    /// <summary>Puts an object right there, once.</summary>
    public static void SetToBonePosition(Node transformToSet, SkeletonRenderer skeletonAnimationToUse, string setToBoneName, bool keepPositionZ = true)
    {
        if (!SpineBonePositionChanger.TryFindBoneByName(skeletonAnimationToUse, setToBoneName, out var bone))
            return;
        var place = skeletonAnimationToUse.PlaceOf(bone);
        transformToSet.WorldPosition = keepPositionZ ? place with { Z = transformToSet.WorldPosition.Z } : place;
    }

    protected override void OnEnabled()
    {
        if (AutoStart)
            WaitAndDo.Wait(StartDelay, StartBoneFollowing, this);
    }

    protected override void OnDisabled() => StopBoneFollowing();

    private void Follow()
    {
        var change = (BonePosition - lastDetectedBonePosition) * FollowingSpeed;
        lastDetectedBonePosition = BonePosition;
        var follower = FollowerTransform ?? Node;
        follower.WorldPosition += new Vector3(FollowPositionX ? Reversed ? -change.X : change.X : 0, FollowPositionY ? change.Y : 0, 0);
    }
}
