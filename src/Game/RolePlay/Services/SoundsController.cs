/*
 * Starts and stops sound effects through AudioController, whose list of sounds is the only record:
 * nothing is kept here. PlayAudioClip turns away null clips and repeated loops, then hands over to
 * Begin, which marks the sound. The queries and stops all go through IsPlaying, so they see marked
 * sounds only.
 */
namespace Zudadezadar;

/// <summary>The sounds that a place has begun: each is marked as its own, so that nobody else's ends with them.</summary>
internal static class SoundsController
{
    private const float FadeSeconds = 0.15f;

    public static AudioObject? PlayAudioClip(SoundClip? audioClip, bool isLoop, float volume)
    {
        if (audioClip == null)
        {
            ConsoleLogger.LogWarning("Audio clip is null. Cannot play audio.");
            return null;
        }
        // Only loops are held to one at a time; the same clip may overlap itself when it isn't
        // looped. The caller gets null here, not the loop that plays.
        if (isLoop && IsLoopAudioAlreadyPlaying(audioClip))
        {
            ConsoleLogger.Log($"Do not play loop: {audioClip.Name} because it is already playing.");
            return null;
        }
        return Begin(audioClip, isLoop, volume);
    }

    public static void PlayAudioClipIfNotPlaying(SoundClip audioClip, bool isLoop, float volume)
    {
        if (!IsAudioAlreadyPlaying(audioClip))
            PlayAudioClip(audioClip, isLoop, volume);
    }

    /// <summary>For those who end their sound themselves: two fires crackle, and one of them goes on when the other is out.</summary>
    public static AudioObject? Begin(SoundClip audioClip, bool isLoop, float volume)
    {
        // Zero doesn't mute: a volume of 0 or -0.5 plays at 1.
        if (volume <= 0)
        {
            ConsoleLogger.LogWarning($"Volume must be greater than 0. Setting to default value of 1, audio clip: {audioClip.Name}");
            volume = 1;
        }
        var sound = AudioController.TryPlaySound(audioClip, loop: isLoop, volume: volume);
        // Without this mark neither Find nor StopAll would see the sound.
        if (sound != null)
            sound.IsOfPlace = true;
        return sound;
    }

    public static bool IsAudioAlreadyPlaying(SoundClip audioClip) => Find(audioClip) != null;

    public static bool IsLoopAudioAlreadyPlaying(SoundClip audioClip) => AudioController.Sounds.Any(sound => IsPlaying(sound) && sound.IsLooping && sound.Clip == audioClip);

    /// <summary>
    /// Ends the first match only; a second sound of the same clip plays on.
    /// </summary>
    public static void StopClip(SoundClip audioClip) => Find(audioClip)?.StopSound(FadeSeconds);

    public static void StopAllLoopedSounds() => StopAll(static sound => sound.IsLooping);

    public static void StopAllSounds() => StopAll(static _ => true);

    private static AudioObject? Find(SoundClip audioClip) => AudioController.Sounds.FirstOrDefault(sound => IsPlaying(sound) && sound.Clip == audioClip);

    private static void StopAll(Func<AudioObject, bool> which)
    {
        // Copied first, so that stopping a sound can't disturb the list while it is walked.
        foreach (var sound in AudioController.Sounds.Where(IsPlaying).Where(which).ToArray())
            sound.StopSound(FadeSeconds);
    }

    /// <summary>
    /// One that is fading out no longer counts, so its loop may begin again meanwhile.
    /// </summary>
    private static bool IsPlaying(AudioObject sound) => sound is { IsOfPlace: true, IsStopping: false };
}
