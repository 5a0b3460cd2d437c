/*
 * Draws the alphabet's single characters in a grid of cells with guide lines, then the sample
 * lines below it, and saves the page as a PNG. Run works out the page and places the cells,
 * DrawCell paints one of them, and Alphabet does the lettering. The samples may use just those
 * characters that the alphabet has, since drawing any other throws.
 */
using SkiaSharp;

namespace Wumbles.Workshop.Drawings;

/// <summary>Shows every character large, on its guide lines, and a few lines of text.</summary>
public static class LetterSheet
{
    private const int Columns = 14;
    private const int Cell = 150;
    private const float Size = 118;
    private const float Baseline = 104;

    private static readonly string[] samples =
    [
        "The quick brown fox jumps over the lazy dog. 0123456789",
        "WUMBLES! Level 3, Games, Role-play, Mindfulness & Videos?",
    ];

    private static readonly SKColor ink = new(0x3B, 0x2A, 0x4A);

    public static int Run(string[] args)
    {
        if (args.Length != 1)
        {
            Console.WriteLine("letters OUT.png");
            return 1;
        }

        var alphabet = Alphabet.Load();
        // Glyphs with longer names, and blanks, get no cell.
        var characters = alphabet.Characters.Where(text => text.Length == 1 && !char.IsWhiteSpace(text[0])).ToArray();
        var rows = (characters.Length + Columns - 1) / Columns;
        // Each sample takes 100 below the grid, with 40 to spare. With two of them the last
        // baseline is 180 below the grid, on a page that goes on for 240.
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Cell, rows * Cell + samples.Length * 100 + 40));
        var canvas = surface.Canvas;
        canvas.Clear(new SKColor(0xF7, 0xEF, 0xDF));
        for (var i = 0; i < characters.Length; i++)
            DrawCell(canvas, alphabet, characters[i], i % Columns * Cell, i / Columns * Cell);
        for (var i = 0; i < samples.Length; i++)
            alphabet.Draw(canvas, samples[i], 30, rows * Cell + 80 + i * 100, 70, ink);

        using var file = File.Create(args[0]);
        using var image = surface.Snapshot();
        image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        return 0;
    }

    private static void DrawCell(SKCanvas canvas, Alphabet alphabet, string character, float left, float top)
    {
        using var guide = new SKPaint { Color = new SKColor(0x9A, 0xD8, 0xFB), StrokeWidth = 1.5f };
        // Heights are in thousandths of the letter's size and negative above the baseline: -700 is
        // 82.6 up, about 21 below the cell's top, and 215 is about 25 down, still inside the cell.
        foreach (var height in new[] { -700, -500, 0, 215 })
            canvas.DrawLine(left + 8, top + Baseline + height * Size / 1000, left + Cell - 8, top + Baseline + height * Size / 1000, guide);
        // The letter is centred by its advance, not by the strokes one sees.
        var width = alphabet.Measure(character, Size);
        alphabet.Draw(canvas, character, left + (Cell - width) / 2, top + Baseline, Size, ink);
    }
}
