namespace Audio;

/// <summary>
/// One of the two layers of music. How loud a game wants it and whether the family wants music at all are two things,
/// kept apart so that what is heard always follows the switch.
/// </summary>
internal sealed class MusicChannel(AudioController controller)
{
    private const float FadeDuration = 0.35f;

    private readonly SoundSource source = new() { Group = controller.GetMixerGroup(AudioMixerGroupName.Background), Loop = true };
    private float volume = 1;
    private float allowed = 1;
    private Tween fade;
    private Tween switching;

    public SoundSource Source => source;

    public float Volume => volume;

    public bool IsAllowed
    {
        set
        {
            switching.Stop();
            switching = Motion.Value(allowed, value ? 1 : 0, FadeDuration, Ease.InSine, Allow, controller).Play(unscaled: true);
        }
    }

    public void SetAllowedNow(bool value) => Allow(value ? 1 : 0);

    public void FadeTo(float target)
    {
        fade.Stop();
        fade = Motion.Value(volume, target, FadeDuration, Ease.InSine, SetVolume, controller).Play();
    }

    /// <summary>The clip that plays already goes on and is only faded to its volume.</summary>
    public void Play(SoundClip clip, bool keepsTime, float newVolume, bool loop = true, SoundSource? with = null)
    {
        if (source.Clip == clip && source.IsPlaying)
        {
            if (volume < 1 || fade.IsRunning)
                FadeTo(newVolume);
            return;
        }
        fade.Stop(); // or the fade of the last piece would take this one with it
        var time = keepsTime ? MathF.Min(source.Time, clip.Length) : 0;
        source.Clip = clip;
        source.Loop = loop;
        SetVolume(newVolume);
        if (with != null)
        {
            source.PlayWith(with);
            return;
        }
        source.Time = time;
        source.Play();
    }

    private void SetVolume(float value)
    {
        volume = value;
        source.Volume = volume * allowed;
    }

    private void Allow(float value)
    {
        allowed = value;
        source.Volume = volume * allowed;
    }
}
