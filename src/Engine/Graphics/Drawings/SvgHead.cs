using System.Globalization;
using System.Numerics;
using System.Xml;

namespace Wumbles.Engine;

/// <summary>Reads a drawing's size from its first line, without waking the drawing library.</summary>
internal static class SvgHead
{
    public static Vector2 ReadSize(string file)
    {
        using var reader = XmlReader.Create(file, new() { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        if (reader.GetAttribute("viewBox") is { } box)
        {
            var parts = box.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
            if (parts.Length == 4)
                return new(Number(parts[2]), Number(parts[3]));
        }
        if (reader.GetAttribute("width") is { } width && reader.GetAttribute("height") is { } height)
            return new(Number(width), Number(height));
        throw new FormatException($"{file} has neither a viewBox nor a size.");
    }

    /// <summary>How far from each edge a drawing that stretches keeps its shape: its data-slice, one number for all four.</summary>
    public static float ReadSlice(string file)
    {
        using var reader = XmlReader.Create(file, new() { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        return reader.GetAttribute("data-slice") is { } slice ? Number(slice) : 0;
    }

    private static float Number(string text) => float.Parse(text.AsSpan().TrimEnd("px"), CultureInfo.InvariantCulture);
}
