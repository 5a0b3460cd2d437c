using System.Text;

namespace Wumbles.Engine;

/// <summary>
/// In which order letters stand in their line. Hebrew and Arabic begin at the right, and the numbers and Latin words among them are
/// still read from the left. Each letter has a level: even ones are read from the left, odd ones from the right.
/// </summary>
internal static class ReadingOrder
{
    private const char RightToLeftMark = '\u200F';

    private enum Kind
    {
        FromLeft,
        FromRight,
        Number,
        Neutral,
    }

    public static bool IsFromRight(Rune character) => character.Value is (>= 0x590 and <= 0x8FF) or (>= 0xFB1D and <= 0xFDFF) or (>= 0xFE70 and <= 0xFEFC) or (>= 0x10800 and <= 0x10FFF) or (>= 0x1E800 and <= 0x1EFFF) or RightToLeftMark
        && !Rune.IsDigit(character);

    /// <param name="levels">One for each letter. Each paragraph goes by its own first word.</param>
    public static void FindLevels(List<StyledLetter> text, List<byte> levels)
    {
        levels.Clear();
        while (levels.Count < text.Count)
        {
            var end = text.FindIndex(levels.Count, static letter => letter.Character.Value == '\n') + 1;
            AddParagraph(text, levels, end == 0 ? text.Count : end);
        }
    }

    private static void AddParagraph(List<StyledLetter> text, List<byte> levels, int end)
    {
        var start = levels.Count;
        var first = text.FindIndex(start, end - start, static letter => KindOf(letter.Character) is Kind.FromLeft or Kind.FromRight);
        var isFromRight = first >= 0 && KindOf(text[first].Character) == Kind.FromRight;
        var basis = (byte)(isFromRight ? 1 : 0);
        var before = isFromRight; // what the word before is read from
        for (var i = start; i < end; i++)
        {
            switch (KindInText(text, i, start, end))
            {
                case Kind.FromLeft:
                    before = false;
                    levels.Add((byte)(2 * basis));
                    break;
                case Kind.FromRight:
                    before = true;
                    levels.Add(1);
                    break;
                case Kind.Number:
                    levels.Add((byte)(before || isFromRight ? 2 : 0));
                    break;
                default:
                    // Between two words of one direction it belongs to them.
                    var next = i + 1;
                    while (next < end && KindInText(text, next, start, end) == Kind.Neutral)
                        next++;
                    var after = next == end ? isFromRight : KindInText(text, next, start, end) switch { Kind.FromLeft => false, Kind.FromRight => true, _ => before };
                    var level = before != after ? basis : before ? (byte)1 : (byte)(2 * basis);
                    for (; i < next; i++)
                        levels.Add(level);
                    i--;
                    break;
            }
        }
    }

    private static Kind KindOf(Rune character) =>
        IsFromRight(character) ? Kind.FromRight : Rune.IsLetter(character) ? Kind.FromLeft : Rune.IsDigit(character) ? Kind.Number : Kind.Neutral;

    // "7.30" is one number.
    private static Kind KindInText(List<StyledLetter> text, int i, int start, int end) =>
        text[i].Character.Value is '.' or ',' or ':' or '/' && i > start && i + 1 < end && Rune.IsDigit(text[i - 1].Character) && Rune.IsDigit(text[i + 1].Character)
            ? Kind.Number
            : KindOf(text[i].Character);

    /// <summary>Puts the places of a line's letters into the order in which they stand from left to right.</summary>
    /// <param name="places">From the first letter to the last one.</param>
    public static void Sort(Span<int> places, List<byte> levels)
    {
        byte highest = 0;
        foreach (var place in places)
            highest = Math.Max(highest, levels[place]);
        for (var level = highest; level > 0; level--)
        {
            for (var start = 0; start < places.Length; start++)
            {
                var end = start;
                while (end < places.Length && levels[places[end]] >= level)
                    end++;
                places[start..end].Reverse();
                start = Math.Max(start, end);
            }
        }
    }

    /// <summary>A bracket opens towards the words that it holds.</summary>
    public static Rune Mirrored(Rune character) => character.Value switch
    {
        '(' => new(')'),
        ')' => new('('),
        '[' => new(']'),
        ']' => new('['),
        '<' => new('>'),
        '>' => new('<'),
        '«' => new('»'),
        '»' => new('«'),
        _ => character,
    };
}
