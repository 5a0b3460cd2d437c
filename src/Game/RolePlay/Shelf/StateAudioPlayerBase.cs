/*
 * Offers subclasses a Play that starts the sound at once or after a delay.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A sound that goes with a state.</summary>
public abstract class StateAudioPlayerBase : Component
{
    public required StateBase State { get; init; }

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public float DelayBeforePlayingAudio { get; init; }

    protected void Play()
    {
        // Seconds become whole steps and the fraction is dropped: at 60 steps per second, 0.52
        // would give 31.
        if (DelayBeforePlayingAudio > 0)
            Utility.DelayedActionsManager.DelayedCall(AudioToPlay.Play, (int)(DelayBeforePlayingAudio * Clock.StepsPerSecond));
        else
            AudioToPlay.Play();
    }
}
