/*
 * Plays the template that comes with the event at the marker's world position of that moment; a
 * missing template is only logged.
 */
namespace Utility;

/// <summary>Lets events play an effect at a marker.</summary>
public sealed class ParticlesEventPlayerAtPosition : Component
{
    public required Node ParticlePosition { get; init; }

    public void PlayParticles(ParticleTemplate? template)
    {
        if (template == null)
            Log.Info("Provided particles are none. Skipping playing");
        else
            ParticlesPlayer.PlayParticlesSimple(template, ParticlePosition.WorldPosition, ParticlePosition);
    }
}
