/*
 * Looks letters up like the alphabet's dataset, but its class name leads to
 * "voice/LetterPhonetics".
 */
namespace Audio;

/// <summary>How letters sound in words.</summary>
public sealed class LetterPhoneticsVoiceOverDataset() : VoiceOversDataset<LetterName, BaseVoiceOverData<LetterName>>("letter name")
{
    public BaseVoiceOverData<LetterName>? TryGetLetterVoiceOverData(LetterName letterName) => Find(letterName);
}
