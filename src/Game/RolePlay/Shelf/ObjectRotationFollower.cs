namespace Zudadezadar.Gameplay.Shared;

/// <summary>Turns as the other one does.</summary>
public sealed class ObjectRotationFollower : ObjectFollowerBase
{
    public float RotationOffset { get; init; }

    protected override void UpdateFollowing() => Node.WorldAngle = ObjectToFollow.WorldAngle + RotationOffset;
}

/// <summary>Grows and shrinks as the other one does.</summary>
public sealed class ObjectScaleFollower : ObjectFollowerBase
{
    public Vector3 ScaleOffset { get; init; }

    protected override void UpdateFollowing() => Node.Scale = ObjectToFollow.Scale + ScaleOffset;
}

/// <summary>Lets an object that is given away turn with its new owner.</summary>
public sealed class SetObjectFollowersFunctionality
{
    public bool ApplyRotationFollower { get; init; }

    public void TryApplyFollowers(Node objectTransform, Node transformToFollow)
    {
        if (ApplyRotationFollower)
            objectTransform.Add(new ObjectRotationFollower { ObjectToFollow = transformToFollow });
    }
}
