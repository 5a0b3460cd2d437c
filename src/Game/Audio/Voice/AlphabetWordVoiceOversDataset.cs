/*
 * Finds the recordings of a word by its AlphabetWordName through the Find of its base class.
 */
namespace Audio;

/// <summary>A word for each letter.</summary>
public sealed class AlphabetWordVoiceOversDataset() : VoiceOversDataset<AlphabetWordName, BaseVoiceOverData<AlphabetWordName>>("alphabet word name")
{
    public BaseVoiceOverData<AlphabetWordName>? TryGetLetterVoiceOverData(AlphabetWordName wordName) => Find(wordName);
}
