namespace Audio;

/// <summary>Music: one piece at a time, and a second layer over it.</summary>
public sealed partial class AudioController
{
    private const string MUSIC_ENABLED_KEY = "music_enabled";

    private MusicChannel music = null!;
    private MusicChannel additionalMusic = null!;
    private Routine? musicClipSequence;

    public static bool IsMusicEnabled
    {
        get => SavedData.GetIntOrDefault(MUSIC_ENABLED_KEY, 1) == 1;
        set
        {
            SavedData.SetInt(MUSIC_ENABLED_KEY, value ? 1 : 0);
            if (Instance is { } controller)
                controller.music.IsAllowed = controller.additionalMusic.IsAllowed = value;
        }
    }

    /// <param name="continuePlayback">Start where the last piece was.</param>
    public static void TryPlayBackgroundMusic(SoundClip? clip, bool continuePlayback = false, float volume = 1)
    {
        if (clip == null || Instance is not { } controller)
            return;
        controller.musicClipSequence?.Stop();
        controller.music.PlayBackgroundMusicSourceClip(clip, continuePlayback, volume);
    }

    /// <summary>The introduction once, then the main clip again and again.</summary>
    public static void TryPlayBackgroundMusic(SoundClip? introClip, SoundClip? mainClip, float volume = 1)
    {
        if (introClip != null && mainClip != null)
            Instance?.PlayIntroduction(introClip, mainClip, volume);
    }

    /// <summary>The same, with a second layer that joins the main clip in step.</summary>
    public static void TryPlayBackgroundAndAdditionalMusic(SoundClip? introClip, SoundClip? mainClip, SoundClip? additionalClip, float mainVolume = 1, float additionalVolume = 1)
    {
        if (introClip == null || mainClip == null || additionalClip == null || Instance is not { } controller)
            return;
        controller.mixer.Prepare(additionalClip);
        controller.musicClipSequence = controller.Run(controller.PlayIntroThenMainAndAdditionalRoutine(introClip, mainClip, additionalClip, mainVolume, additionalVolume));
    }

    public static void TryPlayBackgroundAdditionalMusic(SoundClip? clip, bool continuePlayback = false, float volume = 1)
    {
        if (clip != null)
            Instance?.PlayBackgroundAdditionalMusic(clip, continuePlayback, volume);
    }

    /// <summary>The second layer goes on with another clip of the same length, in step with the first.</summary>
    public static void TryChangeBackgroundAdditionalMusic(SoundClip? clip)
    {
        if (clip != null && Instance?.additionalMusic.Source is { } source && source.Clip != clip && source.Clip?.Frames == clip.Frames)
            source.Exchange(clip);
    }

    public static void TryFadeBackgroundMusic(float targetVolume, float seconds = MusicChannel.BackgroundFadeDuration)
    {
        Instance?.FadeBackgroundMusic(targetVolume, seconds);
        Instance?.FadeBackgroundAdditionalMusic(targetVolume, seconds);
    }

    /// <summary>Only the layer that plays this clip.</summary>
    /// <returns>False if none does.</returns>
    public static bool TryFadeBackgroundMusic(SoundClip clip, float targetVolume, float seconds)
    {
        if (Instance is not { } controller)
            return false;
        var layer = controller.music.IsPlaying(clip) ? controller.music : controller.additionalMusic;
        if (!layer.IsPlaying(clip))
            return false;
        layer.FadeMusic(targetVolume, seconds);
        return true;
    }

    public static void TryFadeBackgroundAdditionalMusic(float targetVolume) => Instance?.FadeBackgroundAdditionalMusic(targetVolume);

    /// <summary>It fades out and has ended then: asked for again, it begins anew.</summary>
    public static void TryStopBackgroundMusic()
    {
        Instance?.music.Stop();
        TryStopBackgroundAdditionalMusic();
    }

    public static void TryStopBackgroundAdditionalMusic() => Instance?.additionalMusic.Stop();

    /// <summary>The same switch as <see cref="IsMusicEnabled"/>, but heard at once.</summary>
    public void SetMusicEnabled(bool enabled)
    {
        IsMusicEnabled = enabled;
        music.SetAllowedNow(enabled);
        additionalMusic.SetAllowedNow(enabled);
    }

    public void PlayBackgroundAdditionalMusic(SoundClip clip, bool continuePlayback, float volume) => additionalMusic.PlayBackgroundMusicSourceClip(clip, continuePlayback, volume);

    /// <summary>Only the first layer; <see cref="TryFadeBackgroundMusic(float, float)"/> fades both.</summary>
    public void FadeBackgroundMusic(float targetVolume, float seconds = MusicChannel.BackgroundFadeDuration) => music.FadeMusic(targetVolume, seconds);

    public void FadeBackgroundAdditionalMusic(float targetVolume, float seconds = MusicChannel.BackgroundFadeDuration) => additionalMusic.FadeMusic(targetVolume, seconds);

    private void AddMusicChannels()
    {
        music = new(this);
        additionalMusic = new(this);
        music.SetAllowedNow(IsMusicEnabled);
        additionalMusic.SetAllowedNow(IsMusicEnabled);
    }

    private void PlayIntroduction(SoundClip introClip, SoundClip mainClip, float volume)
    {
        musicClipSequence?.Stop();
        music.PlayBackgroundMusicSourceClip(introClip, false, volume, loop: false);
        music.Source.Then(mainClip);
    }

    private IEnumerator<Wait?> PlayIntroThenMainAndAdditionalRoutine(SoundClip introClip, SoundClip mainClip, SoundClip additionalClip, float mainVolume, float additionalVolume)
    {
        PlayIntroduction(introClip, mainClip, mainVolume);
        while (music.Source.Clip == introClip)
            yield return null;
        if (music.Source.Clip == mainClip)
            additionalMusic.PlayBackgroundMusicSourceClip(additionalClip, false, additionalVolume, with: music.Source);
    }
}
