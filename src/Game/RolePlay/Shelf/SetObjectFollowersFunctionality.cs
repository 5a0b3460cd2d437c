namespace Zudadezadar.Gameplay.Shared;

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
