namespace Activities.Tracing;

/// <summary>What drifts through a place.</summary>
/// <param name="PrewarmOnIdle">It hangs in the air while nothing moves. Otherwise there is none then.</param>
public sealed record TracingParticleSystem(ParticleSystem ParticleSystem, bool PrewarmOnIdle)
{
    private const float WarmSeconds = 1;

    public void SetActive(bool active)
    {
        ParticleSystem.IsPaused = !active;
        if (active)
        {
            ParticleSystem.Play();
        }
        else if (!PrewarmOnIdle)
        {
            ParticleSystem.Stop(clear: true);
        }
        else if (ParticleSystem.Count < ParticleSystem.Effect.Burst)
        {
            ParticleSystem.Play();
            ParticleSystem.Advance(WarmSeconds);
        }
    }
}
