/*
 * Listens to the figure's animation tracks and plays the inherited sound when the named clip
 * starts while the state is working.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds whenever a figure begins this clip in its state.</summary>
public sealed class StateSpineAnimationAudioPlayer : StateAudioPlayerBase
{
    public required SkeletonRenderer Figure { get; init; }

    public required string AnimationName { get; init; }

    protected override void SetListeners(bool listen)
    {
        var tracks = Figure.Skeleton.Tracks;
        // Removing a handler that isn't there does nothing, so this is harmless the first time.
        tracks.Started -= Hear;
        if (listen)
            tracks.Started += Hear;
    }

    private void Hear(TrackEntry entry)
    {
        if (entry.Clip?.Name == AnimationName && State.IsStateWorking())
            Play();
    }
}
