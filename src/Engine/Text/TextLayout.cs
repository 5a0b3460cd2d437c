using System.Numerics;
using System.Runtime.InteropServices;

namespace Wumbles.Engine;

/// <summary>How all letters of a text are written, unless a tag says otherwise.</summary>
/// <param name="Size">The em in virtual pixels.</param>
/// <param name="Weight">Width of the pen in thousandths of the em.</param>
/// <param name="Spacing">Added to each letter's advance, in thousandths of the em.</param>
/// <param name="LineSpacing">Distance of the lines in ems.</param>
internal readonly record struct TextStyle(float Size, float Weight, float Spacing, float LineSpacing);

/// <summary>A letter in its place: the pen's start on the line, y up from the text's upper edge.</summary>
internal readonly record struct PlacedLetter(StyledLetter Letter, Vector2 Position, float Advance, float Size, float Weight, int Line)
{
    /// <summary>What is drawn for it: as a rule, its character.</summary>
    public int Sign { get; init; } = Letter.Character.Value;

    public bool IsFromRight { get; init; }

    /// <summary>Where a caret stands that is before it in the text.</summary>
    public Vector2 Before => IsFromRight ? Position + new Vector2(Advance, 0) : Position;

    public Vector2 After => IsFromRight ? Position : Position + new Vector2(Advance, 0);
}

/// <summary>Breaks a text into lines and puts every letter in its place.</summary>
internal sealed class TextLayout
{
    private const float BoldWeight = 40;

    private readonly List<PlacedLetter> placed = [];
    private readonly List<Line> lines = [];
    private ForeignLetters? foreign;

    public ReadOnlySpan<PlacedLetter> Placed => CollectionsMarshal.AsSpan(placed);

    public Vector2 Size { get; private set; }

    public int LineCount => lines.Count;

    /// <param name="width">Lines break before they get wider. Null: only where the text says so.</param>
    public void Arrange(Letters letters, List<StyledLetter> text, TextStyle style, float? width)
    {
        placed.Clear();
        lines.Clear();
        var x = 0f;
        var start = 0;
        var space = -1; // the last place where this line may break
        var isForeign = false;
        foreach (var letter in text)
        {
            isForeign |= ForeignLetters.Include(letter.Character);
            var size = letter.Style.SizeFrom(style.Size);
            var weight = style.Weight + (letter.Style.IsBold ? BoldWeight : 0);
            if (letter.Character.Value == '\n')
            {
                placed.Add(new(letter, new(x, 0), 0, size, weight, lines.Count));
                EndLine(start, placed.Count, style);
                start = placed.Count;
                space = -1;
                x = 0;
                continue;
            }
            var advance = (letters.ShapeOf(letter.Character.Value).Advance + weight - Letters.PenWidth + style.Spacing) * size / Letters.UnitsPerEm;
            var isSpace = letter.Character.Value == ' ';
            if (width is { } limit && !isSpace && x + advance > limit + 0.01f && placed.Count > start)
            {
                // A word wider than the line breaks where it must.
                var next = space >= start ? space + 1 : placed.Count;
                EndLine(start, next, style);
                start = next;
                x = MoveToNewLine(start);
                space = -1;
            }
            if (isSpace)
                space = placed.Count;
            placed.Add(new(letter, new(x, 0), advance, size, weight, lines.Count));
            x += advance;
        }
        EndLine(start, placed.Count, style);
        if (isForeign)
            WriteForeign(letters, text, style);
        var size2 = Vector2.Zero;
        foreach (var line in lines)
            size2 = new(MathF.Max(size2.X, line.Width), size2.Y + line.Height);
        Size = size2;
    }

    private void WriteForeign(Letters letters, List<StyledLetter> text, TextStyle style)
    {
        foreign ??= new();
        foreign.Begin(text);
        for (var i = 0; i < lines.Count; i++)
            lines[i] = lines[i] with { Width = foreign.Write(letters, CollectionsMarshal.AsSpan(placed), lines[i].Start, lines[i].End, style) };
    }

    private float MoveToNewLine(int start)
    {
        var letters = CollectionsMarshal.AsSpan(placed)[start..];
        var x = 0f;
        foreach (ref var letter in letters)
        {
            letter = letter with { Position = new(x, 0), Line = lines.Count };
            x += letter.Advance;
        }
        return x;
    }

    private void EndLine(int start, int end, TextStyle style)
    {
        var letters = CollectionsMarshal.AsSpan(placed)[start..end];
        var size = letters.Length == 0 ? style.Size : 0;
        foreach (var letter in letters)
            size = MathF.Max(size, letter.Size);
        var last = letters.Length;
        while (last > 0 && letters[last - 1].Letter.Character.Value is ' ' or '\n') // spaces at the end hang over
            last--;
        lines.Add(new(start, end, last == 0 ? 0 : letters[last - 1].Position.X + letters[last - 1].Advance, size * style.LineSpacing, size));
    }

    /// <summary>Moves all lines into a box.</summary>
    public void Align(Rect box, TextAlign align, TextAnchor anchor)
    {
        var y = anchor switch
        {
            TextAnchor.Top => box.Top,
            TextAnchor.Bottom => box.Y + Size.Y,
            _ => box.Center.Y + Size.Y / 2,
        };
        foreach (var line in lines)
        {
            var x = align switch
            {
                TextAlign.Left => box.X,
                TextAlign.Right => box.Right - line.Width,
                _ => box.Center.X - line.Width / 2,
            };
            // The letters' own height lies in the middle of the line's.
            var baseline = y - (line.Height + (Letters.Ascender - Letters.Descender) / Letters.UnitsPerEm * line.Size) / 2;
            foreach (ref var letter in CollectionsMarshal.AsSpan(placed)[line.Start..line.End])
                letter = letter with { Position = new(letter.Position.X + x, baseline) };
            y -= line.Height;
        }
    }

    private readonly record struct Line(int Start, int End, float Width, float Height, float Size);
}
