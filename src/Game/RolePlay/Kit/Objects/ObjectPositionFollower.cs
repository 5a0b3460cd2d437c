namespace Zudadezadar.Gameplay.Shared;

/// <summary>Is where the other one is.</summary>
public sealed class ObjectPositionFollower : ObjectFollowerBase
{
    public Vector3 Offset { get; set; }

    protected override void UpdateFollowing() => Node.WorldPosition = ObjectToFollow.WorldPosition + Offset;
}
