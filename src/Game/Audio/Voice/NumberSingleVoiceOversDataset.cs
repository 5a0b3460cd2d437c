/*
 * Finds a number's recordings; a subclass inherits the lookup but reads its own folder.
 */
namespace Audio;

public class NumberSingleVoiceOversDataset() : VoiceOversDataset<NumberName, BaseVoiceOverData<NumberName>>("number name")
{
    public BaseVoiceOverData<NumberName>? TryGetNumberVoiceOverData(NumberName numberName) => Find(numberName);
}
