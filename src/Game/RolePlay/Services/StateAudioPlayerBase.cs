namespace Zudadezadar.Gameplay.Shared;

/// <summary>A sound that goes with a state.</summary>
public abstract class StateAudioPlayerBase : Component
{
    public required StateBase State { get; init; }

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public float DelayBeforePlayingAudio { get; init; }

    protected void Play()
    {
        if (DelayBeforePlayingAudio > 0)
            WaitAndDo.Wait(DelayBeforePlayingAudio, AudioToPlay.Play, this);
        else
            AudioToPlay.Play();
    }
}
