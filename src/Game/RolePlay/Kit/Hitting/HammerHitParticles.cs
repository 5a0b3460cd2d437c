namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>What is seen where a hammer lands.</summary>
public sealed class HammerHitParticles : Component
{
    private Tween flashing;
    private Vector3 size;

    public IReadOnlyList<ParticleTemplate> ParticlesToPlay { get; init; } = [Effects.Stars];

    /// <summary>Lights up for a moment. It belongs behind what is hit.</summary>
    public Node? Flash
    {
        get;
        init
        {
            field = value;
            value?.Active = false; // from the first on, though the hammer may come much later
        }
    }

    /// <param name="place">The flash stays behind what gives way under the blow.</param>
    public void Play(Func<Vector3> place)
    {
        foreach (var effect in ParticlesToPlay)
            ParticlesPlayer.PlayParticlesSimple(effect, place());
        if (Flash is not { } flash)
            return;
        flash.Active = true;
        Light(0);
        Motion.Of(0.36f, Ease.Linear, Light, flash).Play(ref flashing, () => flash.Active = false);

        void Light(float t)
        {
            flash.WorldPosition = place();
            flash.Scale = size * Maths.Lerp(0.4f, 1, Eases.At(Ease.OutQuad, MathF.Min(t / 0.3f, 1)));
        }
    }

    protected override void OnCreated() => size = Flash?.Scale ?? default;
}
