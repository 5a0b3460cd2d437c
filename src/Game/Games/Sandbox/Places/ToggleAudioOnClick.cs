namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Sounds from one tap until the next, from where it stands.</summary>
public sealed class ToggleAudioOnClick : ClickFeedback
{
    private const float SoftSeconds = 0.8f;
    private const float Volume = 0.4f;

    private AudioObject? sound;
    private bool wasHeard;
    private float shownSeconds;

    public required SoundClip AudioToPlay { get; init; }

    public bool IsPlaying { get; private set; }

    public void Toggle() => IsPlaying = !IsPlaying;

    public void Play() => IsPlaying = true;

    public void Stop() => IsPlaying = false;

    /// <summary>A little of it, so that a child hears what a tap would do.</summary>
    public void ShowItself(float seconds) => shownSeconds = seconds;

    protected override void Answer() => Toggle();

    protected override void OnStep()
    {
        shownSeconds -= Time.Delta;
        var isHeard = IsPlaying || shownSeconds > 0;
        if (isHeard == wasHeard)
            return;
        wasHeard = isHeard;
        sound?.StopSound(SoftSeconds);
        sound = isHeard ? AudioController.TryPlaySoundOnObject(AudioToPlay, Node, loop: true, fadeInTime: SoftSeconds, volume: Volume) : null;
    }
}
