namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets things be touched or met, or no longer.</summary>
public sealed class ChangeColliderStateAction(params IReadOnlyList<ColliderModifications> collidersModifications) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var modification in collidersModifications)
            modification.Apply();
        ActionCompleted();
    }
}

/// <summary>Throws something, or stops it.</summary>
public sealed class SetRigidbodyVelocityAction : ActionBase
{
    public required Body ObjectRigidbody { get; init; }

    public Vector2 VelocityToSet { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        ObjectRigidbody.Velocity = VelocityToSet;
        ActionCompleted();
    }
}
