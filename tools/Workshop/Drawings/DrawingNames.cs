/*
 * Generates C# source from the folders below content/art: nested partial classes with a field for
 * each SVG, one file per folder that holds drawings, and the palette from PaintNames. Write builds
 * the texts in memory without touching the source folder, and Run replaces the files there with
 * them. AddFolders walks down the folders, Drawings makes the fields, and Nest and ToFile wrap
 * them in their classes.
 */
namespace Wumbles.Workshop.Drawings;

/// <summary>Writes the class that gives each drawing a name in code, and the one for the paints: a file for each folder, so that two people can add drawings at once.</summary>
public static class DrawingNames
{
    private static string SourceFolder => Path.Combine(Project.Root, "src/Game/Content");

    public static int Run(string[] args)
    {
        // Deleting comes first, so the file of a folder that is gone doesn't stay behind. Whatever
        // matches Art*.cs in the source folder counts as generated and is deleted, so nothing
        // written by hand may have such a name.
        foreach (var old in Committed().Keys)
            File.Delete(Path.Combine(SourceFolder, old));
        foreach (var (name, text) in Write(Path.Combine(Project.Root, "content/art")))
            File.WriteAllText(Path.Combine(SourceFolder, name), text);
        return 0;
    }

    /// <summary>The files as they stand, by name.</summary>
    public static SortedDictionary<string, string> Committed() => new(
        Directory.GetFiles(SourceFolder, "Art*.cs").Append(Path.Combine(SourceFolder, PaintNames.File)).ToDictionary(file => Path.GetFileName(file), File.ReadAllText), StringComparer.Ordinal);

    /// <summary>The files as they should be, by name.</summary>
    public static SortedDictionary<string, string> Write(string artFolder)
    {
        // Keyed by file name in ordinal order, just as in Committed, so the two can be compared
        // entry by entry.
        var files = new SortedDictionary<string, string>(StringComparer.Ordinal)
        {
            ["Art.cs"] = ToFile(["{", .. Drawings(artFolder, ""), "}"], "All drawings in content/art."),
            [PaintNames.File] = PaintNames.Write(),
        };
        AddFolders(files, artFolder, []);
        return files;
    }

    /// <summary>A game's folder has a file of its own, too: two games that are built side by side never meet in one.</summary>
    private static void AddFolders(SortedDictionary<string, string> files, string artFolder, string[] outer)
    {
        // Goes down depth first. A folder with no drawings of its own gets no file, but those
        // inside it are still visited. games/star-catch becomes Art.Games.StarCatch.cs, with
        // fields whose names begin with "games/star-catch/".
        foreach (var folder in Folders(Path.Combine([artFolder, .. outer])))
        {
            string[] path = [.. outer, folder];
            var names = path.Select(Identifier).ToArray();
            var drawings = Drawings(Path.Combine([artFolder, .. path]), string.Concat(path.Select(part => part + "/"))).ToArray();
            if (drawings.Length > 0)
                files[$"Art.{string.Join('.', names)}.cs"] = ToFile([.. Nest(names, drawings)]);
            AddFolders(files, artFolder, path);
        }
    }

    private static IEnumerable<string> Nest(string[] classes, string[] drawings) =>
        classes.Length == 0 ? ["{", .. drawings, "}"]
        : ["{", $"    public static partial class {classes[0]}", .. Nest(classes[1..], drawings).Select(Indent), "}"];

    /// <summary>
    /// Lines end in \n on every system, and the empty last entry gives the file its final line
    /// break. The summary is passed for Art.cs alone, so the partial class is described once.
    /// </summary>
    private static string ToFile(string[] body, string summary = "") => string.Join('\n',
    [
        "// Written by the workshop: dotnet run --project tools/Workshop -- names",
        "namespace Wumbles;",
        "",
        .. summary.Length > 0 ? [$"/// <summary>{summary}</summary>"] : Array.Empty<string>(),
        "public static partial class Art",
        .. body,
        "",
    ]);

    private static IEnumerable<string> Drawings(string folder, string prefix) =>
        from name in Directory.GetFiles(folder, "*.svg").Select(file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal)
        select $"    public static readonly DrawingName {Identifier(name)} = new(\"{prefix}{name}\");";

    /// <summary>
    /// Folders without an SVG at any depth are left out.
    /// </summary>
    private static IEnumerable<string> Folders(string folder) =>
        from inner in Directory.GetDirectories(folder).Order(StringComparer.Ordinal)
        where Directory.EnumerateFiles(inner, "*.svg", SearchOption.AllDirectories).Any()
        select Path.GetFileName(inner);

    private static string Indent(string line) => line.Length == 0 ? "" : "    " + line;

    /// <summary>
    /// Joins the words between hyphens, each with a capital first: ice-cream becomes IceCream, and
    /// capitals further on stay. A digit can't begin a name in C#, so 3-stars becomes _3Stars. Each
    /// word needs at least one character.
    /// </summary>
    public static string Identifier(string fileName)
    {
        var name = string.Concat(fileName.Split('-').Select(word => word[..1].ToUpperInvariant() + word[1..]));
        return char.IsDigit(name[0]) ? "_" + name : name;
    }
}
