/*
 * Hands the target alpha and duration to each player and completes in the same call, so the next
 * step may begin while the particles are still fading.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Dims effects. The script goes on meanwhile.</summary>
public sealed class FadeParticlesAction : ActionBase
{
    public required float TargetAlpha { get; init; }

    public required float Duration { get; init; }

    public required IReadOnlyList<ParticlesPlayer> Particles { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var player in Particles)
            player.FadeParticlesToAlpha(TargetAlpha, Duration);
        ActionCompleted();
    }
}
