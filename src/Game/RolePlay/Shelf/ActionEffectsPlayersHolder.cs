/*
 * Plays one list of particle bursts when a step starts and another when it completes, both through
 * the same helper. An empty list, the default, plays nothing.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Bursts that go with a step.</summary>
public sealed class ActionEffectsPlayersHolder : ActionFunctionalityHolderBase
{
    /// <summary>Where they are played.</summary>
    public required Node Place { get; init; }

    public IReadOnlyList<ParticleTemplate> OnActionStarted { get; init; } = [];

    public IReadOnlyList<ParticleTemplate> OnActionCompleted { get; init; } = [];

    public override void PlayOnActionStarted() => Play(OnActionStarted);

    public override void PlayOnActionCompleted() => Play(OnActionCompleted);

    private void Play(IReadOnlyList<ParticleTemplate> effects)
    {
        // The position is read at each burst, so bursts on completion follow a Place that has
        // moved since the start.
        foreach (var effect in effects)
            ParticlesPlayer.PlayParticlesSimple(effect, Place.WorldPosition);
    }
}
