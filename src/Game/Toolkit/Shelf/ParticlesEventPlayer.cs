/*
 * Replays the particle systems found from the node of the chosen entry. An empty list or an index
 * out of range is only logged.
 */
namespace Utility;

/// <summary>Lets events replay particles that stand in the scene.</summary>
public sealed class ParticlesEventPlayer : Component
{
    public IReadOnlyList<ParticleSystem> Particles { get; init; } = [];

    public void PlayParticles(int index)
    {
        if (Particles.Count == 0)
        {
            Log.Info("Particles list is empty. Skipping playing");
        }
        else if (index < 0 || index >= Particles.Count)
        {
            Log.Info("Incorrect index provided. Skipping playing");
        }
        else
        {
            foreach (var system in Particles[index].Node.AllBelow<ParticleSystem>())
            {
                // Cleared first, so that no particles of the last run mix with the new one.
                system.Stop(clear: true);
                system.Play();
            }
        }
    }
}
