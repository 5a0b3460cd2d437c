/*
 * Replaces the body's velocity instead of adding to it, and completes at once. Left out,
 * VelocityToSet is zero, which stops the body.
 */
namespace Zudadezadar.Gameplay.Shared;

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
