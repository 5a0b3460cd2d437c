namespace Zudadezadar.Gameplay.Shared;

/// <summary>A soft shadow on the ground. What is picked up leaves it behind, and has it again where it lands.</summary>
public sealed class GroundShadow : SpriteRenderer
{
    private const float FadeOutSeconds = 0.15f;
    private const float FadeInSeconds = 1;

    private float strength;
    private Tween fading;

    public void Leave() => this.FadeTo(0, FadeOutSeconds, Ease.Linear).Play(ref fading);

    public void Return() => this.FadeTo(strength, FadeInSeconds, Ease.Linear).Play(ref fading);

    protected override void OnCreated() => strength = Alpha;
}
