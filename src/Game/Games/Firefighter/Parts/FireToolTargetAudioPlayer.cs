namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The fire beside it hisses under the water, and not with every drop.</summary>
public sealed class FireToolTargetAudioPlayer : Component
{
    private const float OnHitParticlesPlayInterval = 0.3f;

    private double nextOnHitParticlesPlayTime;

    public AudioPlayerFunctionality OnHitParticlesAudioPlayer { get; init; } = "Firefighter/Sizzle";

    protected override void OnCreated() => Get<FireToolTarget>()!.Splashed += Hiss;

    private void Hiss()
    {
        if (Time.Now < nextOnHitParticlesPlayTime)
            return;
        nextOnHitParticlesPlayTime = Time.Now + OnHitParticlesPlayInterval;
        OnHitParticlesAudioPlayer.Play();
    }
}
