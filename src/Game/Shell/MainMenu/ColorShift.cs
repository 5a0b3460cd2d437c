namespace Wumbles.Shell;

/// <summary>Lets an image take on another colour softly. A newer wish replaces the older.</summary>
internal sealed class ColorShift(UiImage image)
{
    private const float Seconds = 0.3f;
    private const float SameColor = 1e-10f;

    private Tween tween;

    public void To(Color color)
    {
        if (Vector4.DistanceSquared(image.Color.ToVector(), color.ToVector()) < SameColor)
            return;
        NodeMotions.Between(image, Seconds, Ease.OutSine, () => image.Color, color, value => image.Color = value).Play(ref tween);
    }
}
