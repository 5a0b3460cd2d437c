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

    public void Play(Vector3 place)
    {
        foreach (var effect in ParticlesToPlay)
            ParticlesPlayer.PlayParticlesSimple(effect, place);
        if (Flash is not { } flash)
            return;
        flash.WorldPosition = place;
        flash.Scale = size * 0.4f;
        flash.Active = true;
        Motion.Sequence(flash.ScaleTo(size, 0.1f, Ease.OutQuad), Motion.Pause(0.26f)).Play(ref flashing, () => flash.Active = false);
    }

    protected override void OnCreated() => size = Flash?.Scale ?? default;
}
