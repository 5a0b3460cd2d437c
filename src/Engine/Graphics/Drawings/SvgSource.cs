using System.Numerics;
using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Engine;

/// <summary>Makes the pixels of one drawing, or of one group of it, at any size.</summary>
internal sealed class SvgSource(string file, string group, Rect area, Vector2 whole) : IPictureSource
{
    /// <summary>Larger ones cost more memory than they add in looks.</summary>
    private const int MaxSide = 1024;

    public PicturePixels Make(float scale)
    {
        using var svg = new SKSvg();
        if (group.Length == 0)
            svg.Load(file);
        else
            svg.FromSvg(SvgGroup.Alone(file, group));
        if (svg.Picture is not { } drawing)
            throw new FormatException($"{file} holds no drawing.");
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
        var fillsScreen = whole.X >= 1900 || whole.Y >= 1900;
        var side = MathF.Max(area.Width, area.Height);
        return fillsScreen ? MathF.Min(scale, 2) : MathF.Min(scale, MaxSide / side);
    }
}
