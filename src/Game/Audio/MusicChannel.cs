namespace Audio;

/// <summary>
/// One of the two layers of music. How loud a game wants it and whether the family wants music at all are two things,
/// kept apart so that what is heard always follows the switch.
/// </summary>
internal sealed class MusicChannel(AudioController controller)
{
    public const float BackgroundFadeDuration = 0.35f;

    private float volume = 1;
    private float allowed = 1;
    private Tween fade;
    private Tween switching;

    public SoundSource Source { get; } = new() { Group = controller.GetMixerGroup(AudioMixerGroupName.Background), Loop = true };

    public bool IsAllowed
    {
        set
        {
            switching.Stop();
            switching = Motion.Value(allowed, value ? 1 : 0, BackgroundFadeDuration, Ease.InSine, Allow, controller).Play(unscaled: true);
        }
    }

    public void SetAllowedNow(bool value)
    {
        switching.Stop();
        Allow(value ? 1 : 0);
    }

    public bool IsPlaying(SoundClip clip) => Source.Clip == clip && Source.IsPlaying;

    public void FadeMusic(float target, float seconds = BackgroundFadeDuration)
    {
        fade.Stop();
        fade = Motion.Value(volume, target, seconds, Ease.InSine, SetVolume, controller).Play();
    }

    public void Stop()
    {
        fade.Stop();
        fade = Motion.Value(volume, 0, BackgroundFadeDuration, Ease.InSine, SetVolume, controller).Play(Source.Stop);
    }

    /// <summary>The clip that plays already goes on and is only faded to its volume.</summary>
    public void PlayBackgroundMusicSourceClip(SoundClip clip, bool keepsTime, float newVolume, bool loop = true, SoundSource? with = null)
    {
        if (IsPlaying(clip))
        {
            if (volume < 1 || fade.IsRunning)
                FadeMusic(newVolume);
            return;
        }
        fade.Stop(); // or the fade of the last piece would take this one with it
        var time = keepsTime ? MathF.Min(Source.Time, clip.Length) : 0;
        Source.Clip = clip;
        Source.Loop = loop;
        SetVolume(newVolume);
        if (with != null)
        {
            Source.PlayWith(with);
            return;
        }
        Source.Time = time;
        Source.Play();
    }

    private void SetVolume(float value)
    {
        volume = value;
        Source.Volume = volume * allowed;
    }

    private void Allow(float value)
    {
        allowed = value;
        Source.Volume = volume * allowed;
    }
}
