/*
 * Builds the drawing of a Wumble, or of its long arm, as SVG text from a look. Paint and PaintArm
 * each copy the body first, then fill or add named groups and lay marks and crescents of shade
 * over them, all still in placeholder colours. A last pass then swaps the placeholders for the
 * look's own colours. It has to stay last, because the steps before it recognise fur, belly and
 * shade by those placeholders. Groups are painted in document order, so the order of the calls
 * decides what covers what.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Wumbles.Characters;

/// <summary>Draws a look onto the common body. Light falls from the top left on every piece.</summary>
internal sealed partial class WumblePainter(XElement body, XElement pieces)
{
    /// <summary>
    /// A square far larger than the drawing. Put before an outline and filled by the even-odd rule,
    /// it turns the outline into a hole, which leaves all that lies outside the form.
    /// </summary>
    private const string Everywhere = "M-900-900H2800V2800H-900Z";

    /// <summary>Where single marks lie on the fur, clear of the face, the belly and the arms.</summary>
    private static readonly (float X, float Y, float Angle, float Size)[] markPlaces =
    [
        (116, 282, -16, 1), (398, 286, 14, 1), (200, 170, -10, 0.95f), (312, 168, 12, 0.95f), (256, 196, 4, 0.8f),
        (84, 352, 18, 0.9f), (428, 356, -20, 0.9f), (132, 432, 8, 1), (382, 436, -12, 1),
        (122, 514, -18, 1), (392, 514, 20, 1), (160, 566, 10, 0.8f), (354, 566, -10, 0.8f),
    ];

    /// <summary>More of them, where the face would be.</summary>
    private static readonly (float X, float Y, float Angle, float Size)[] markPlacesOnBack =
    [
        (186, 258, -12, 1), (328, 260, 10, 1), (256, 300, 6, 1), (164, 356, 14, 1), (350, 360, -14, 1), (256, 398, -8, 1), (196, 458, 10, 1), (318, 460, -10, 1),
    ];

    /// <summary>
    /// Beginnings of ids, not whole ones: "lid" also takes away "lids", and "cheeks" takes
    /// "cheeks-full".
    /// </summary>
    private static readonly string[] face = ["cheeks", "eye", "pupil", "lid", "nose", "mouth"];

    /// <summary>
    /// From a lit colour to the one it has in the shade. Keys must match the drawing's spelling
    /// exactly; a colour without an entry stays as it is.
    /// </summary>
    private static readonly Dictionary<string, string> shades = new()
    {
        ["#00A001"] = "#00A002",
        ["#F2604F"] = "#D3433F",
        ["#FF9A3C"] = "#E87722",
        ["#FFCB3D"] = "#F0A422",
        ["#6FC05B"] = "#489C4F",
        ["#58B5F0"] = "#348DD3",
        ["#8F70D9"] = "#6C50B8",
    };

    /// <summary>
    /// Numbers the clip paths. It isn't reset between drawings, so two calls of Clipped don't get
    /// the same id.
    /// </summary>
    private int clips;

    /// <returns>A whole drawing, whose groups are named like those of the body.</returns>
    /// <param name="isFromBehind">Without a face, and a tail in place of the belly.</param>
    public string Paint(WumbleLook look, bool isFromBehind = false)
    {
        // A copy, as all that follows changes the tree and the body serves the next look too.
        var svg = new XElement(body);
        if (look.Ears != null)
        {
            Replace(svg, "ear-left", Shaded(Piece("ears-" + look.Ears)));
            // Mirrored before it is shaded: the other way round, the crescent would be mirrored as
            // well and the light would come from the right.
            Replace(svg, "ear-right", Shaded(Mirrored(Piece("ears-" + look.Ears))));
        }
        // Needs the look's ears in place, because it recolours their insides.
        if (isFromBehind)
            TurnAround(svg);
        if (look.Top != null)
            Replace(svg, "tuft", []);
        // Without a top or back, the pieces "top-none" and "back-none" are used, so both must
        // exist. The pin comes after the top and lies over it.
        Add(svg, "top", [.. Shaded(Piece("top-" + (look.Top ?? "none"))), .. Pin(look)]);
        Add(svg, "back", Shaded(Piece("back-" + (look.Back ?? "none"))));
        // Made a list because the same marks go onto the fur, the lids and the cheeks.
        var marks = Marks(look, isFromBehind ? [.. markPlaces, .. markPlacesOnBack] : markPlaces).ToList();
        if (marks.Count > 0)
            PutOnFur(Group(svg, "body"), marks);
        // From behind, TurnAround has removed the lids and cheeks, and looking for them would
        // throw.
        if (look.Marks != null && !isFromBehind)
            PutOnFace(svg, marks);
        if (look.Paws is { } paws)
        {
            // Before the last pass, which would otherwise give the paws the colours of the fur.
            foreach (var name in (string[])["arm-left", "arm-right", "foot-left", "foot-right"])
                Recolour(Group(svg, name), fill => fill == "#FF9A3C" ? paws.Base : fill == "#E87722" ? paws.Shade : fill);
        }
        // Each value is looked up once, so a fur whose base happens to equal another placeholder
        // isn't changed a second time.
        Recolour(svg, fill => fill switch
        {
            "#FF9A3C" => look.Fur.Base,
            "#E87722" => look.Fur.Shade,
            "#FFEBC4" => look.Belly,
            "#00A001" => look.Accent.Base,
            "#00A002" => look.Accent.Shade,
            "#00A003" => look.SecondAccent,
            _ => fill,
        });
        return svg.ToString(SaveOptions.DisableFormatting);
    }

    private void TurnAround(XElement svg)
    {
        svg.Elements().Where(part => (string?)part.Attribute("id") is { } id && face.Any(id.StartsWith)).Remove();
        // The inner ear has the belly's placeholder. Seen from behind it takes that of the fur's
        // shade instead.
        foreach (var ear in (string[])["ear-left", "ear-right"])
            Recolour(Group(svg, ear), fill => fill == "#FFEBC4" ? "#E87722" : fill);
        // The tail takes over the belly's group and so its place in the order of painting.
        Replace(svg, "belly", Piece("tail"));
    }

    /// <summary>
    /// Looks only at direct children and throws if none has the id.
    /// </summary>
    private static XElement Group(XElement svg, string id) => svg.Elements().First(part => (string?)part.Attribute("id") == id);

    /// <summary>
    /// Copies anew whenever it is enumerated, so callers may change the parts without touching the
    /// pieces.
    /// </summary>
    private IEnumerable<XElement> Piece(string id) => Group(pieces, id).Elements().Select(part => new XElement(part));

    private XName Tag(string name) => body.Name.Namespace + name;

    private static void Replace(XElement svg, string id, IEnumerable<XElement> parts) => Group(svg, id).ReplaceNodes(parts);

    private void Add(XElement svg, string id, IEnumerable<XElement> parts) => svg.Add(new XElement(Tag("g"), new XAttribute("id", id), parts));

    /// <summary>For a painter whose body is content/characters/arm.svg. Each piece comes once more, as "arm-dark", for its side in the shade.</summary>
    public string PaintArm(WumbleLook look, Sleeve? sleeve)
    {
        var svg = new XElement(body);
        var fur = look.Paws ?? look.Fur;
        var arm = Group(svg, "arm");
        // Before the pieces are doubled below, so that the dark arm gets the marks too. The arm's
        // first element must be its outline.
        if (look.Paws == null) // those are plain
            arm.Add(Clipped((string)arm.Elements().First().Attribute("d")!, "", ArmMarks(look)));
        // A list, because the loop adds to the same parent. Each top-level element needs an id.
        foreach (var piece in svg.Elements().ToList())
        {
            var dark = new XElement(piece);
            dark.SetAttributeValue("id", piece.Attribute("id")!.Value + "-dark");
            // Swaps placeholder for placeholder: "#FF9A3C" becomes "#E87722" here and the fur's
            // shade in the last pass.
            Recolour(dark, fill => fill switch { "#00B001" => "#00B002", "#00B003" => "#00B004", _ => shades.GetValueOrDefault(fill, fill) });
            svg.Add(dark);
        }
        // Without a sleeve its placeholders stay; HoldingArm doesn't draw those pieces then.
        Recolour(svg, fill => fill switch
        {
            "#FF9A3C" => fur.Base,
            "#E87722" => fur.Shade,
            "#00A001" => look.Accent.Base,
            "#00A002" => look.Accent.Shade,
            "#00A003" => look.SecondAccent,
            "#00B001" => sleeve?.Cloth.Base ?? fill,
            "#00B002" => sleeve?.Cloth.Shade ?? fill,
            "#00B003" => sleeve?.Cuff.Base ?? fill,
            "#00B004" => sleeve?.Cuff.Shade ?? fill,
            _ => fill,
        });
        return svg.ToString(SaveOptions.DisableFormatting);
    }

    private IEnumerable<XElement> ArmMarks(WumbleLook look)
    {
        // Taken from the arm's own drawing, not from the pieces. A pattern it lacks is left out
        // without an error.
        var pattern = body.Elements().FirstOrDefault(part => (string?)part.Attribute("id") == "marks-" + look.Marks);
        foreach (var part in pattern?.Elements() ?? [])
            yield return new(part);
        // Thirteen marks from x = 120 to 936, in two rows by turns, at angles of -20, 4 and 28
        // degrees.
        for (var i = 0; look.Mark != null && i < 13; i++)
            yield return Placed(look.Mark, 120 + i * 68, i % 2 == 0 ? 48 : 72, i % 3 * 24 - 20, 0.66f);
    }

    private static void Recolour(XElement group, Func<string, string> change)
    {
        foreach (var attribute in group.DescendantsAndSelf().Attributes().Where(attribute => attribute.Name.LocalName is "fill" or "stroke"))
            attribute.Value = change(attribute.Value);
    }

    private IEnumerable<XElement> Marks(WumbleLook look, (float X, float Y, float Angle, float Size)[] places)
    {
        if (look.Marks != null)
        {
            foreach (var part in Piece("marks-" + look.Marks))
                yield return part;
        }
        if (look.Mark == null)
            yield break;
        foreach (var (x, y, angle, size) in places)
            yield return Placed(look.Mark, x, y, angle, size);
    }

    private IEnumerable<XElement> Pin(WumbleLook look) => look.Pin == null ? [] : [Placed(look.Pin, 186, 164, -14, 2)];

    /// <summary>
    /// SVG applies the last transform first: the mark is scaled and turned about its own origin,
    /// then moved. The invariant culture keeps 0.95 from being written with a comma.
    /// </summary>
    private XElement Placed(string mark, float x, float y, float angle, float size) => new(
        Tag("g"),
        new XAttribute("transform", string.Create(CultureInfo.InvariantCulture, $"translate({x} {y}) rotate({angle}) scale({size})")),
        Piece("mark-" + mark));

    /// <summary>Marks lie within the fur and are painted once more, darker, where it is in the shade.</summary>
    private void PutOnFur(XElement fur, List<XElement> marks)
    {
        var outline = (string)fur.Descendants(Tag("clipPath")).First().Element(Tag("path"))!.Attribute("d")!;
        var dark = marks.Select(mark => new XElement(mark)).ToList();
        foreach (var mark in dark)
            Recolour(mark, fill => shades.GetValueOrDefault(fill, fill));
        // The inner clip leaves what lies outside the outline moved up and left, the outer one
        // what lies inside the fur. So a point is dark if the point 22 to the right and 20 below
        // it is off the fur.
        fur.Add(
            Clipped(outline, "", marks),
            Clipped(outline, "", [Clipped(Everywhere + outline, "translate(-22 -20)", dark)]));
    }

    /// <summary>A pattern that runs behind the eyes goes on over their lids, and over full cheeks.</summary>
    private void PutOnFace(XElement svg, List<XElement> marks)
    {
        // Collected first, as the loop inserts new elements beside these.
        foreach (var fur in (XElement[])[.. Group(svg, "lids").Descendants(Tag("ellipse")), .. Group(svg, "cheeks-full").Elements()])
        {
            if ((string?)fur.Attribute("fill") != "#FF9A3C")
                continue;
            var (rx, ry) = ((float)fur.Attribute("rx")!, (float)fur.Attribute("ry")!);
            // The ellipse as a path of two half arcs from its leftmost point: centre 100 50 with
            // radii 20 and 10 starts at M80 50 and goes 40 right and back.
            var outline = string.Create(CultureInfo.InvariantCulture, $"M{(float)fur.Attribute("cx")! - rx} {(float)fur.Attribute("cy")!}a{rx} {ry} 0 1 0 {2 * rx} 0a{rx} {ry} 0 1 0 {-2 * rx} 0Z");
            // The marks already hang in the fur by now, and LINQ to XML copies a node that has a
            // parent.
            fur.AddAfterSelf(Clipped(outline, "", marks));
        }
    }

    /// <summary>
    /// The move shifts only the clip path, not the parts. Even-odd lets an outline after Everywhere
    /// cut a hole.
    /// </summary>
    private XElement Clipped(string outline, string move, IEnumerable<XElement> parts)
    {
        var id = $"look{++clips}";
        return new(
            Tag("g"),
            new XElement(Tag("clipPath"), new XAttribute("id", id), new XElement(
                Tag("path"), new XAttribute("d", outline), new XAttribute("clip-rule", "evenodd"), move.Length > 0 ? new XAttribute("transform", move) : null)),
            new XElement(Tag("g"), new XAttribute("clip-path", $"url(#{id})"), parts));
    }

    /// <summary>Adds the crescent of shade to the forms that ask for one.</summary>
    private IEnumerable<XElement> Shaded(IEnumerable<XElement> parts)
    {
        foreach (var part in parts)
        {
            yield return part;
            if (part.Attribute("data-shade") is not { } shade)
                continue;
            var outline = (string)part.Attribute("d")!;
            // The same crescent as in PutOnFur, half as wide: all but the form, moved up and left,
            // then clipped to the form.
            yield return Clipped(outline, "", [new XElement(
                Tag("path"),
                new XAttribute("transform", "translate(-11 -9)"),
                new XAttribute("fill", shade.Value),
                new XAttribute("fill-rule", "evenodd"),
                new XAttribute("d", Everywhere + outline))]);
        }
    }

    /// <summary>
    /// Mirrors about x = 256 by changing the parts themselves, so it must be given copies. "M10 20"
    /// becomes "M502 20".
    /// </summary>
    private static IEnumerable<XElement> Mirrored(IEnumerable<XElement> parts)
    {
        foreach (var part in parts)
        {
            var outline = part.Attribute("d")!;
            outline.Value = Point().Replace(outline.Value, static point =>
                $"{512 - int.Parse(point.Groups[1].Value, CultureInfo.InvariantCulture)} {point.Groups[2].Value}");
            yield return part;
        }
    }

    /// <summary>
    /// Matches whole numbers in pairs with one space between, so outlines to be mirrored must
    /// consist of absolute points written like that.
    /// </summary>
    [GeneratedRegex(@"(-?\d+) (-?\d+)")]
    private static partial Regex Point();
}
