namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets pictures appear or vanish when the stream has hit them.</summary>
public sealed class ParticleCollisionSpriteRendererFader : ParticleCollisionDetector
{
    private bool isApplied;

    /// <summary>How they come into the scene.</summary>
    public SpriteFadeFunctionality? SceneStartSpriteFade { get; init; }

    public required SpriteFadeFunctionality ParticleDetectedSpriteFade { get; init; }

    protected override void OnStarted() => SceneStartSpriteFade?.FadeRenderers();

    protected override void Hit()
    {
        base.Hit();
        if (!isApplied)
            ParticleDetectedSpriteFade.FadeRenderers();
        isApplied = true; // a stream goes on hitting
    }
}
