namespace Zudadezadar.Gameplay.Shared;

/// <summary>Grows and shrinks as the other one does.</summary>
public sealed class ObjectScaleFollower : ObjectFollowerBase
{
    public Vector3 ScaleOffset { get; init; }

    protected override void UpdateFollowing() => Node.Scale = ObjectToFollow.Scale + ScaleOffset;
}
