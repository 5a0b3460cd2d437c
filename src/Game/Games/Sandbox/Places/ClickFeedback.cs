namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What a place does when it is tapped stands beside it in parts of this kind.</summary>
public abstract class ClickFeedback : Component
{
    protected override void OnEnabled() => Get<Place>()!.OnClick += Answer;

    protected override void OnDisabled() => Get<Place>()?.OnClick -= Answer;

    protected abstract void Answer();
}

/// <summary>Moves once at each tap. Small children tap in bursts: what it has begun it ends first.</summary>
public sealed class StartAnimationOnClick : ClickFeedback
{
    public required IPlayerAnimation Animation { get; init; }

    public void Play()
    {
        if (!Animation.IsPlaying)
            Animation.PlayAnimation();
    }

    protected override void Answer() => Play();
}

/// <summary>Moves from one tap until the next.</summary>
public sealed class ToggleAnimationOnClick : ClickFeedback
{
    public required IPlayerAnimation Animation { get; init; }

    public void Toggle()
    {
        if (Animation.IsPlaying)
            Stop();
        else
            Play();
    }

    public void Play() => Animation.PlayAnimation();

    public void Stop() => Animation.StopAnimation();

    protected override void Answer() => Toggle();
}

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
