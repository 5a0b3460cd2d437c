namespace Audio;

/// <summary>The app's one sound service.</summary>
public static class AudioController
{
    public static void TryPlayGenericSoundByName(GenericSoundName soundName, AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX, bool loop = false, float fadeInTime = 0, float volume = 1)
    {
    }

    public static void TryPlaySound(SoundClip? clip, AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX, bool loop = false, float fadeInTime = 0, float volume = 1, float pitch = 1)
    {
    }

    public static void TryFadeAllAudioSources(float targetVolume = 0)
    {
    }
}
