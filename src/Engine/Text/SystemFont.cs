using System.Globalization;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;

namespace Wumbles.Engine;

/// <summary>Letters of one cluster: what is one sign on the screen.</summary>
/// <param name="Start">Its first character in the text.</param>
/// <param name="Key">The same for the same sign of the same font.</param>
internal readonly record struct Cluster(int Start, string Key, float Advance, Func<GlyphShape> Draw);

/// <summary>A font of the computer. It knows how letters join, and where the dots below and above them belong.</summary>
internal sealed class SystemFont(SKTypeface typeface) : IDisposable
{
    private readonly SKFont font = new(typeface, Letters.UnitsPerEm);
    private HarfBuzzSharp.Font? shaper;

    public bool Has(Rune character) => font.ContainsGlyph(character.Value);

    /// <summary>A letter on its own. Null if it is a coloured picture, not a shape.</summary>
    public GlyphShape? Find(Rune character)
    {
        var glyph = font.GetGlyph(character.Value);
        var path = font.GetGlyphPath(glyph);
        return path == null || path.IsEmpty && !Rune.IsWhiteSpace(character) ? null : new(path, font.MeasureText([glyph]), true);
    }

    /// <summary>Writes a stretch that is read in one direction.</summary>
    public IEnumerable<Cluster> Write(string text, bool isFromRight)
    {
        shaper ??= MakeShaper();
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        buffer.Direction = isFromRight ? Direction.RightToLeft : Direction.LeftToRight;
        shaper.Shape(buffer);
        var (signs, places) = (buffer.GlyphInfos, buffer.GlyphPositions);
        for (var (start, end) = (0, 0); start < signs.Length; start = end)
        {
            var key = new StringBuilder(typeface.FamilyName);
            var advance = 0;
            var parts = new List<(ushort Glyph, float X, float Y)>();
            for (; end < signs.Length && signs[end].Cluster == signs[start].Cluster; end++)
            {
                var part = ((ushort)signs[end].Codepoint, advance + places[end].XOffset, -places[end].YOffset);
                parts.Add(part);
                key.Append(CultureInfo.InvariantCulture, $" {part}");
                advance += places[end].XAdvance;
            }
            yield return new((int)signs[start].Cluster, key.ToString(), advance, () => Draw(parts, advance));
        }
    }

    private GlyphShape Draw(List<(ushort Glyph, float X, float Y)> parts, float advance)
    {
        using var path = new SKPathBuilder();
        foreach (var (glyph, x, y) in parts)
        {
            using var part = font.GetGlyphPath(glyph);
            if (part != null)
                path.AddPath(part, x, y);
        }
        return new(path.Detach(), advance, true);
    }

    private HarfBuzzSharp.Font MakeShaper()
    {
        using var file = typeface.OpenStream(out var index);
        var bytes = new byte[file.Length];
        file.Read(bytes, bytes.Length);
        using var blob = Copy(bytes);
        using var face = new Face(blob, index);
        var made = new HarfBuzzSharp.Font(face);
        made.SetScale((int)Letters.UnitsPerEm, (int)Letters.UnitsPerEm);
        made.SetFunctionsOpenType();
        return made;
    }

    private static unsafe Blob Copy(byte[] bytes)
    {
        fixed (byte* start = bytes)
            return new((nint)start, bytes.Length, MemoryMode.Duplicate);
    }

    public void Dispose()
    {
        shaper?.Dispose();
        font.Dispose();
    }
}
