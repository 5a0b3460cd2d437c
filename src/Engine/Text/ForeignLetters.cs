using System.Text;

namespace Wumbles.Engine;

/// <summary>Writes lines whose letters join their neighbours or are read from the right, as in a child's name.</summary>
internal sealed class ForeignLetters
{
    private const int FirstJoined = 0x600; // Hebrew comes before: its letters stand apart

    private readonly List<byte> levels = [];
    private readonly List<int> order = [];
    private readonly StringBuilder stretch = new();
    private readonly Dictionary<int, int> letterAt = [];

    public static bool Include(Rune character) =>
        character.Value >= 0x590 && (ReadingOrder.IsFromRight(character) || character.Value is (>= 0x900 and <= 0x109F) or (>= 0x1780 and <= 0x17FF));

    /// <param name="text">All of it: its beginning tells in which direction a line is read.</param>
    public void Begin(List<StyledLetter> text) => ReadingOrder.FindLevels(text, levels);

    /// <returns>The line's width, without the spaces at its end.</returns>
    public float Write(Letters letters, Span<PlacedLetter> placed, int start, int end, TextStyle style)
    {
        for (var i = start; i < end;)
            i = WriteStretch(letters, placed, i, end, style);
        var last = end;
        while (last > start && placed[last - 1].Letter.Character.Value is ' ' or '\n')
            last--;
        order.Clear();
        for (var i = start; i < last; i++)
            order.Add(i);
        var places = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(order);
        ReadingOrder.Sort(places, levels);
        var width = 0f;
        foreach (var place in places)
        {
            placed[place] = placed[place] with { Position = new(width, 0) };
            width += placed[place].Advance;
        }
        var (left, right) = (0f, width);
        for (var i = last; i < end; i++)
        {
            ref var space = ref placed[i];
            left -= space.IsFromRight ? space.Advance : 0;
            space = space with { Position = new(space.IsFromRight ? left : right, 0) };
            right += space.IsFromRight ? 0 : space.Advance;
        }
        return width;
    }

    /// <summary>As many letters as have one direction, font and style.</summary>
    /// <returns>Where the next stretch begins.</returns>
    private int WriteStretch(Letters letters, Span<PlacedLetter> placed, int start, int end, TextStyle style)
    {
        var first = placed[start];
        var isFromRight = levels[start] % 2 == 1;
        if (!Include(first.Letter.Character) || letters.FontFor(first.Letter.Character) is not { } font)
        {
            placed[start] = first with { IsFromRight = isFromRight, Sign = isFromRight ? ReadingOrder.Mirrored(first.Letter.Character).Value : first.Sign };
            return start + 1;
        }
        stretch.Clear();
        letterAt.Clear();
        var next = start;
        for (; next < end && levels[next] == levels[start] && placed[next].Letter is var letter && letter.Style == first.Letter.Style && Include(letter.Character) && font.Has(letter.Character); next++)
        {
            letterAt[stretch.Length] = next;
            stretch.Append(letter.Character);
            placed[next] = placed[next] with { Sign = ' ', Advance = 0, IsFromRight = isFromRight }; // unless it begins a cluster
        }
        var apart = first.Letter.Character.Value < FirstJoined ? first.Weight - Letters.PenWidth + style.Spacing : 0;
        foreach (var cluster in font.Write(stretch.ToString(), isFromRight))
        {
            ref var letter = ref placed[letterAt[cluster.Start]];
            letter = letter with { Sign = letters.SignOf(cluster), Advance = (cluster.Advance + apart) * letter.Size / Letters.UnitsPerEm };
        }
        return next;
    }
}
