namespace Activities.Tracing;

/// <summary>One quiet loop for each ground. Letters that share a ground share its loop without a break.</summary>
public sealed class TracingLetterAmbienceSoundController : Component
{
    private const float FadeDuration = 0.1f;

    private TracingLetterTheme? currentAmbienceName;
    private AudioObject? audioObject;

    public void PlaySound(TracingLetterTheme theme)
    {
        if (currentAmbienceName == theme)
            return;
        currentAmbienceName = theme;
        audioObject?.StopSound(FadeDuration);
        audioObject = AudioController.TryPlaySound(SoundClip.Find($"sounds/ambience/{theme}"), AudioMixerGroupName.Background, loop: true, fadeInTime: FadeDuration);
    }

    protected override void OnDisabled() => audioObject?.StopSound(FadeDuration);
}
