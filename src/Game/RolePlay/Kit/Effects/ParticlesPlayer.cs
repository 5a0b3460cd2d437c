namespace Zudadezadar.Gameplay.Shared;

/// <summary>Effects that stand in the scene and are played together, again and again.</summary>
public class ParticlesPlayer : Utility.ParticlesPlayer
{
    private readonly ParticlesFader particlesFader = new();
    private readonly ParticlesEndDetector particlesEndDetector = new();

    /// <summary>All below its object if left out.</summary>
    public IReadOnlyList<ParticleSystem> ParticlesToPlay { get; set; } = [];

    /// <summary>The last particle of all has gone.</summary>
    public event Action<ParticlesPlayer>? OnParticlesPlayed;

    public virtual void Play()
    {
        particlesFader.StopFading();
        foreach (var system in ParticlesToPlay)
        {
            system.Alpha = 1; // it may have faded the last time
            system.Play();
        }
        if (ParticlesToPlay.Count > 0 && OnParticlesPlayed != null)
            particlesEndDetector.DetectParticlesCompletion(this, ParticlesToPlay, () => OnParticlesPlayed?.Invoke(this));
    }

    /// <summary>No new ones. Those in the air fly on.</summary>
    public virtual void Stop()
    {
        foreach (var system in ParticlesToPlay)
            system.Stop();
    }

    public bool AnyParticlesPlaying() => ParticlesEndDetector.IsAnyPlaying(ParticlesToPlay);

    public void FadeParticlesToAlpha(float targetAlpha, float duration)
    {
        foreach (var system in ParticlesToPlay)
            particlesFader.FadeParticlesAlpha(system, targetAlpha, duration);
    }

    protected override void OnCreated()
    {
        if (ParticlesToPlay.Count == 0)
            ParticlesToPlay = [.. Node.AllBelow<ParticleSystem>(inactiveToo: true)];
    }

    protected override void OnDisabled()
    {
        particlesFader.StopFading();
        particlesEndDetector.StopDetection();
    }
}
