namespace Audio;

/// <summary>A letter's sound with a word that begins with it.</summary>
public sealed class LetterPhoneticsWordVoiceOverDataset() : VoiceOversDataset<LetterName, BaseVoiceOverData<LetterName>>("letter name")
{
    public BaseVoiceOverData<LetterName>? TryGetLetterVoiceOverData(LetterName letterName) => Find(letterName);
}
