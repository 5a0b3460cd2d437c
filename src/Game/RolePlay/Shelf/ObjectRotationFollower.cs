namespace Zudadezadar.Gameplay.Shared;

/// <summary>Turns as the other one does.</summary>
public sealed class ObjectRotationFollower : ObjectFollowerBase
{
    public float RotationOffset { get; init; }

    protected override void UpdateFollowing() => Node.WorldAngle = ObjectToFollow.WorldAngle + RotationOffset;
}
