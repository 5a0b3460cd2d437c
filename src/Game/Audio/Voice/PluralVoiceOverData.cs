namespace Audio;

/// <summary>Also knows the word for several: tomatoes.</summary>
public class PluralVoiceOverData<T> : BaseVoiceOverData<T> where T : struct, Enum
{
    public IReadOnlyList<SoundClip?> PluralVoiceOverClips { get; set; } = [];

    public SoundClip? GetRandomPluralVoiceOverClip() => Pick(PluralVoiceOverClips, nameof(PluralVoiceOverClips));
}
