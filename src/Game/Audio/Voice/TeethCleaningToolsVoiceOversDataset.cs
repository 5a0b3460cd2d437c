namespace Audio;

/// <summary>Some tools have no word: they are left silent without complaint.</summary>
public sealed class TeethCleaningToolsVoiceOversDataset() : VoiceOversDataset<ToolType, BaseVoiceOverData<ToolType>>("")
{
    public BaseVoiceOverData<ToolType>? TryGetVoiceOverData(ToolType tool) => Find(tool);
}
