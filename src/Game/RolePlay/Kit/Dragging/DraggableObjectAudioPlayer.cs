/*
 * Plays one sound when the thing is taken and loops another until it is let go; either may be left
 * out, and the base class calls both methods.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class DraggableObjectAudioPlayer : DraggableObjectEventsListenerBase
{
    public AudioPlayerFunctionality? DraggingStartedAudio { get; init; }

    /// <summary>Goes on until it is let go.</summary>
    public AudioPlayerFunctionality? AudioDuringDragging { get; init; }

    protected override void OnDragStarted()
    {
        DraggingStartedAudio?.Play();
        AudioDuringDragging?.PlayLooped();
    }

    protected override void OnDragEnded() => AudioDuringDragging?.Stop();
}
