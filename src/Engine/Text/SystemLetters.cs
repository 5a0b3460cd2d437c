using System.Text;
using SkiaSharp;

namespace Wumbles.Engine;

/// <summary>What the computer's own fonts know.</summary>
internal sealed class SystemLetters : IDisposable
{
    private readonly List<SKFont> fonts = [];
    private readonly Lazy<string[]> files = new(FindFiles);

    public GlyphShape? Find(Rune character)
    {
        var font = fonts.Find(known => known.ContainsGlyph(character.Value)) ?? Search(character.Value);
        if (font == null)
            return null;
        var glyph = font.GetGlyph(character.Value);
        var path = font.GetGlyphPath(glyph);
        if (path == null || path.IsEmpty && !Rune.IsWhiteSpace(character)) // a coloured picture, not a shape
            return null;
        return new(path, font.MeasureText([glyph]), true);
    }

    private SKFont? Search(int character)
    {
        var manager = SKFontManager.Default;
        if (manager.MatchCharacter(character) is { } match)
            return Keep(new(match, Letters.UnitsPerEm));
        // The library's build for Linux knows no fonts on its own.
        foreach (var file in files.Value)
        {
            if (SKTypeface.FromFile(file) is not { } typeface)
                continue;
            var font = new SKFont(typeface, Letters.UnitsPerEm);
            if (font.ContainsGlyph(character))
                return Keep(font);
            font.Dispose();
        }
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

    private SKFont Keep(SKFont font)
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
