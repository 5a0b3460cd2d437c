namespace Utility;

/// <summary>Plays its pictures on a mask, so that they show or hide parts of a scene.</summary>
public sealed class SpriteMaskSheetAnimator : AbstractSpriteSheetAnimator
{
    /// <summary>Below a <see cref="CutOut"/>, drawn with <see cref="Blend.Keep"/> or <see cref="Blend.Erase"/>.</summary>
    public required SpriteRenderer SpriteMask { get; init; }

    protected override void SetSprite(Sprite sprite) => SpriteMask.Sprite = sprite;
}
