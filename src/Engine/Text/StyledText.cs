using System.Globalization;
using System.Text;

namespace Wumbles.Engine;

/// <summary>A letter with what the tags around it say.</summary>
internal record struct StyledLetter(Rune Character, int Source, LetterStyle Style);

/// <param name="Size">Null for the label's own.</param>
internal sealed record LetterStyle(Color? Color = null, string? Size = null, bool IsBold = false, string? Link = null)
{
    public static readonly LetterStyle Plain = new();

    public IReadOnlyList<Func<int, double, LetterMove>> Effects { get; init; } = [];

    /// <param name="size">The label's own.</param>
    public float SizeFrom(float size)
    {
        if (Size == null)
            return size;
        var number = Size.TrimEnd('%');
        if (!float.TryParse(number, CultureInfo.InvariantCulture, out var value) || value <= 0)
            return size;
        return number.Length < Size.Length ? size * value / 100 : value;
    }
}

/// <summary>
/// Reads tags: color, size, b, link, br and the names of <see cref="TextEffects"/>. "&lt;/&gt;" closes the last one.
/// What isn't a tag stays text.
/// </summary>
internal static class StyledText
{
    public static void Read(string text, bool withTags, List<StyledLetter> letters)
    {
        letters.Clear();
        List<(string Tag, LetterStyle Before)>? open = null;
        var style = LetterStyle.Plain;
        for (var i = 0; i < text.Length;)
        {
            var end = withTags && text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end > 0 && ReadTag(text.AsSpan(i + 1, end - i - 1), i, ref style, open ??= [], letters))
            {
                i = end + 1;
                continue;
            }
            if (!Rune.TryGetRuneAt(text, i, out var character))
                character = Rune.ReplacementChar;
            if (character.Value != '\r')
                letters.Add(new(character, i, style));
            i += character.Utf16SequenceLength;
        }
    }

    private static bool ReadTag(ReadOnlySpan<char> tag, int source, ref LetterStyle style, List<(string Tag, LetterStyle Before)> open, List<StyledLetter> letters)
    {
        if (tag.StartsWith("/"))
        {
            var closed = tag[1..].ToString();
            var index = closed.Length == 0 ? open.Count - 1 : open.FindLastIndex(one => one.Tag == closed);
            if (index < 0)
                return closed.Length == 0 || IsKnown(closed);
            style = open[index].Before;
            open.RemoveRange(index, open.Count - index);
            return true;
        }
        if (tag is "br")
        {
            letters.Add(new(new('\n'), source, style));
            return true;
        }
        var equals = tag.IndexOf('=');
        var name = (equals < 0 ? tag : tag[..equals]).ToString();
        if (!IsKnown(name))
            return false;
        var value = equals < 0 ? "" : tag[(equals + 1)..].Trim('"').ToString();
        open.Add((name, style));
        style = name switch
        {
            "b" => style with { IsBold = true },
            "color" => style with { Color = ColorOf(value) ?? style.Color },
            "size" => style with { Size = value },
            "link" => style with { Link = value },
            _ => style with { Effects = [.. style.Effects, TextEffects.Find(name)!] },
        };
        return true;
    }

    private static bool IsKnown(string name) => name is "b" or "color" or "size" or "link" || TextEffects.Find(name) != null;

    private static Color? ColorOf(string name)
    {
        var hex = name switch
        {
            "white" => "#FFFFFF",
            "black" => "#000000",
            "red" => "#FF0000",
            "green" => "#008000",
            "blue" => "#0000FF",
            "yellow" => "#FFEB04",
            "orange" => "#FF8000",
            "purple" => "#800080",
            _ => name,
        };
        return hex.Length is 7 or 9 && hex[0] == '#' && uint.TryParse(hex.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _)
            ? Color.Hex(hex)
            : null;
    }
}
