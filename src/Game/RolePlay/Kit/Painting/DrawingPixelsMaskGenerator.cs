namespace Zudadezadar.Gameplay.Shared;

/// <summary>Finds the points of a picture that there are to paint. Where it is clear, nobody has to.</summary>
public sealed class DrawingPixelsMaskGenerator
{
    private const int RequiredPixelAlpha = 10; // of 255

    private readonly Task<bool[]> points;

    /// <summary>Reading a picture takes a while, so it begins at once and elsewhere.</summary>
    /// <param name="side">Points a side.</param>
    public DrawingPixelsMaskGenerator(int side, Sprite drawingTexture) => points = Task.Run(() => GenerateDrawingPixelsMask(side, drawingTexture));

    /// <summary>The top row comes first.</summary>
    public bool[] DrawingPixelsMask => points.Result;

    private static bool[] GenerateDrawingPixelsMask(int side, Sprite drawingTexture)
    {
        var picture = Drawings.ReadPixels(drawingTexture, side / MathF.Max(drawingTexture.Size.X, drawingTexture.Size.Y));
        var points = new bool[side * side];
        for (var i = 0; i < points.Length; i++)
        {
            var (x, y) = ((i % side + 0.5f) / side, (i / side + 0.5f) / side);
            points[i] = picture.Bytes[((int)(y * picture.Height) * picture.Width + (int)(x * picture.Width)) * 4 + 3] > RequiredPixelAlpha;
        }
        return points;
    }
}
