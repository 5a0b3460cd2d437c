using System.Text;
using System.Text.RegularExpressions;

namespace Wumbles.Workshop.Sound.Voice;

/// <summary>How English words are said.</summary>
public sealed partial class Pronunciations(IReadOnlyDictionary<string, string> words)
{
    private const string Vowels = "AIOQWYaiuæɑɒɔəɛɜɪʊʌᵻ";

    public static Pronunciations Read(string file) => new(File.ReadLines(file).Select(row => row.Split('\t')).ToDictionary(cells => cells[0], cells => cells[1]));

    public string Of(string text)
    {
        if (LetterAlone().IsMatch(text))
            return words[text[..1]] + text[1..];
        var parts = Part().Matches(text).Select(match => match.Value).ToArray();
        var phonemes = new StringBuilder();
        var next = "";
        foreach (var part in parts.Reverse())
        {
            if (Marks.Contains(part[0], StringComparison.Ordinal))
            {
                phonemes.Insert(0, part);
                continue;
            }
            next = Say(part, next, text);
            phonemes.Insert(0, next).Insert(0, ' ');
        }
        return phonemes.ToString().TrimStart();
    }

    public const string Marks = ".,!?:;";

    private string Say(string word, string next, string text)
    {
        var beforeVowel = next.TrimStart('ˈ', 'ˌ') is [var first, ..] && Vowels.Contains(first, StringComparison.Ordinal);
        return word.ToLowerInvariant() switch
        {
            "the" when beforeVowel => "ði",
            "to" when beforeVowel => "tʊ",
            var known when words.TryGetValue(known, out var phonemes) => phonemes,
            _ => throw new InvalidDataException($"Nobody knows how to say '{word}' in \"{text}\": write the line's phonemes in its fourth column."),
        };
    }

    [GeneratedRegex("^[A-Z][.,!?:;]?$")]
    private static partial Regex LetterAlone();

    /// <summary>A word, a mark, or something else that then has no pronunciation.</summary>
    [GeneratedRegex(@"[.,!?:;]|[^\s.,!?:;]+")]
    private static partial Regex Part();
}
