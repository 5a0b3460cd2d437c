using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Workshop.Drawings;

/// <summary>Shows a folder of drawings on one page: large with their names, and again as small as a child may see them.</summary>
public static class ContactSheet
{
    private const int Columns = 6;
    private const int Large = 256;
    private const int Small = 100;
    private const int Gap = 24;
    private const int NameHeight = 34;
    private const int SmallColumns = Columns * (Large + Gap) / (Small + Gap);

    private static readonly SKColor cream = new(0xF7, 0xEF, 0xDF);
    private static readonly SKColor ink = new(0x3B, 0x2A, 0x4A);

    public static int Run(string[] args)
    {
        if (args.Length != 2)
        {
            Console.WriteLine("sheet FOLDER OUT.png, where FOLDER is below content/art and may end in a pattern such as foods/c*");
            return 1;
        }

        var files = FindDrawings(args[0]);
        if (files.Length == 0)
        {
            Console.WriteLine($"No drawings in {args[0]}.");
            return 1;
        }

        using var page = Draw(files);
        using var file = File.Create(args[1]);
        page.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        return 0;
    }

    private static string[] FindDrawings(string place)
    {
        var path = Path.Combine(Project.Root, "content/art", place); // a full path stays as it is
        var (folder, pattern) = Directory.Exists(path) ? (path, "*") : (Path.GetDirectoryName(path)!, Path.GetFileName(path));
        return Directory.Exists(folder)
            ? [.. Directory.GetFiles(folder, pattern + ".svg").Order(StringComparer.Ordinal)]
            : [];
    }

    private static SKImage Draw(string[] files)
    {
        var rows = (files.Length + Columns - 1) / Columns;
        var smallRows = (files.Length + SmallColumns - 1) / SmallColumns;
        var smallTop = Gap + rows * (Large + NameHeight + Gap);
        var info = new SKImageInfo(Gap + Columns * (Large + Gap), smallTop + smallRows * (Small + Gap));
        using var surface = SKSurface.Create(info);
        var canvas = surface.Canvas;
        canvas.Clear(cream);
        using var font = new SKFont(SKTypeface.Default, 18);
        using var paint = new SKPaint { Color = ink, IsAntialias = true };

        for (var i = 0; i < files.Length; i++)
        {
            using var drawing = new SKSvg();
            if (drawing.Load(files[i]) is not { } picture)
                throw new InvalidDataException($"{files[i]} is no drawing.");
            var left = Gap + i % Columns * (Large + Gap);
            var top = Gap + i / Columns * (Large + NameHeight + Gap);
            DrawFitted(canvas, picture, SKRect.Create(left, top, Large, Large));
            canvas.DrawText(Path.GetFileNameWithoutExtension(files[i]), left + Large / 2, top + Large + 24, SKTextAlign.Center, font, paint);
            DrawFitted(canvas, picture, SKRect.Create(
                Gap + i % SmallColumns * (Small + Gap), smallTop + i / SmallColumns * (Small + Gap), Small, Small));
        }

        return surface.Snapshot();
    }

    private static void DrawFitted(SKCanvas canvas, SKPicture picture, SKRect frame)
    {
        var size = picture.CullRect;
        var scale = Math.Min(frame.Width / size.Width, frame.Height / size.Height);
        canvas.Save();
        canvas.Translate(frame.MidX - size.MidX * scale, frame.MidY - size.MidY * scale);
        canvas.Scale(scale);
        canvas.ClipRect(size);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }
}
