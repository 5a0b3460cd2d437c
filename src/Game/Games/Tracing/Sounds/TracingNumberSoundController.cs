/*
 * Runs the sounds of one dance at a time. PlayActivation cancels a dance that still runs, then
 * starts a routine that brings in the additional music, the first stinger and the looping
 * ambience. When the duration is over, the routine calls EndActivation with the closing stinger; a
 * cancel or disabling calls it without.
 */
namespace Activities.Tracing;

/// <summary>A dance: the place is heard, and drums and bass join the music for as long as it lasts.</summary>
public sealed class TracingNumberSoundController : Component
{
    private const float FadeDuration = 0.1f;

    private AudioObject? ambienceAudioObject;
    private AudioObject? stingerAudioObject;
    private Routine? activationEndCoroutine;

    public required TracingNumberAmbienceSoundDataset SoundDataset { get; init; }

    public void PlayActivation(TracingNumberTheme theme, float activationDuration)
    {
        TryCancelActivation();
        activationEndCoroutine = Run(Play(SoundDataset.GetAudioData(theme), activationDuration));
    }

    /// <summary>Another number comes before the dance is over.</summary>
    public void TryCancelActivation()
    {
        // A dance that ran to its end has already called EndActivation itself.
        if (activationEndCoroutine is not { IsRunning: true })
            return;
        // The stopped routine no longer reaches its own last step, so the sounds are ended here.
        activationEndCoroutine.Stop();
        EndActivation(playStinger: false);
    }

    protected override void OnDisabled() => EndActivation(playStinger: false);

    private IEnumerator<Wait?> Play(TracingNumberAmbienceSoundData sounds, float activationDuration)
    {
        // The clip is changed before the fade, so that what becomes audible is the music of this
        // theme.
        AudioController.TryChangeBackgroundAdditionalMusic(sounds.ActivationMusicClip);
        AudioController.TryFadeBackgroundAdditionalMusic(1);
        stingerAudioObject = AudioController.TryPlaySound(SoundDataset.FadeInStinger);
        if (stingerAudioObject != null)
            stingerAudioObject.OnSoundEndedCustom += _ => stingerAudioObject = null; // from then on its object serves others
        ambienceAudioObject = AudioController.TryPlaySound(sounds.AmbienceClip, AudioMixerGroupName.Background, loop: true, fadeInTime: FadeDuration);
        yield return Wait.Seconds(activationDuration);
        EndActivation(playStinger: true);
    }

    private void EndActivation(bool playStinger)
    {
        // The additional music is only faded to 0 here; the next dance puts in its own clip.
        AudioController.TryFadeBackgroundAdditionalMusic(0);
        ambienceAudioObject?.StopSound(FadeDuration);
        ambienceAudioObject = null;
        stingerAudioObject?.StopSound();
        if (playStinger)
            AudioController.TryPlaySound(SoundDataset.FadeOutStinger);
    }
}
