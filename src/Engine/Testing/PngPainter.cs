using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Wumbles.Engine.Testing;

/// <summary>
/// Paints what a game shows into a picture file, without a window. Meant to be right, not fast; shaders are left out.
/// </summary>
public sealed class PngPainter
{
    private readonly Dictionary<Picture, SKImage> images = [];

    /// <summary>What a window shows now, with all its pictures.</summary>
    /// <param name="scale">Pixels of the picture for one virtual pixel.</param>
    public static SKBitmap Paint(Session session, float scale = 1)
    {
        session.Screen.PixelScale = scale;
        var list = new DrawList();
        session.Get<PictureLoader>().DrawComplete(session, list);
        return Paint(list, session.Screen, scale);
    }

    public static SKBitmap Paint(DrawList list, VirtualScreen screen, float scale = 1) => Paint(list, screen.WindowSize, scale);

    /// <param name="size">Of all that is drawn on, with the room that a window of another shape has beside the screen.</param>
    public static SKBitmap Paint(DrawList list, Vector2 size, float scale = 1)
    {
        var whole = size * scale;
        var bitmap = new SKBitmap(new SKImageInfo((int)whole.X, (int)whole.Y, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(ToSkia(list.Background.ToBytes()));
        canvas.Translate(0, bitmap.Height);
        canvas.Scale(scale, -scale);
        new PngPainter().Play(list, canvas);
        return bitmap;
    }

    private void Play(DrawList list, SKCanvas canvas)
    {
        var commands = list.Commands;
        for (var i = 0; i < commands.Length; i++)
        {
            var command = commands[i];
            switch (command.Kind)
            {
                case DrawKind.BeginLayer:
                    var end = list.EndOfLayer(i);
                    using (var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(end.Alpha * 255 + 0.5f)), BlendMode = ToSkia(end.Blend) })
                        canvas.SaveLayer(paint);
                    break;
                case DrawKind.EndLayer:
                    canvas.Restore();
                    break;
                default:
                    canvas.Save();
                    canvas.ClipRect(new(command.Clip.X, command.Clip.Y, command.Clip.Right, command.Clip.Top));
                    Triangles(list, command, canvas);
                    canvas.Restore();
                    break;
            }
        }
        foreach (var image in images.Values)
            image.Dispose();
    }

    private void Triangles(DrawList list, DrawCommand command, SKCanvas canvas)
    {
        var count = command.IndexCount;
        var places = new SKPoint[count];
        var uvs = new SKPoint[count];
        var colors = new SKColor[count];
        var (width, height) = command.Picture is { } picture ? (picture.Width, picture.Height) : (1, 1);
        for (var i = 0; i < count; i++)
        {
            var vertex = list.Vertices[list.Indices[command.FirstIndex + i]];
            places[i] = new(vertex.Position.X, vertex.Position.Y);
            uvs[i] = new(vertex.Uv.X * width, vertex.Uv.Y * height);
            colors[i] = ToSkia(vertex.Color);
        }
        using var shader = ImageOf(command.Picture)?.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var paint = new SKPaint
        {
            Color = SKColors.White,
            Shader = shader,
            BlendMode = ToSkia(command.Blend),
        };
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, places, uvs, colors);
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }

    private SKImage? ImageOf(Picture? picture)
    {
        if (picture?.Pixels is not { } pixels)
            return null;
        if (images.TryGetValue(picture, out var known))
            return known;
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var memory = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            return images[picture] = SKImage.FromPixelCopy(info, memory.AddrOfPinnedObject(), info.RowBytes);
        }
        finally
        {
            memory.Free();
        }
    }

    private static SKBlendMode ToSkia(Blend blend) => blend switch
    {
        Blend.Opaque => SKBlendMode.Src,
        Blend.Add => SKBlendMode.Plus,
        Blend.Erase => SKBlendMode.DstOut,
        Blend.Keep => SKBlendMode.DstIn,
        _ => SKBlendMode.SrcOver,
    };

    private static SKColor ToSkia(uint color) => new((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
}
