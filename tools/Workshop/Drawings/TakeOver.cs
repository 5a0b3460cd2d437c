using System.Xml.Linq;

namespace Wumbles.Workshop.Drawings;

/// <summary>Takes the drawings of a game over from where they were drawn.</summary>
public static class TakeOver
{
    private static readonly string[] shapes = ["path", "rect", "circle", "ellipse"];

    /// <param name="args">The folder, then the game's name. A drawing with a PNG beside it is a picture of the whole scene and stays where it is.</param>
    public static int Run(string[] args)
    {
        if (args.Length != 2)
        {
            Console.WriteLine("Which folder, and for which game? For instance: take ~/drawings/star-catch StarCatch");
            return 1;
        }
        var target = Path.Combine(Project.Root, "content/art/games", args[1]);
        var files = Directory.GetFiles(args[0], "*.svg").Where(file => !File.Exists(Path.ChangeExtension(file, ".png"))).ToArray();
        foreach (var file in files)
        {
            var drawing = XDocument.Load(file, LoadOptions.PreserveWhitespace);
            Lighten(drawing);
            var taken = Path.Combine(target, Path.GetFileName(file));
            Project.MakeRoomFor(taken);
            File.WriteAllText(taken, drawing.ToString(SaveOptions.DisableFormatting).TrimEnd() + "\n");
        }
        Console.WriteLine($"{files.Length} drawings are in {Path.GetRelativePath(Project.Root, target)}.");
        return DrawingNames.Run([]);
    }

    /// <summary>A see-through shape is first painted on a page of its own, which made some backgrounds ten times as slow. A see-through colour looks the same where fill and stroke don't lie on each other.</summary>
    public static void Lighten(XDocument drawing)
    {
        foreach (var shape in drawing.Descendants().Where(element => shapes.Contains(element.Name.LocalName)))
        {
            if (shape.Attribute("opacity") is not { } opacity)
                continue;
            var hasStroke = Painted(shape, "stroke", whenMissing: false);
            var hasFill = Painted(shape, "fill", whenMissing: true);
            if (hasStroke == hasFill)
                continue;
            var name = hasFill ? "fill-opacity" : "stroke-opacity";
            if (shape.Attribute(name) != null)
                continue;
            shape.SetAttributeValue(name, opacity.Value);
            opacity.Remove();
        }
    }

    private static bool Painted(XElement shape, string paint, bool whenMissing) =>
        shape.AncestorsAndSelf().Select(element => element.Attribute(paint)?.Value).FirstOrDefault(value => value != null) is { } colour ? colour != "none" : whenMissing;
}
