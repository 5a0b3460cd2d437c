using System.Globalization;
using System.Numerics;
using System.Xml;

namespace Wumbles.Engine;

/// <summary>What a drawing's first line tells, without waking the drawing library.</summary>
/// <param name="Slice">How far from each edge a drawing that stretches keeps its shape: its data-slice, one number for all four.</param>
internal readonly record struct SvgHead(Vector2 Size, float Slice)
{
    public static SvgHead Read(string file)
    {
        using var text = PackedText.Open(file);
        using var reader = XmlReader.Create(text, new() { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        return new(ReadSize(reader) ?? throw new FormatException($"{file} has neither a viewBox nor a size."), Number(reader.GetAttribute("data-slice") ?? "0"));
    }

    private static Vector2? ReadSize(XmlReader reader)
    {
        if (reader.GetAttribute("viewBox")?.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) is [_, _, var wide, var high])
            return new(Number(wide), Number(high));
        if (reader.GetAttribute("width") is { } width && reader.GetAttribute("height") is { } height)
            return new(Number(width), Number(height));
        return null;
    }

    private static float Number(string text) => float.Parse(text.AsSpan().TrimEnd("px"), CultureInfo.InvariantCulture);
}
