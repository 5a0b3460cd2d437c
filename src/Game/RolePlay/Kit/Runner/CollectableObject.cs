namespace Zudadezadar.Gameplay.Shared;

/// <summary>Is taken along by the runner.</summary>
public sealed class CollectableObject : OutOfScreenDetectableObjectBase<CollectableObject>
{
    public IReadOnlyList<AudioPlayerFunctionality> AudioToPlay { get; init; } = [];

    public IReadOnlyList<ParticleTemplate> ParticlesToSpawn { get; init; } = [Effects.Sparkle];

    public event Action? Collected;

    public void Collect()
    {
        foreach (var effect in ParticlesToSpawn)
            ParticlesPlayer.PlayParticlesSimple(effect, Node.WorldPosition);
        foreach (var sound in AudioToPlay)
            sound.Play();
        Node.Active = false;
        Collected?.Invoke();
        OutOfLeftCameraViewDetected();
    }
}
