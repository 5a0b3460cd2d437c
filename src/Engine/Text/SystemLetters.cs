using System.Text;
using SkiaSharp;

namespace Wumbles.Engine;

/// <summary>What the computer's own fonts know.</summary>
internal sealed class SystemLetters : IDisposable
{
    private readonly List<SystemFont> fonts = [];
    private readonly HashSet<Rune> unknown = [];
    private readonly Lazy<string[]> files = new(FindFiles);

    /// <summary>Null if none has this character.</summary>
    public SystemFont? FontFor(Rune character) => fonts.Find(known => known.Has(character)) ?? Search(character);

    private SystemFont? Search(Rune character)
    {
        if (unknown.Contains(character))
            return null; // another look through all files would make each key wait
        if (SKFontManager.Default.MatchCharacter(character.Value) is { } match)
            return Keep(new(match));
        // The library's build for Linux knows no fonts on its own.
        foreach (var file in files.Value)
        {
            if (SKTypeface.FromFile(file) is not { } typeface)
                continue;
            var font = new SystemFont(typeface);
            if (font.Has(character))
                return Keep(font);
            font.Dispose();
        }
        unknown.Add(character);
        return null;
    }

    private static string[] FindFiles()
    {
        string[] folders = ["/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".local/share/fonts")];
        var everywhere = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return [.. folders.Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", everywhere))
            .Where(static file => Path.GetExtension(file) is ".ttf" or ".otf" or ".ttc")
            .OrderBy(static file => Plainness(Path.GetFileNameWithoutExtension(file))).ThenBy(static file => file, StringComparer.Ordinal)
            .Take(200)];
    }

    /// <summary>Our letters are round and without serifs, so such fonts come first.</summary>
    private static int Plainness(string name) =>
        (name.Contains("Sans") ? 0 : 2) + (name.EndsWith("Sans", StringComparison.Ordinal) || name.Contains("Regular") ? 0 : 1);

    private SystemFont Keep(SystemFont font)
    {
        fonts.Add(font);
        return font;
    }

    public void Dispose()
    {
        foreach (var font in fonts)
            font.Dispose();
    }
}
