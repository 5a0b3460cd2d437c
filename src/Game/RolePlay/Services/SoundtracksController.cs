/*
 * Passes requests for music on to AudioController and keeps no state itself. PlaySoundtrack
 * chooses between the main layer and the additional one; SetSoundtrackVolume fades a clip that is
 * already there.
 */
namespace Zudadezadar;

/// <summary>A place's music, on the two layers of the app's.</summary>
internal static class SoundtracksController
{
    public const float DefaultSoundtrackVolume = 1;

    /// <param name="overrideCurrentlyPlaying">Otherwise it sounds together with the one that plays.</param>
    public static void PlaySoundtrack(SoundClip? audioClip, float volume, bool overrideCurrentlyPlaying)
    {
        if (!overrideCurrentlyPlaying)
        {
            AudioController.TryPlayBackgroundAdditionalMusic(audioClip, volume: volume);
            return;
        }
        // The additional layer is ended before the main one changes, or it would sound on over the
        // new track.
        AudioController.TryStopBackgroundAdditionalMusic();
        AudioController.TryPlayBackgroundMusic(audioClip, volume: volume);
    }

    public static void StopSoundtracks() => AudioController.TryStopBackgroundMusic();

    public static void SetSoundtrackVolume(SoundClip? audioClip, float volume, float transitionTime)
    {
        // A null clip is passed over silently; the warning comes only when the fade reports
        // failure.
        if (audioClip != null && !AudioController.TryFadeBackgroundMusic(audioClip, volume, transitionTime))
            ConsoleLogger.LogWarning($"Can't set volume, soundtrack not found: {audioClip.Name}");
    }
}
