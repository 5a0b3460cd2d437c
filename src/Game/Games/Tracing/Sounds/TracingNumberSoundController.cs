namespace Activities.Tracing;

/// <summary>A dance: the place is heard, and drums and bass join the music for as long as it lasts.</summary>
public sealed class TracingNumberSoundController : Component
{
    private const float FadeDuration = 0.1f;

    private AudioObject? ambienceAudioObject;
    private AudioObject? stingerAudioObject;
    private Routine? activationEndCoroutine;

    /// <summary>Drums and bass over the tune. All are as long as it is.</summary>
    public static SoundClip? DanceOf(TracingNumberTheme theme) => SoundClip.Find($"music/Dance{theme}");

    public void PlayActivation(TracingNumberTheme theme, float seconds)
    {
        TryCancelActivation();
        activationEndCoroutine = Run(Play(theme, seconds));
    }

    /// <summary>Another number comes before the dance is over.</summary>
    public void TryCancelActivation()
    {
        if (activationEndCoroutine is not { IsRunning: true })
            return;
        activationEndCoroutine.Stop();
        EndActivation();
    }

    protected override void OnDisabled() => EndActivation();

    private IEnumerator<Wait?> Play(TracingNumberTheme theme, float seconds)
    {
        AudioController.TryChangeBackgroundAdditionalMusic(DanceOf(theme));
        AudioController.TryFadeBackgroundAdditionalMusic(1);
        stingerAudioObject = AudioController.TryPlaySound(SoundClip.Find("sounds/Tracing/FadeInStinger"));
        if (stingerAudioObject != null)
            stingerAudioObject.OnSoundEndedCustom += _ => stingerAudioObject = null; // from then on its object serves others
        ambienceAudioObject = AudioController.TryPlaySound(SoundClip.Find($"sounds/ambience/{theme}"), AudioMixerGroupName.Background, loop: true, fadeInTime: FadeDuration);
        yield return Wait.Seconds(seconds);
        EndActivation();
        AudioController.TryPlaySound(SoundClip.Find("sounds/Tracing/FadeOutStinger"));
    }

    private void EndActivation()
    {
        AudioController.TryFadeBackgroundAdditionalMusic(0);
        ambienceAudioObject?.StopSound(FadeDuration);
        stingerAudioObject?.StopSound();
        ambienceAudioObject = null;
    }
}
