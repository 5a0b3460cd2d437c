/*
 * Holds the recordings of one word and picks one by chance, with null and an error in the log when
 * there is none to give.
 */
namespace Audio;

/// <summary>The recordings of one word.</summary>
public class BaseVoiceOverData<T> where T : struct, Enum
{
    public T VoiceOverName { get; set; }

    public IReadOnlyList<SoundClip?> VoiceOverClips { get; set; } = [];

    public SoundClip? GetRandomVoiceOverClip() => Pick(VoiceOverClips, nameof(VoiceOverClips));

    protected SoundClip? Pick(IReadOnlyList<SoundClip?> clips, string list)
    {
        if (clips.Count == 0)
        {
            Log.Error($"{list} is null or empty for voiceOver name: {VoiceOverName}");
            return null;
        }
        var clip = Session.Current.Random.Pick(clips);
        // Entries may be null; drawing one is logged and passed on as null.
        if (clip == null)
            Log.Error($"Selected a null clip from {list} for voiceOver name: {VoiceOverName}");
        return clip;
    }
}
