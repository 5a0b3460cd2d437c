/*
 * Draws an area of an SVG into a new byte array. Make takes the text from readGroup when there is
 * one, otherwise from the file, lowers the scale through Limit, then lets Skia paint straight into
 * the pinned array and hands it to PicturePixels.From.
 */
using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Engine;

/// <summary>Makes the pixels of one drawing, or of one group of it, at any size.</summary>
internal sealed class SvgSource(string folder, string path, Func<string>? readGroup, Rect area) : IPictureSource
{
    /// <summary>Larger ones cost more memory than they add in looks.</summary>
    private const int MaxSide = 1024;

    private const int FillsScreen = 1900;

    public PicturePixels Make(float scale)
    {
        using var svg = new SKSvg();
        if (readGroup == null)
        {
            using var text = PackedText.Open(Path.Combine(folder, path + ".svg")); // thousands of whole paths would stay in memory
            svg.Load(text);
        }
        else
        {
            svg.FromSvg(readGroup());
        }
        if (svg.Picture is not { } drawing)
            throw new FormatException($"{path} holds no drawing.");
        scale = Limit(scale);
        var width = Math.Max(1, (int)MathF.Ceiling(area.Width * scale));
        var height = Math.Max(1, (int)MathF.Ceiling(area.Height * scale));
        var pixels = new byte[width * height * 4];
        unsafe
        {
            fixed (byte* start = pixels)
            {
                using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, width * 4);
                var canvas = surface.Canvas;
                // Uses the rounded sizes, so the area fills the pixels up to the edge: 10.2 units
                // at scale 1 become 11 pixels. The shift below acts on points before this scaling.
                canvas.Scale(width / area.Width, height / area.Height);
                canvas.Translate(-area.X, -area.Y);
                canvas.DrawPicture(drawing);
                canvas.Flush();
            }
        }
        return PicturePixels.From(pixels, width, height);
    }

    private float Limit(float scale)
    {
        var side = MathF.Max(area.Width, area.Height);
        // Caps the longer side at 1024 pixels, or at 4096 from 1900 units up: 512 units asked for
        // at scale 3 get 2.
        return side >= FillsScreen ? MathF.Min(scale, 4096 / side) : MathF.Min(scale, MaxSide / side);
    }
}
