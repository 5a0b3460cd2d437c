namespace Zudadezadar;

/// <summary>Lets figures come and go as a whole.</summary>
public sealed class SpineFader
{
    private readonly TweensHolder fades = new();

    public void Fade(SkeletonRenderer skeletonAnimation, float fadeDuration, float targetAlpha) =>
        fades.SetTweenToHold(skeletonAnimation.FadeTo(targetAlpha, fadeDuration, Ease.Linear).Play());

    /// <summary>They stay as visible as they are.</summary>
    public void StopAllFades() => fades.StopAllTweens();
}
