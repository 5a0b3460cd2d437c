namespace Activities;

/// <summary>A picture for each letter, and the way from a word to its pictures.</summary>
public sealed class LettersDataset(params IReadOnlyList<LetterData> letters)
{
    private readonly Dictionary<LetterName, LetterData> mappedLettersData = FirstOf.Each(letters, letter => letter.Letter);

    public List<LetterData> GetLettersData(string word)
    {
        var result = new List<LetterData>();
        foreach (var character in word.ToUpperInvariant())
        {
            var letter = (LetterName)(character - 'A');
            if (character is >= 'A' and <= 'Z' && mappedLettersData.TryGetValue(letter, out var data))
                result.Add(data);
            else
                Log.Error($"Failed to get LetterName from '{character}' in word: {word}");
        }
        return result;
    }
}

public sealed record LetterData(LetterName Letter, Sprite? Sprite);
