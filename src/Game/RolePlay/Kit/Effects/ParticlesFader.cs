namespace Zudadezadar.Gameplay.Shared;

/// <summary>Dims particles that fly already, and those to come.</summary>
public sealed class ParticlesFader
{
    private readonly TweensHolder tweens = new();

    public void FadeParticlesAlpha(ParticleSystem system, float targetAlpha, float duration) =>
        tweens.SetTweenToHold(system.FadeTo(targetAlpha, duration, Ease.Linear).Play());

    public void StopFading() => tweens.StopAllTweens();
}
