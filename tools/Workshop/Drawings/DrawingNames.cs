namespace Wumbles.Workshop.Drawings;

/// <summary>Writes the class that gives each drawing a name in code.</summary>
public static class DrawingNames
{
    public static int Run(string[] args)
    {
        var path = Path.Combine(Project.Root, "src/Game/Content/Art.cs");
        File.WriteAllText(path, Write(Path.Combine(Project.Root, "content/art")));
        Console.WriteLine(path);
        return 0;
    }

    public static string Write(string artFolder)
    {
        string[] lines =
        [
            "namespace Wumbles;",
            "",
            "/// <summary>All drawings in content/art. Written by the workshop: dotnet run --project tools/Workshop -- names</summary>",
            .. WriteFolder(artFolder, "Art", ""),
        ];
        return string.Join('\n', lines) + "\n";
    }

    private static IEnumerable<string> WriteFolder(string folder, string name, string prefix)
    {
        yield return $"public static class {name}";
        yield return "{";
        foreach (var drawing in Sorted(Directory.GetFiles(folder, "*.svg")))
            yield return $"    public static readonly DrawingName {Identifier(drawing)} = new(\"{prefix}{drawing}\");";
        foreach (var inner in Sorted(Directory.GetDirectories(folder)))
        {
            if (!Directory.EnumerateFiles(Path.Combine(folder, inner), "*.svg", SearchOption.AllDirectories).Any())
                continue;
            yield return "";
            foreach (var line in WriteFolder(Path.Combine(folder, inner), Identifier(inner), $"{prefix}{inner}/"))
                yield return line.Length == 0 ? "" : "    " + line;
        }

        yield return "}";
    }

    private static IEnumerable<string> Sorted(string[] paths) =>
        paths.Select(path => Path.GetFileNameWithoutExtension(path)).Order(StringComparer.Ordinal);

    private static string Identifier(string fileName)
    {
        var name = string.Concat(fileName.Split('-').Select(word => word[..1].ToUpperInvariant() + word[1..]));
        return char.IsDigit(name[0]) ? "_" + name : name;
    }
}
