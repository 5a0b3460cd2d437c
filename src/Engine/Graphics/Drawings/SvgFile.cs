/*
 * Parses an SVG once and answers questions about its groups from the tree in memory. The
 * constructor fills byId, through which Group finds the elements that the public methods ask for.
 * Bounds walks down from a group and joins the boxes of its shapes, with Transform, Shape and
 * Stroke applied at each level, while Alone and Within write out new SVG text for SvgSource to
 * draw. The tree is shared by all calls and stays unchanged: whatever is edited is a copy.
 */
using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Wumbles.Engine;

/// <summary>A drawing's text, from which single groups are taken out.</summary>
internal sealed class SvgFile
{
    private readonly Dictionary<string, XElement> byId = [];
    private readonly string file;
    private readonly XElement root;

    public SvgFile(string file)
    {
        this.file = file;
        using var text = PackedText.Open(file);
        root = XDocument.Load(text).Root!;
        foreach (var element in root.Descendants())
        {
            // With a repeated id the first element in the file wins.
            if (element.Attribute("id") is { } id)
                byId.TryAdd(id.Value, element);
        }
    }

    /// <summary>
    /// Direct children of the root only, in file order, which is also the order of painting; those
    /// without an id are left out.
    /// </summary>
    public IEnumerable<string> TopGroups =>
        root.Elements().Where(static element => !IsDefinition(element)).Select(static element => element.Attribute("id")?.Value).OfType<string>();

    /// <summary>The point that a group turns about (data-pivot), counted from the drawing's upper left corner.</summary>
    public Vector2? Joint(string id) =>
        Group(id).Attribute("data-pivot")?.Value.Split(',') is [var x, var y] ? new(ParseNumber(x), ParseNumber(y)) : null;

    /// <summary>Not seen until the game shows it, such as a second mouth.</summary>
    public bool IsHidden(string id) => Group(id).Attribute("opacity")?.Value == "0";

    /// <summary>How far a layer goes along with the camera (data-parallax): 0 is far away and stays, 1 is as near as the game.</summary>
    public float? Nearness(string id) => Group(id).Attribute("data-parallax") is { } share ? ParseNumber(share.Value) : null;

    /// <summary>What the group covers, in the drawing's units counted from its upper left corner.</summary>
    public Rect Bounds(string id)
    {
        var group = Group(id);
        var matrix = Matrix3x2.Identity;
        // Ancestors come from the nearest up to the root, and with row vectors the factor on the
        // left acts first, so each outer transform goes on the right.
        foreach (var above in group.Ancestors())
            matrix *= Transform(above);
        var bounds = Bounds(group, matrix, Stroke(group)) ?? throw new FormatException($"The group '{id}' in {file} is empty.");
        return bounds.Grow(1); // room for a smooth edge
    }

    /// <summary>How far a background goes on beyond its left and right edge, so that wide windows see more of it.</summary>
    public float Bleed(Vector2 size)
    {
        const float Usual = 160;
        // Only the rearmost group is measured. With a width of 1600 it must reach from -160 to
        // 1760; falling short on either side gives 0.
        var furthest = TopGroups.FirstOrDefault() is { } group ? Bounds(group) : default;
        return furthest.X <= -Usual && furthest.Right >= size.X + Usual ? Usual : 0;
    }

    /// <summary>The whole drawing with what lies in this area, also beyond its edges.</summary>
    public string Within(Rect area)
    {
        var wide = new XElement(root);
        wide.SetAttributeValue("viewBox", string.Create(CultureInfo.InvariantCulture, $"{area.X} {area.Y} {area.Width} {area.Height}"));
        wide.SetAttributeValue("width", area.Width);
        wide.SetAttributeValue("height", area.Height);
        return wide.ToString(SaveOptions.DisableFormatting);
    }

    /// <summary>The drawing with nothing but this group, which shows even where it is hidden at rest.</summary>
    public string Alone(string id)
    {
        var group = Group(id);
        var alone = Shown(new XElement(group));
        // Wraps the copy from the inside out: each shell keeps its ancestor's attributes, so
        // transforms and clips still apply, but of the siblings only definitions stay.
        foreach (var above in group.Ancestors())
        {
            // What others refer to may stand anywhere above.
            var shell = new XElement(above.Name, above.Attributes(), above.Elements().Where(IsDefinition), alone);
            alone = Shown(shell);
        }
        return alone.ToString(SaveOptions.DisableFormatting);
    }

    /// <summary>
    /// Throws a FormatException, as that is among those Drawings.Open catches to show a placeholder
    /// instead.
    /// </summary>
    private XElement Group(string id) => byId.GetValueOrDefault(id)
        ?? throw new FormatException($"{file} has no group '{id}', only {string.Join(", ", TopGroups)}.");

    private static XElement Shown(XElement element)
    {
        if (element.Attribute("opacity")?.Value == "0")
            element.SetAttributeValue("opacity", null);
        return element;
    }

