namespace Activities.VuzaDadaraz;

/// <summary>Light behind a thing, while something is held over it.</summary>
public sealed class SpriteHoverFade : Component
{
    private const float Duration = 0.2f;

    private Tween fadeTween;

    public float HoverAlpha { get; init; } = 1;

    public void HoverEnter() => FadeTo(HoverAlpha);

    public void HoverExit() => FadeTo(0);

    public void FadeTo(float alpha) => Get<SpriteRenderer>()!.FadeTo(alpha, Duration, Ease.OutSine).Play(ref fadeTween);
}
