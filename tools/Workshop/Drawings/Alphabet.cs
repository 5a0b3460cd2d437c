/*
 * Reads letters made of strokes from a JSON file, and measures and draws text with them. Lengths
 * in the file are thousandths of the text's size, so Measure and Draw both scale by size / 1000
 * and agree on the width. Both look letters up one char at a time and throw if the alphabet lacks
 * one, spaces included.
 */
using System.Text.Json;
using SkiaSharp;

namespace Wumbles.Workshop.Drawings;

/// <summary>The app's alphabet of strokes, for lettering on contact sheets.</summary>
public sealed class Alphabet
{
    private readonly Dictionary<string, (float Advance, SKPath Path)> glyphs = [];

    public Alphabet(string file)
    {
        using var json = JsonDocument.Parse(File.ReadAllText(file));
        Weight = json.RootElement.GetProperty("weight").GetSingle();
        foreach (var glyph in json.RootElement.GetProperty("glyphs").EnumerateObject())
        {
            var strokes = glyph.Value.GetProperty("strokes").EnumerateArray().Select(stroke => stroke.GetString());
            // The strokes become one path. If Skia can't read it, the letter draws nothing but
            // still takes up its advance.
            glyphs[glyph.Name] = (glyph.Value.GetProperty("advance").GetSingle(), SKPath.ParseSvgPathData(string.Join(' ', strokes)) ?? new SKPath());
        }
    }

    public static Alphabet Load() => new(Path.Combine(Project.Root, "content/letters/strokes.json"));

    public float Weight { get; }

    public IEnumerable<string> Characters => glyphs.Keys;

    /// <summary>
    /// Grows in step with the size: an advance of 500 at size 22 is 11 wide.
    /// </summary>
    public float Measure(string text, float size) => text.Sum(letter => glyphs[letter.ToString()].Advance) * size / 1000;

    /// <param name="x">Left end of the text.</param>
    /// <param name="y">Its baseline.</param>
    public void Draw(SKCanvas canvas, string text, float x, float y, float size, SKColor colour)
    {
        using var pen = new SKPaint
        {
            Color = colour,
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = Weight,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.Save();
        canvas.Translate(x, y);
        // From here on the canvas counts in the letters' units, so the pen's weight and the
        // advances below need no scaling, and larger text gets thicker strokes.
        canvas.Scale(size / 1000);
        foreach (var letter in text)
        {
            var (advance, path) = glyphs[letter.ToString()];
            canvas.DrawPath(path, pen);
            canvas.Translate(advance, 0);
        }

        canvas.Restore();
    }
}
