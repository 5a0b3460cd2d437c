namespace Zudadezadar.Gameplay.Shared;

/// <summary>A sound that goes with a state.</summary>
public abstract class StateAudioPlayerBase : Component
{
    public required StateBase State { get; init; }

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public float DelayBeforePlayingAudio { get; init; }

    /// <summary>Late or not, it is heard: also when the state has ended meanwhile.</summary>
    protected void Play()
    {
        if (DelayBeforePlayingAudio > 0)
            WaitAndDo.Wait(DelayBeforePlayingAudio, AudioToPlay.Play);
        else
            AudioToPlay.Play();
    }
}
