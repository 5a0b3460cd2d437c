/*
 * Turns chosen groups of an SVG drawing into one picture, with the area each covers in the drawing
 * and its place on the picture as shares of its size. The constructor does the work that holds at
 * every scale: it records each group and measures it once. Paint then packs and draws those
 * recordings at the detail asked for, so it can be called again without parsing the drawing anew.
 * Arrays share the order of the group names, and a group that is missing or blank keeps its index
 * with an empty area.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Engine;

/// <summary>Cuts a drawing into its groups and packs them onto one picture.</summary>
internal sealed class SheetPainter
{
    /// <summary>Hats and horns may stand out of the drawing's frame by this much.</summary>
    private const int Margin = 256;

    /// <summary>Pixels between two groups, so that neither bleeds into the other when it is stretched.</summary>
    private const int Gap = 2;

    private const float MeasureDetail = 0.25f;

    private readonly string name;
    private readonly SKPicture?[] parts;
    /// <summary>
    /// In the drawing's units, whatever the detail, and with the margin already taken off.
    /// </summary>
    private readonly Rect[] areas;

    public SheetPainter(string name, string drawing, IReadOnlyList<string> groups)
    {
        this.name = name;
        parts = new SKPicture?[groups.Count];
        areas = new Rect[groups.Count];
        var svg = XElement.Parse(drawing);
        // The viewBox must hold whole numbers split by single spaces, as in "0 0 400 600"; a
        // fraction or a missing size throws.
        var frame = ((string?)svg.Attribute("viewBox") ?? "").Split(' ');
        var width = int.Parse(frame[2], CultureInfo.InvariantCulture) + 2 * Margin;
        var height = int.Parse(frame[3], CultureInfo.InvariantCulture) + 2 * Margin;
        // A lookup gives nothing for an unknown id instead of throwing, and lets an id occur
        // twice; the first one is then used.
        var byId = svg.Descendants().Where(part => part.Attribute("id") != null).ToLookup(part => (string)part.Attribute("id")!);
        for (var i = 0; i < groups.Count; i++)
        {
            if (byId[groups[i]].FirstOrDefault() is not { } source)
                continue;
            parts[i] = Record(Cut(source, groups), width, height);
            areas[i] = Measure(parts[i]!, width, height);
        }
    }

    public SheetPrint Paint(float detail)
    {
        var (places, width, height) = Pack(detail);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var uvs = new Rect[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            var (place, area) = (places[i], areas[i]);
            if (area.Width <= 0)
                continue;
            canvas.Save();
            canvas.ClipRect(new(place.X, place.Y, place.Right, place.Top));
            canvas.Translate(place.X, place.Y);
            canvas.Scale(detail);
            // The last call acts first on a point. With area.X 140, detail 2 and place.X 2, a
            // point at 144 was recorded at 400, moves to 4, grows to 8 and lands on 10.
            canvas.Translate(-area.X - Margin, -area.Y - Margin);
            canvas.DrawPicture(parts[i]);
            canvas.Restore();
            // Uses the exact size, not the place's, which is rounded up to whole pixels: 208 units
            // at detail 0.3 fill 62.4 of 63 pixels.
            uvs[i] = new(place.X / width, place.Y / height, area.Width * detail / width, area.Height * detail / height);
        }
        canvas.Flush();
        var picture = new Picture($"{name} x{detail}", width, height);
        picture.SetPixels(bitmap.GetPixelSpan().ToArray(), width, height);
        return new(picture, areas, uvs);
    }

    /// <summary>The group alone, without those inside it that are groups of their own.</summary>
    private static XElement Cut(XElement source, IReadOnlyList<string> groups)
    {
        // A copy, since the inner groups removed below must stay in the drawing to be found for
        // their own turn.
        var group = new XElement(source);
        group.Attribute("opacity")?.Remove(); // tells only that it isn't seen at rest
        group.Descendants().Where(inner => groups.Contains((string?)inner.Attribute("id"))).ToList().ForEach(inner => inner.Remove());
        return group;
    }

    private static SKPicture Record(XElement group, int width, int height)
    {
        using var svg = new SKSvg();
        var text = string.Create(CultureInfo.InvariantCulture, $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="{-Margin} {-Margin} {width} {height}" width="{width}" height="{height}">{group}</svg>
            """);
        var picture = svg.FromSvg(text) ?? throw new FormatException($"The group {group.Attribute("id")} can't be drawn.");
        // The reader frees its picture with itself.
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(new(0, 0, width, height)).DrawPicture(picture);
        return recorder.EndRecording();
    }

    private static Rect Measure(SKPicture part, int width, int height)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)(width * MeasureDetail), (int)(height * MeasureDetail), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(MeasureDetail);
        canvas.DrawPicture(part);
        canvas.Flush();
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        var (left, top, right, bottom) = (bitmap.Width, bitmap.Height, -1, -1);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
            top = Math.Min(top, y);
            bottom = y;
        }
        if (right < 0)
            return default;
        var unit = 1 / MeasureDetail;
        // One measured pixel is added on each side for faint edges. With left 100 and right 149, X
        // is 99 * 4 - 256 = 140 and the width 52 * 4 = 208.
        return new((left - 1) * unit - Margin, (top - 1) * unit - Margin, (right - left + 3) * unit, (bottom - top + 3) * unit);
    }

    /// <summary>In rows, the highest first.</summary>
    private (Rect[] Places, int Width, int Height) Pack(float detail)
    {
        var sizes = areas.Select(area => (Width: (int)MathF.Ceiling(area.Width * detail) + Gap, Height: (int)MathF.Ceiling(area.Height * detail) + Gap)).ToArray();
        // Aims at a roughly square picture with a fifth to spare, yet never narrower than the
        // widest group, so a fresh row can hold any. Two groups of 100 by 100 pixels give a width
        // of 160, hence two rows and a height of 206.
        var width = Math.Max(sizes.Max(size => size.Width), (int)MathF.Sqrt(sizes.Sum(size => size.Width * size.Height) * 1.2f)) + Gap;
        var places = new Rect[sizes.Length];
        int x = Gap, y = Gap, row = 0;
        foreach (var i in Enumerable.Range(0, sizes.Length).OrderByDescending(i => sizes[i].Height))
        {
            if (x + sizes[i].Width > width)
            {
                x = Gap;
                y += row;
                row = 0;
            }
            places[i] = new(x, y, sizes[i].Width - Gap, sizes[i].Height - Gap);
            x += sizes[i].Width;
            row = Math.Max(row, sizes[i].Height);
        }
        return (places, width, y + row);
    }
}