    private static bool IsDefinition(XElement element) =>
        element.Name.LocalName is "defs" or "clipPath" or "linearGradient" or "radialGradient" or "mask" or "filter" or "pattern";

    /// <summary>
    /// The box, in the root's coordinates, of an element and what is below it, or null when nothing
    /// is drawn. The matrix is that of the parent; the stroke width is the element's own, already
    /// worked out by the caller.
    /// </summary>
    private Rect? Bounds(XElement element, Matrix3x2 matrix, float stroke)
    {
        matrix = Transform(element) * matrix;
        Rect? bounds = null;
        foreach (var child in element.Elements())
        {
            // Opacity is checked on children alone, so a hidden group that is asked for by name
            // still has bounds.
            if (!IsDefinition(child) && child.Attribute("opacity")?.Value != "0" && Bounds(child, matrix, Stroke(child, stroke)) is { } inner)
                bounds = bounds?.Union(inner) ?? inner;
        }
        using (var shape = Shape(element))
        {
            if (shape is { IsEmpty: false })
            {
                using var placed = new SKPath();
                // Skia takes the matrix by rows for column vectors, so the off-diagonal values and
                // the shifts change places.
                shape.Transform(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1), placed);
                var box = placed.TightBounds;
                // Half the stroke lies outside the outline. The root of the determinant is the
                // mean scale: a stroke of 2 under "scale(2 8)" grows the box by 1 * 4.
                bounds = new Rect(box.Left, box.Top, box.Width, box.Height).Grow(stroke / 2 * MathF.Sqrt(MathF.Abs(matrix.GetDeterminant())));
            }
        }
        var clip = element.Attribute("clip-path")?.Value;
        // "url(#b)" becomes "b". An id that is not found, or a clip without a shape, leaves the
        // box uncut.
        if (bounds is { } all && clip != null && byId.TryGetValue(clip.Replace("url(#", "", StringComparison.Ordinal).TrimEnd(')'), out var edge)
            && Bounds(edge, matrix, 0) is { } kept)
            return all.Intersect(kept);
        return bounds;
    }

    /// <summary>
    /// Null for elements that have no shape of their own here, such as a group, whose box comes
    /// from its children.
    /// </summary>
    private static SKPath? Shape(XElement element)
    {
        float Number(string name) => element.Attribute(name) is { } text ? ParseNumber(text.Value) : 0;
        if (element.Name.LocalName == "path")
            return SKPath.ParseSvgPathData(element.Attribute("d")?.Value ?? "");
        using var builder = new SKPathBuilder();
        switch (element.Name.LocalName)
        {
            case "rect":
                builder.AddRect(SKRect.Create(Number("x"), Number("y"), Number("width"), Number("height")));
                break;
            case "circle":
                builder.AddCircle(Number("cx"), Number("cy"), Number("r"));
                break;
            case "ellipse":
                builder.AddOval(new(Number("cx") - Number("rx"), Number("cy") - Number("ry"), Number("cx") + Number("rx"), Number("cy") + Number("ry")));
                break;
            default:
                return null;
        }
        return builder.Detach();
    }

    /// <summary>
    /// The width handed down is "above". A stroke colour raises it to at least 1, the default of
    /// SVG; "none" ends it; stroke-width counts only while there is a stroke.
    /// </summary>
    private static float Stroke(XElement element, float above = 0)
    {
        if (element.Attribute("stroke") is { } stroke)
            above = stroke.Value == "none" ? 0 : MathF.Max(above, 1);
        return above > 0 && element.Attribute("stroke-width") is { } width ? ParseNumber(width.Value) : above;
    }

    private static Matrix3x2 Transform(XElement element)
    {
        var matrix = Matrix3x2.Identity;
        if (element.Attribute("transform") is not { } transform)
            return matrix;
        foreach (var step in transform.Value.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var parts = step.Trim(',', ' ').Split('(');
            var n = parts[1].Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(ParseNumber).ToArray();
            var next = parts[0].Trim() switch
            {
                "translate" => Matrix3x2.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => Matrix3x2.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
                "rotate" => Matrix3x2.CreateRotation(n[0] * Maths.DegreesToRadians, n.Length > 2 ? new(n[1], n[2]) : default),
                "skewX" => new(1, 0, MathF.Tan(n[0] * Maths.DegreesToRadians), 1, 0, 0),
                "skewY" => new(1, MathF.Tan(n[0] * Maths.DegreesToRadians), 0, 1, 0, 0),
                "matrix" => new(n[0], n[1], n[2], n[3], n[4], n[5]),
                var other => throw new FormatException($"The transform '{other}' is not known."),
            };
            // The step written last acts first: under "translate(10 0) scale(2)" an x of 3 becomes
            // 6, then 16.
            matrix = next * matrix;
        }
        return matrix;
    }

    private static float ParseNumber(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
