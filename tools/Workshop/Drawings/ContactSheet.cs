/*
 * Puts the drawings of a folder on one PNG: a grid of large ones with their names, and below it a
 * grid of small ones in the same order. Run checks the arguments, FindDrawings turns the place
 * into a sorted list of files, and Draw works out the page's size and paints both grids in one
 * loop. DrawFitted fits a drawing into its frame for either grid.
 */
using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Workshop.Drawings;

/// <summary>Shows a folder of drawings on one page: large with their names, and again as small as a child may see them.</summary>
public static class ContactSheet
{
    private const string Cream = "F7EFDF";
    private const int Columns = 6;
    private const int Large = 256;
    private const int Small = 100;
    private const int Gap = 24;
    private const int NameHeight = 34;
    /// <summary>
    /// As many small columns as fit under the large ones: 6 * 280 / 124 is 13, rounded down.
    /// </summary>
    private const int SmallColumns = Columns * (Large + Gap) / (Small + Gap);

    private static readonly SKColor ink = new(0x3B, 0x2A, 0x4A);

    public static int Run(string[] args)
    {
        // The third argument is optional and falls back to cream; a colour that can't be read
        // leads to the help.
        if (args.Length is not (2 or 3) || !SKColor.TryParse(args.ElementAtOrDefault(2) ?? Cream, out var ground))
        {
            Console.WriteLine("sheet FOLDER OUT.png [GROUND]");
            Console.WriteLine("  FOLDER is below content/art and may end in a pattern such as foods/c*");
            Console.WriteLine("  GROUND is a colour such as 6C50B8, for white drawings");
            return 1;
        }

        var files = FindDrawings(args[0]);
        if (files.Length == 0)
        {
            Console.WriteLine($"No drawings in {Path.Combine("content/art", args[0])}.");
            return 1;
        }

        using var page = Draw(files, ground);
        using var file = File.Create(args[1]);
        page.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        return 0;
    }

    private static string[] FindDrawings(string place)
    {
        var path = Path.Combine(Project.Root, "content/art", place); // a full path stays as it is
        // A place that is no folder is split at its last part: foods/c* looks in foods for c*.svg.
        // A folder that doesn't exist gives no files, which Run reports.
        var (folder, pattern) = Directory.Exists(path) ? (path, "*") : (Path.GetDirectoryName(path)!, Path.GetFileName(path));
        return Directory.Exists(folder)
            ? [.. Directory.GetFiles(folder, pattern + ".svg").Order(StringComparer.Ordinal)]
            : [];
    }

    private static SKImage Draw(string[] files, SKColor ground)
    {
        // Rounds up, so a row begun counts as whole: 7 files need (7 + 5) / 6 = 2 rows, and the
        // small grid then starts at 24 + 2 * 314 = 652.
        var rows = (files.Length + Columns - 1) / Columns;
        var smallRows = (files.Length + SmallColumns - 1) / SmallColumns;
        var smallTop = Gap + rows * (Large + NameHeight + Gap);
        var info = new SKImageInfo(Gap + Columns * (Large + Gap), smallTop + smallRows * (Small + Gap));
        using var surface = SKSurface.Create(info);
        var canvas = surface.Canvas;
        canvas.Clear(ground);
        var alphabet = Alphabet.Load();
        var colour = IsDark(ground) ? SKColors.White : ink;

        for (var i = 0; i < files.Length; i++)
        {
            using var drawing = new SKSvg();
            if (drawing.Load(files[i]) is not { } picture)
                throw new InvalidDataException($"{files[i]} is no drawing.");
            var left = Gap + i % Columns * (Large + Gap);
            var top = Gap + i / Columns * (Large + NameHeight + Gap);
            DrawFitted(canvas, picture, SKRect.Create(left, top, Large, Large));
            var name = Path.GetFileNameWithoutExtension(files[i]);
            // Long names shrink until they are at most 268 wide, 6 over the drawing on each side,
            // so neighbours don't touch. A name 536 wide at size 22 gets size 11.
            var size = Math.Min(22, 22 * (Large + Gap / 2) / alphabet.Measure(name, 22));
            alphabet.Draw(canvas, name, left + (Large - alphabet.Measure(name, size)) / 2, top + Large + 24, size, colour);
            DrawFitted(canvas, picture, SKRect.Create(
                Gap + i % SmallColumns * (Small + Gap), smallTop + i / SmallColumns * (Small + Gap), Small, Small));
        }

        return surface.Snapshot();
    }

    /// <summary>
    /// The sum goes up to 765. 6C50B8 gives 108 + 80 + 184 = 372, so names on it are white; on
    /// cream, with 709, they are in ink.
    /// </summary>
    private static bool IsDark(SKColor colour) => colour.Red + colour.Green + colour.Blue < 450;

    private static void DrawFitted(SKCanvas canvas, SKPicture picture, SKRect frame)
    {
        var size = picture.CullRect;
        var scale = Math.Min(frame.Width / size.Width, frame.Height / size.Height);
        canvas.Save();
        // Brings the drawing's middle onto the frame's middle, wherever its own bounds begin. A
        // drawing of 100 by 50 in a frame of 256 becomes 256 by 128, with equal room above and
        // below.
        canvas.Translate(frame.MidX - size.MidX * scale, frame.MidY - size.MidY * scale);
        canvas.Scale(scale);
        // The clip is in the drawing's own units, as the scale is already set, and cuts off shapes
        // that reach beyond its bounds.
        canvas.ClipRect(size);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }
}
