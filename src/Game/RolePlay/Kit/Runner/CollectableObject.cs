namespace Zudadezadar.Gameplay.Shared;

/// <summary>Is taken along by the runner.</summary>
public sealed class CollectableObject : RunnerObject
{
    public AudioPlayerFunctionality? CollectAudio { get; init; }

    public IReadOnlyList<ParticleTemplate> CollectParticles { get; init; } = [Effects.Sparkle];

    public event Action? Collected;

    public override void Meet(Vector3 place)
    {
        CollectAudio?.Play();
        foreach (var effect in CollectParticles)
            ParticlesPlayer.PlayParticlesSimple(effect, Node.WorldPosition);
        IsGone = true;
        Collected?.Invoke();
    }
}
