using System.Text.RegularExpressions;
using Wumbles.Workshop;
using Wumbles.Workshop.Drawings;

namespace Wumbles.Game.Tests.Content;

/// <summary>
/// Nothing that was drawn, spoken or composed lies unused. A name that is put together while playing counts by its beginning.
/// </summary>
public sealed partial class UnusedContentTests
{
    private static readonly string[] variants = ["Introduction", "Work", "Reminder", "Done", "On"]; // which stages add by themselves

    private readonly HashSet<string> words = [];
    private readonly HashSet<string> texts = [];
    private readonly List<Regex> puzzles = []; // names with holes in them, such as "voice/{line}Reminder"

    public UnusedContentTests()
    {
        var source = Path.Combine(Project.Root, "src");
        foreach (var file in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories))
        {
            if (file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}") || Path.GetFileName(file).StartsWith("Art", StringComparison.Ordinal))
                continue;
            var text = File.ReadAllText(file);
            foreach (Match literal in Literals().Matches(text))
            {
                var value = literal.Groups["text"].Value;
                if (!literal.Value.StartsWith('$'))
                    texts.Add(value);
                else if (value.Length > 0 && value[0] != '{' && Holes().Replace(value, "") is var rest && rest[(rest.LastIndexOf('/') + 1)..].Length > 0)
                    puzzles.Add(new("^" + string.Join(".+", Holes().Split(value).Select(Regex.Escape)) + "$"));
            }
            foreach (Match identifier in Identifiers().Matches(text))
                words.Add(identifier.Value);
        }
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Project.Root, "content"), "*.json", SearchOption.AllDirectories))
            texts.UnionWith(Literals().Matches(File.ReadAllText(file)).Select(static literal => literal.Groups["text"].Value));
        words.UnionWith(texts.Select(static text => Path.GetFileNameWithoutExtension(text)).Concat(texts).ToArray());
    }

    [GeneratedRegex("""\$?"(?<text>[^"\n]*)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Literals();

    [GeneratedRegex(@"\{[^}]*\}?")]
    private static partial Regex Holes();

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Identifiers();

    [GeneratedRegex(@"(-\d+|-plural)$")]
    private static partial Regex Take();

    [Fact]
    public void NothingThatWasMadeLiesUnused()
    {
        var unused = Unused().Distinct().Order().ToArray();
        Assert.True(unused.Length == 0, "No code uses these. Use or delete them: " + string.Join(", ", unused));
    }

    private IEnumerable<string> Unused() =>
        from kind in (string[])["art", "sounds", "music", "voice"]
        let folder = Path.Combine(Project.Root, "content", kind)
        from file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        where Path.GetExtension(file) is ".svg" or ".ogg"
        let whole = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/')
        let name = kind == "art" ? whole : Take().Replace(whole, "")
        where !IsUsed(kind, name) && !IsUsed(kind, whole)
        select $"{kind}/{name}";

    private bool IsUsed(string kind, string name)
    {
        var last = name[(name.LastIndexOf('/') + 1)..];
        var tail = name[(name.IndexOf('/') + 1)..];
        return words.Contains(name) || words.Contains($"{kind}/{name}") || words.Contains(tail) || words.Contains(last)
            || words.Contains(DrawingNames.Identifier(last))
            || variants.Any(variant => last.EndsWith(variant, StringComparison.Ordinal) && words.Contains(last[..^variant.Length]))
            || (last.IndexOf('-') is > 0 and var dash && texts.Contains(last[..dash]))
            || puzzles.Any(puzzle => puzzle.IsMatch(last) || puzzle.IsMatch(tail) || puzzle.IsMatch(name) || puzzle.IsMatch($"{kind}/{name}"));
    }
}
