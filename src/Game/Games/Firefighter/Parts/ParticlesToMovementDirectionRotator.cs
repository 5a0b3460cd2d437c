/*
 * Turns the particles of its node's system along their velocity in each late step while the system
 * plays.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Drops fly with their tip behind.</summary>
public sealed class ParticlesToMovementDirectionRotator : Component
{
    private const float ParticlesAngleOffset = 90; // they are drawn as if they fell
    private const float SlowestSquared = 0.0001f;

    private ParticleSystem particleToUpdate = null!;

    protected override void OnCreated() => particleToUpdate = Get<ParticleSystem>()!;

    protected override void OnLateStep()
    {
        // Straight down is -90 degrees, and the offset makes that 0, as drawn. Slower than 0.01 a
        // drop keeps its angle.
        if (particleToUpdate.IsPlaying)
            particleToUpdate.Turn(static (velocity, angle) =>
                velocity.LengthSquared() < SlowestSquared ? angle : MathF.Atan2(velocity.Y, velocity.X) / Maths.DegreesToRadians + ParticlesAngleOffset);
    }
}
