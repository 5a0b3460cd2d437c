namespace Zudadezadar.Gameplay.Shared;

/// <param name="AvailablePixels">All that there are to paint.</param>
public readonly record struct DrawingResult(int PaintedPixels, int AvailablePixels)
{
    public float Share => PaintedPixels / (float)Math.Max(1, AvailablePixels);
}

/// <summary>Counts what is painted on a picture, or wiped away, and finds what is left.</summary>
public sealed class PaintedPixelsCollector(DrawingRenderTexturesHolder renderTextures, Sprite drawingTexture, DrawMode drawMode)
{
    private const int RequiredPixelAlpha = 10; // of 255

    private readonly DrawingPixelsMaskGenerator drawingPixelsMaskGenerator = new(renderTextures.Side, drawingTexture);

    /// <summary>Even a fine picture takes 0.13 ms.</summary>
    public DrawingResult GetPaintedPixels()
    {
        var mask = drawingPixelsMaskGenerator.DrawingPixelsMask;
        var alphas = renderTextures.Alphas;
        var (painted, available) = (0, 0);
        for (var i = 0; i < mask.Length; i++)
        {
            if (!mask[i])
                continue;
            available++;
            if (IsPixelPainted(alphas[i]))
                painted++;
        }
        return new(painted, available);
    }

    /// <summary>In the midst of what is still to do.</summary>
    /// <returns>In shares of the picture, from its upper left corner.</returns>
    public Vector2 FindUndone()
    {
        var (sum, count) = (Vector2.Zero, 0);
        for (var i = 0; i < renderTextures.Alphas.Length; i++)
        {
            if (IsUndone(i))
                (sum, count) = (sum + Place(i), count + 1);
        }
        if (count == 0)
            return new(0.5f);
        // The middle itself may be done.
        var (middle, nearest) = (sum / count, new Vector2(float.MaxValue));
        for (var i = 0; i < renderTextures.Alphas.Length; i++)
        {
            if (IsUndone(i) && Vector2.DistanceSquared(Place(i), middle) < Vector2.DistanceSquared(nearest, middle))
                nearest = Place(i);
        }
        return nearest;

        bool IsUndone(int i) => drawingPixelsMaskGenerator.DrawingPixelsMask[i] && !IsPixelPainted(renderTextures.Alphas[i]);

        Vector2 Place(int i) => new Vector2(i % renderTextures.Side + 0.5f, i / renderTextures.Side + 0.5f) / renderTextures.Side;
    }

    private bool IsPixelPainted(byte alpha) => drawMode == DrawMode.Draw == alpha > RequiredPixelAlpha;
}
