using System.Globalization;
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
    private const int FirstSign = 0x110000; // behind all characters

    private readonly Dictionary<int, GlyphShape> shapes = [];
    private readonly Dictionary<string, int> signs = [];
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

    /// <param name="sign">A character, or what <see cref="SignOf"/> has returned.</param>
    internal GlyphShape ShapeOf(int sign)
    {
        if (!shapes.TryGetValue(sign, out var shape))
            shapes[sign] = shape = ShapeOf(new Rune(sign));
        return shape;
    }

    /// <summary>What several characters become together, or one between its neighbours.</summary>
    internal int SignOf(in Cluster cluster)
    {
        if (signs.TryGetValue(cluster.Key, out var sign))
            return sign;
        sign = FirstSign + signs.Count;
        shapes[sign] = cluster.Draw();
        return signs[cluster.Key] = sign;
    }

    internal static bool IsCharacter(int sign) => sign < FirstSign;

    internal SystemFont? FontFor(Rune character) => system.Value.FontFor(character);

    private GlyphShape ShapeOf(Rune character) => Unseen(character) ?? Written(character) ?? Accented(character) ?? FontFor(character)?.Find(character) ?? Box();

    /// <summary>Some characters only tell how others are to be written.</summary>
    private static GlyphShape? Unseen(Rune character)
    {
        if (Rune.GetUnicodeCategory(character) != UnicodeCategory.Format && character.Value is not (>= 0xFE00 and <= 0xFE0F))
            return null;
        using var path = new SKPathBuilder();
        return new(path.Detach(), 0, false);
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
