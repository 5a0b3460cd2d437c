/*
 * Runs alpha fades on one sprite renderer, begun by OnStarted or by a caller. Both public fades
 * end in FadeInSprite, which stops the tween held in alphaTween before it starts the next, so that
 * two fades of this component don't write the colour together.
 */
namespace Utility;

/// <summary>Fades a sprite.</summary>
public sealed class SpriteAlphaAnimator : Component
{
    private Tween alphaTween;

    public bool FadeInOnStart { get; init; }

    public float FadeDurationSeconds { get; init; } = 0.5f;

    public bool FadeLoop { get; init; }

    public required SpriteRenderer SpriteRenderer { get; init; }

    public Sprite? Sprite => SpriteRenderer.Sprite;

    protected override void OnStarted()
    {
        // FadeLoop turns the single run into -1 cycles that swing between the starting alpha and
        // 1.
        if (FadeInOnStart)
            FadeInSprite(1, Ease.OutQuad, FadeLoop ? -1 : 1, FadeLoop ? Cycle.Yoyo : Cycle.Restart);
    }

    public void FadeInSprite(float targetAlpha, Ease ease = Ease.OutQuad, int cycles = 1, Cycle cycleMode = Cycle.Restart, Action? onFadeCompleted = null)
    {
        alphaTween.Stop();
        // Read once: each step writes this red, green and blue back, so a tint set during the fade
        // does not last.
        var color = SpriteRenderer.Color;
        alphaTween = NodeMotions.Between(SpriteRenderer, FadeDurationSeconds, ease, () => color.A, targetAlpha, alpha => SpriteRenderer.Color = color.WithAlpha(alpha))
            .Play(0, cycles, cycleMode, onFadeCompleted);
    }

    /// <summary>The same fade: the name tells what is meant.</summary>
    public void FadeOutSprite(float targetAlpha, Ease ease = Ease.OutQuad, int cycles = 1, Cycle cycleMode = Cycle.Restart, Action? onFadeCompleted = null) =>
        FadeInSprite(targetAlpha, ease, cycles, cycleMode, onFadeCompleted);
}
