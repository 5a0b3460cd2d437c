namespace Zudadezadar.Gameplay.Shared;

/// <summary>A sound that goes with a state.</summary>
public abstract class StateAudioPlayerBase : Component
{
    public required StateBase State { get; init; }

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public float DelayBeforePlayingAudio { get; init; }

    protected override void OnStarted() => SetListeners(true);

    protected override void OnDestroyed() => SetListeners(false);

    /// <summary>To whatever lets it sound. Nobody listens twice.</summary>
    protected abstract void SetListeners(bool listen);

    /// <summary>Late or not, it is heard: also when the state has ended meanwhile.</summary>
    protected void Play()
    {
        if (DelayBeforePlayingAudio > 0)
            WaitAndDo.Wait(DelayBeforePlayingAudio, AudioToPlay.Play);
        else
            AudioToPlay.Play();
    }
}
