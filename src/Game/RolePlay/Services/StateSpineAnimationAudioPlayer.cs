namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds whenever a figure begins this clip in its state.</summary>
public sealed class StateSpineAnimationAudioPlayer : StateAudioPlayerBase
{
    public required SkeletonRenderer Figure { get; init; }

    public required string AnimationName { get; init; }

    protected override void OnStarted() => Figure.Skeleton.Tracks.Started += Hear;

    protected override void OnDestroyed() => Figure.Skeleton.Tracks.Started -= Hear;

    private void Hear(TrackEntry entry)
    {
        if (entry.Clip?.Name == AnimationName && State.IsStateWorking())
            Play();
    }
}
