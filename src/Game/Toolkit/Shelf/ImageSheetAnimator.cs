namespace Utility;

/// <summary>Plays its pictures on an image of the user interface.</summary>
public sealed class ImageSheetAnimator : AbstractSpriteSheetAnimator
{
    public required UiImage Image { get; init; }

    protected override void SetSprite(Sprite sprite) => Image.Sprite = sprite;
}
