/*
 * Finds a letter's recordings, unless listed in "voice/LetterAlphabet", a folder that follows the
 * class name.
 */
namespace Audio;

/// <summary>The names of the letters.</summary>
public sealed class LetterAlphabetVoiceOversDataset() : VoiceOversDataset<LetterName, BaseVoiceOverData<LetterName>>("letter name")
{
    public BaseVoiceOverData<LetterName>? TryGetLetterVoiceOverData(LetterName letterName) => Find(letterName);
}
