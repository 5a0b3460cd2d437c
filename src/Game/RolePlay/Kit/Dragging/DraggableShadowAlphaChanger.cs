namespace Zudadezadar.Gameplay.Shared;

/// <summary>Whoever leaves the ground leaves its shadows there, and has them again where it lands.</summary>
public sealed class DraggableShadowAlphaChanger(Node thing)
{
    private const float ShadowFadeOutDuration = 0.15f;
    private const float DefaultShadowFadeInDuration = 1;

    private readonly TweensHolder alphaChangeTweensHolder = new();

    public void FadeOut() => Fade(0, ShadowFadeOutDuration);

    public void FadeIn() => Fade(1, DefaultShadowFadeInDuration);

    private void Fade(float share, float seconds)
    {
        alphaChangeTweensHolder.StopAllTweens();
        foreach (var shadow in thing.AllBelow<GroundShadow>())
            alphaChangeTweensHolder.SetTweenToHold(shadow.FadeTo(share * shadow.Strength, seconds, Ease.Linear).Play());
    }
}
