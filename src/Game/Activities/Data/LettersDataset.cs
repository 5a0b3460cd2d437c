namespace Activities;

/// <summary>The letters that words are made of, and the way from a word to them.</summary>
public sealed class LettersDataset(params IReadOnlyList<LetterData> letters)
{
    /// <summary>The alphabet, as the game's own pen writes it.</summary>
    public static LettersDataset All => new([.. Enum.GetValues<LetterName>().Select(static letter => new LetterData(letter))]);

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

/// <param name="Sprite">A drawing for those that aren't written with the pen.</param>
public sealed record LetterData(LetterName Letter, Sprite? Sprite = null)
{
    /// <summary>As it is written.</summary>
    public string name => Letter.ToString();
}
