/*
 * Keeps one ambience loop going, chosen by theme. PlaySound does nothing if the theme is the one
 * it was last given; otherwise the old loop fades out while the new one fades in.
 */
namespace Activities.Tracing;

/// <summary>One quiet loop for each ground. Letters that share a ground share its loop without a break.</summary>
public sealed class TracingLetterAmbienceSoundController : Component
{
    private const float FadeDuration = 0.1f;

    private TracingLetterTheme? currentAmbienceName;
    private AudioObject? audioObject;

    public required TracingLetterAmbienceSoundDataset AmbienceSoundDataset { get; init; }

    public void PlaySound(TracingLetterTheme ambienceName)
    {
        if (currentAmbienceName == ambienceName)
            return;
        // Has to come before audioObject is overwritten, or nothing here could stop the old loop
        // any more.
        TryStopSound();
        currentAmbienceName = ambienceName;
        audioObject = AudioController.TryPlaySound(AmbienceSoundDataset.GetAmbienceAudioClip(ambienceName), AudioMixerGroupName.Background, loop: true, fadeInTime: FadeDuration);
    }

    protected override void OnDisabled() => TryStopSound();

    private void TryStopSound() => audioObject?.StopSound(FadeDuration);
}
