/*
 * Finds a symbol's recordings, unless listed under "voice/Symbol", and logs an error without any.
 */
namespace Audio;

public sealed class SymbolVoiceOverDataset() : VoiceOversDataset<SymbolName, BaseVoiceOverData<SymbolName>>("symbol name")
{
    public BaseVoiceOverData<SymbolName>? TryGetNumberVoiceOverData(SymbolName symbolName) => Find(symbolName);
}
