using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

/// <summary>What something has to say or to let sound.</summary>
/// <param name="settings">They all begin together.</param>
public abstract class AudioPlayerFunctionalityBase(IReadOnlyList<AudioSettings> settings)
{
    public IReadOnlyList<AudioSettings> Settings { get; } = settings;

    public abstract void Play();

    protected static bool TryGetSelectedAudioClip(AudioSettings audioSettings, [NotNullWhen(true)] out SoundClip? audioClip)
    {
        audioClip = audioSettings.Clips.GetRandomItemFromList();
        return audioClip != null;
    }
}
