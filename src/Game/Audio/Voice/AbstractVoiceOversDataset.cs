namespace Audio;

/// <summary>Spoken words of one kind.</summary>
public abstract class AbstractVoiceOversDataset
{
    /// <returns>Null, with a line in the log, where there is no such word.</returns>
    public abstract BaseVoiceOverData<T>? TryGetVoiceOverData<T>(T voiceOverName) where T : struct, Enum;
}
