using Shared;

namespace Zudadezadar;

/// <summary>
/// All that a place lets sound. It remembers nothing: the app's own controller plays it, and the family's switches silence it there,
/// also while it plays.
/// </summary>
public static class AudioManager
{
    public static float DefaultSoundtracksVolume => SoundtracksController.DefaultSoundtrackVolume;

    public static bool IsVFXEnabled() => Services.Audio?.IsVFXEnabled() != false;

    public static bool IsSoundtrackEnabled() => Services.Audio?.IsMusicEnabled() != false;

    /// <returns>Null if there was nothing new to hear.</returns>
    public static AudioObject? PlayAudioClip(SoundClip? audioClip, bool isLoop = false, float volume = 1) => SoundsController.PlayAudioClip(audioClip, isLoop, volume);

    public static void PlayAudioClipIfNotPlaying(SoundClip audioClip, bool isLoop = false, float volume = 1) => SoundsController.PlayAudioClipIfNotPlaying(audioClip, isLoop, volume);

    /// <summary>Of several that play it the oldest one.</summary>
    public static void StopClip(SoundClip audioClip) => SoundsController.StopClip(audioClip);

    public static void StopAllLoopedSounds() => SoundsController.StopAllLoopedSounds();

    public static void PlaySoundtrack(SoundClip? audioClip, float volume = SoundtracksController.DefaultSoundtrackVolume, bool overrideCurrentlyPlaying = true) =>
        SoundtracksController.PlaySoundtrack(audioClip, volume, overrideCurrentlyPlaying);

    public static void StopSoundtracks() => SoundtracksController.StopSoundtracks();

    public static void SetSoundtrackVolume(SoundClip? audioClip, float volume, float transitionTime) => SoundtracksController.SetSoundtrackVolume(audioClip, volume, transitionTime);

    /// <inheritdoc cref="VoiceoverController.PlayVoiceover"/>
    public static void PlayVoiceover(SoundClip? clip, bool forcePlay = true, Action? onComplete = null) => VoiceoverController.PlayVoiceover(clip, forcePlay, onComplete);

    public static void StopVoiceover() => VoiceoverController.TryStopVoiceover();

    public static void StopAllAudio()
    {
        SoundsController.StopAllSounds();
        StopSoundtracks();
        StopVoiceover();
    }
}
