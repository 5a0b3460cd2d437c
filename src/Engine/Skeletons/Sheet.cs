using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Engine;

/// <summary>
/// A drawing cut into its groups, which are packed onto one picture. It is cut when first seen, so a skin that nobody
/// wears costs nothing.
/// </summary>
public sealed class Sheet : IPictureSource
{
    /// <summary>Hats and horns may stand out of the drawing's frame by this much.</summary>
    private const int Margin = 256;

    /// <summary>Between two groups, so that neither bleeds into the other when it is shrunk.</summary>
    private const int Gap = 8;

    private const float MeasureScale = 0.25f;
    private const float SmallestScale = 0.25f;
    private const float LargestScale = 2;

    private readonly Func<string> drawing;
    private readonly IReadOnlyList<string> groups;
    private Cut? cut;

    /// <param name="width">Of the picture, in the drawing's units; its height follows.</param>
    public Sheet(string name, Func<string> drawing, IReadOnlyList<string> groups, int width)
    {
        this.drawing = drawing;
        this.groups = groups;
        Picture = new(name, width, width) { Source = this };
    }

    public Picture Picture { get; }

    internal Sprite Whole => new(Picture, Picture.RestingSize);

    /// <param name="Area">Where the group lies in the drawing; empty for one that the drawing lacks.</param>
    /// <param name="Place">Where it lies on the picture, in the drawing's units.</param>
    /// <param name="Outline">What has to be drawn of it, in shares of the picture.</param>
    private readonly record struct Part(Rect Area, Rect Place, Vector2[]? Outline);

    /// <param name="Height">Of the picture, in the drawing's units.</param>
    private sealed record Cut(Part[] Parts, int Height);

    private int Width => (int)Picture.RestingSize.X;

    /// <summary>Only for a picture that is ready.</summary>
    public Rect AreaOf(int part) => cut!.Parts[part].Area;

    /// <inheritdoc cref="AreaOf"/>
    public Rect UvOf(int part)
    {
        var place = cut!.Parts[part].Place;
        return new(place.X / Width, place.Y / cut.Height, place.Width / Width, place.Height / cut.Height);
    }

    /// <inheritdoc cref="AreaOf"/>
    internal Vector2[]? OutlineOf(int part) => cut!.Parts[part].Outline;

    public PicturePixels Make(float scale)
    {
        scale = Math.Clamp(scale, SmallestScale, LargestScale);
        var (pictures, size) = Record(); // not kept: they take more memory than the picture, and are rarely needed again
        cut ??= Pack(Array.ConvertAll(pictures, picture => picture == null ? default : Measure(picture, size)));
        var (width, height) = ((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(cut.Height * scale));
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale((float)width / Width, (float)height / cut.Height);
        for (var i = 0; i < pictures.Length; i++)
        {
            var (area, place, _) = cut.Parts[i];
            if (area.Width > 0)
            {
                canvas.Save();
                canvas.ClipRect(new(place.X, place.Y, place.Right, place.Top));
                canvas.Translate(place.X - area.X - Margin, place.Y - area.Y - Margin);
                canvas.DrawPicture(pictures[i]);
                canvas.Restore();
            }
            pictures[i]?.Dispose();
        }
        canvas.Flush();
        return new(bitmap.GetPixelSpan().ToArray(), width, height, false);
    }

    /// <returns>Nothing for a group that the drawing lacks.</returns>
    private (SKPicture?[] Groups, Vector2 Size) Record()
    {
        var svg = XElement.Parse(drawing());
        var frame = ((string?)svg.Attribute("viewBox") ?? "").Split(' ');
        var size = new Vector2(int.Parse(frame[2], CultureInfo.InvariantCulture), int.Parse(frame[3], CultureInfo.InvariantCulture)) + new Vector2(2 * Margin);
        var byId = svg.Descendants().Where(part => part.Attribute("id") != null).ToLookup(part => (string)part.Attribute("id")!);
        return ([.. groups.Select(name => byId[name].FirstOrDefault() is { } source ? Record(Alone(source), size) : null)], size);
    }

    /// <summary>The group without those inside it that are groups of their own.</summary>
    private XElement Alone(XElement source)
    {
        var group = new XElement(source);
        group.Attribute("opacity")?.Remove(); // tells only that it isn't seen at rest
        group.Descendants().Where(inner => groups.Contains((string?)inner.Attribute("id"))).ToList().ForEach(inner => inner.Remove());
        return group;
    }

    private static SKPicture Record(XElement group, Vector2 size)
    {
        using var svg = new SKSvg();
        var text = string.Create(CultureInfo.InvariantCulture, $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="{-Margin} {-Margin} {size.X} {size.Y}" width="{size.X}" height="{size.Y}">{group}</svg>
            """);
        var picture = svg.FromSvg(text) ?? throw new FormatException($"The group {group.Attribute("id")} can't be drawn.");
        // The reader frees its picture with itself.
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(new(0, 0, size.X, size.Y)).DrawPicture(picture);
        return recorder.EndRecording();
    }

    /// <summary>The part of the drawing that a group covers, and what has to be drawn of that.</summary>
    private static (Rect Area, Vector2[]? Outline) Measure(SKPicture group, Vector2 size)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)(size.X * MeasureScale), (int)(size.Y * MeasureScale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(MeasureScale);
        canvas.DrawPicture(group);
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
        const float unit = 1 / MeasureScale;
        var area = new Rect((left - 1) * unit - Margin, (top - 1) * unit - Margin, (right - left + 3) * unit, (bottom - top + 3) * unit);
        var whole = new Vector2(bitmap.Width, bitmap.Height) * unit;
        var outline = Outline.Around(bitmap.GetPixelSpan(), bitmap.Width, bitmap.Height);
        return (area, outline == null ? null : Array.ConvertAll(outline, point => point * whole - new Vector2(Margin) - area.Min));
    }

    /// <summary>In rows, the highest group first.</summary>
    private Cut Pack((Rect Area, Vector2[]? Outline)[] shapes)
    {
        var parts = new Part[shapes.Length];
        float x = Gap, y = Gap, row = 0;
        foreach (var i in Enumerable.Range(0, shapes.Length).OrderByDescending(i => shapes[i].Area.Height))
        {
            var (area, outline) = shapes[i];
            if (x + area.Width + Gap > Width)
            {
                x = Gap;
                y += row;
                row = 0;
            }
            parts[i] = new(area, new(x, y, area.Width, area.Height), outline);
            x += area.Width + Gap;
            row = MathF.Max(row, area.Height + Gap);
        }
        var size = new Vector2(Width, (int)(y + row));
        return new(Array.ConvertAll(parts, part => part.Outline == null ? part : part with { Outline = Array.ConvertAll(part.Outline, point => (part.Place.Min + point) / size) }), (int)size.Y);
    }
}
