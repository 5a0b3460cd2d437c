using System.Text;
using System.Text.Json;
using SkiaSharp;

namespace Wumbles.Engine;

/// <summary>A character as it is written by hand: paths of M, L, C and Q, a thousand units to the em, y down.</summary>
public sealed record Letter(float Advance, IReadOnlyList<string> Strokes);

/// <summary>
/// The alphabet that the game reads and writes with. The text on the screen and the letters that a child traces are
/// the same strokes.
/// </summary>
public sealed class Letters : IDisposable
{
    public const float UnitsPerEm = 1000;
    public const float Ascender = 1035;
    public const float Descender = 300;
    public const float CapHeight = 700;
    public const float XHeight = 500;

    /// <summary>The pen for which the advances were measured.</summary>
    public const float PenWidth = 90;

    private readonly Dictionary<Rune, Letter> letters = [];
    private readonly Dictionary<Rune, GlyphShape> shapes = [];
    private readonly Lazy<SystemLetters> system = new();

    public Letters()
    {
        var file = Path.Combine(Session.Current.Options.ContentFolder, "letters", "strokes.json");
        if (!File.Exists(file))
            return; // letters of a system font are better than none
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        foreach (var glyph in json.RootElement.GetProperty("glyphs").EnumerateObject())
        {
            var strokes = glyph.Value.GetProperty("strokes").EnumerateArray().Select(static stroke => stroke.GetString()!).ToArray();
            letters[Rune.GetRuneAt(glyph.Name, 0)] = new(glyph.Value.GetProperty("advance").GetSingle(), strokes);
        }
    }

    /// <summary>Null for characters that are not written by hand here.</summary>
    public Letter? Find(Rune character) => letters.GetValueOrDefault(character);

    internal GlyphShape ShapeOf(Rune character)
    {
        if (!shapes.TryGetValue(character, out var shape))
            shapes[character] = shape = Written(character) ?? Accented(character) ?? system.Value.Find(character) ?? Box();
        return shape;
    }

    private GlyphShape? Written(Rune character)
    {
        if (Find(character) is not { } letter)
            return character.Value is '\u00A0' or '\u202F' or '\t' ? Written(new(' ')) : null;
        using var path = new SKPathBuilder();
        foreach (var stroke in letter.Strokes)
            Append(path, stroke, 0, 0);
        return new(path.Detach(), letter.Advance, false);
    }

    /// <summary>A letter and its marks, where only the plain letter is written.</summary>
    private GlyphShape? Accented(Rune character)
    {
        var parts = character.ToString().Normalize(NormalizationForm.FormD).EnumerateRunes().ToArray();
        if (parts.Length < 2 || Find(parts[0]) is not { } letter)
            return null;
        const int Cedilla = 0x327;
        using var path = new SKPathBuilder();
        var hidesDot = parts[0].Value is 'i' or 'j' && parts[1].Value != Cedilla;
        foreach (var stroke in hidesDot ? letter.Strokes.Take(1) : letter.Strokes)
            Append(path, stroke, 0, 0);
        foreach (var part in parts[1..])
        {
            if (Find(part) is not { } mark)
                return null;
            var up = Rune.IsUpper(parts[0]) && part.Value != Cedilla ? CapHeight - XHeight : 0;
            foreach (var stroke in mark.Strokes)
                Append(path, stroke, letter.Advance / 2, -up);
        }
        return new(path.Detach(), letter.Advance, false);
    }

    private static GlyphShape Box()
    {
        using var path = new SKPathBuilder();
        path.AddRect(new(110, -700, 490, 0));
        return new(path.Detach(), 600, false);
    }

    private static void Append(SKPathBuilder path, string stroke, float x, float y)
    {
        using var part = SKPath.ParseSvgPathData(stroke);
        path.AddPath(part, x, y);
    }

    public void Dispose()
    {
        foreach (var shape in shapes.Values)
            shape.Path.Dispose();
        if (system.IsValueCreated)
            system.Value.Dispose();
    }
}

/// <param name="IsFilled">From a font: an area. Otherwise the way of a pen.</param>
internal sealed record GlyphShape(SKPath Path, float Advance, bool IsFilled);
