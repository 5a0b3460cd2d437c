/*
 * Toggles a picture's mirroring on the chosen axes at a steady interval for as long as a linear
 * motion runs.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Mirrors a picture again and again.</summary>
public sealed class AnimateFlipSprite : PlayerAnimationFunctionality
{
    public required SpriteRenderer SpriteRenderer { get; init; }

    public bool FlipX { get; init; }

    public bool FlipY { get; init; }

    public required float FlipInterval { get; init; }

    public required float AnimationDuration { get; init; }

    protected override Motion MakeMotion()
    {
        var flips = 0;
        return Motion.Of(AnimationDuration, Ease.Linear, t =>
        {
            // Being linear, t * AnimationDuration is the seconds gone by. With a duration of 1 and
            // an interval of 0.25, toggles fall due at 0, 0.25, 0.5 and 0.75, none at the end.
            if (t >= 1 || t * AnimationDuration < flips * FlipInterval)
                return;
            flips++;
            SpriteRenderer.FlipX ^= FlipX;
            SpriteRenderer.FlipY ^= FlipY;
        }, SpriteRenderer);
    }
}
