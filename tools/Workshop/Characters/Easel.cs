/*
 * Paints draw lists, captions and floor lines into a bitmap in memory and writes it out as a PNG.
 * Draw turns triangles into Skia vertices and takes their paint from ShaderFor, which keeps one
 * shader for each picture until Dispose. Draw flips the canvas for the length of its call, so
 * Write and Line count from the upper left while draw lists count from the lower left. What is
 * drawn later covers what was drawn before.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Wumbles.Workshop.Characters;

/// <summary>A page on which draw lists can be looked at without a window.</summary>
internal sealed class Easel : IDisposable
{
    /// <summary>The engine's drawing library is built without a list of the system's fonts.</summary>
    private const string Font = "/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf";

    private readonly SKBitmap bitmap;
    private readonly SKCanvas canvas;
    private readonly Dictionary<Picture, SKShader> shaders = [];

    public Easel(int width, int height)
    {
        bitmap = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        canvas = new(bitmap);
        canvas.Clear(SKColor.Parse("#FFF9EE"));
    }

    /// <summary>Places count from the lower left corner, as everywhere in the game.</summary>
    public void Draw(DrawList list)
    {
        canvas.Save();
        // Mirrors about the middle row, so y becomes height - y: on a page 400 high, a point at y
        // 100 lands 300 below the top. Without the Restore at the end, later text would stand on
        // its head.
        canvas.Scale(1, -1, 0, bitmap.Height / 2f);
        foreach (var command in list.Commands)
        {
            // Other kinds of commands, and triangles without a picture, are passed over silently.
            if (command is not { Kind: DrawKind.Triangles, Picture: { } picture })
                continue;
            // The indices are unrolled into one entry per corner, so a vertex shared by two
            // triangles is copied twice and Skia needs no index list.
            var corners = list.Indices.Slice(command.FirstIndex, command.IndexCount);
            var points = new SKPoint[corners.Length];
            var places = new SKPoint[corners.Length];
            var colors = new SKColor[corners.Length];
            for (var i = 0; i < corners.Length; i++)
            {
                var corner = list.Vertices[corners[i]];
                points[i] = new(corner.Position.X, corner.Position.Y);
                // The shader counts in the picture's pixels, not in shares of its size: a Uv.X of
                // 0.5 on a picture 64 wide becomes 32.
                places[i] = new(corner.Uv.X * picture.Width, corner.Uv.Y * picture.Height);
                var c = corner.Color;
                // Red lies in the lowest byte and alpha in the highest, so 0x80FF0000 is a half
                // see-through blue.
                colors[i] = new((byte)c, (byte)(c >> 8), (byte)(c >> 16), (byte)(c >> 24));
            }
            using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, points, places, colors);
            using var paint = new SKPaint { Shader = ShaderFor(picture), IsAntialias = true };
            // Modulate multiplies the corners' colour with the picture's, so white corners leave
            // the picture as it is.
            canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        }
        canvas.Restore();
    }

    /// <param name="at">The start of the line, from the upper left corner.</param>
    public void Write(string text, Vector2 at, float size = 20)
    {
        using var font = new SKFont(SKTypeface.FromFile(Font) ?? SKTypeface.Default, size);
        using var paint = new SKPaint { Color = SKColor.Parse("#3B2A4A"), IsAntialias = true };
        canvas.DrawText(text, at.X, at.Y, SKTextAlign.Left, font, paint);
    }

    public void Line(float y)
    {
        using var paint = new SKPaint { Color = SKColor.Parse("#F1C79B"), StrokeWidth = 2 };
        canvas.DrawLine(0, y, bitmap.Width, y, paint);
    }

    public void Save(string file)
    {
        canvas.Flush();
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        foreach (var shader in shaders.Values)
            shader.Dispose();
        canvas.Dispose();
        bitmap.Dispose();
    }

    private SKShader ShaderFor(Picture picture)
    {
        if (shaders.TryGetValue(picture, out var shader))
            return shader;
        // A picture whose pixels are gone can still be drawn if its shader was made earlier, as
        // the lookup above comes first.
        var pixels = picture.Pixels ?? throw new InvalidOperationException($"{picture.Name} has no pixels left.");
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray());
        return shaders[picture] = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
    }
}
