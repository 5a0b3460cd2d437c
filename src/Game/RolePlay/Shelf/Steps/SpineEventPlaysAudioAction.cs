namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds at certain moments of a figure's clips, also when the script has gone on, until it is stopped.</summary>
public sealed class SpineEventPlaysAudioAction : ActionBase
{
    private TrackEntry? entryAtStart;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required IReadOnlyList<string> EventNames { get; init; }

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    /// <summary>Only while the clip goes on that plays now.</summary>
    public bool UnsubscribeAfterAnimationEnd { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        var tracks = SkeletonAnimation.Skeleton.Tracks;
        entryAtStart = UnsubscribeAfterAnimationEnd ? tracks[0] : null;
        tracks.EventReached -= Hear;
        tracks.EventReached += Hear;
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        StopHearing();
    }

    protected override void OnDestroyed() => StopHearing();

    private void StopHearing() => SkeletonAnimation.Skeleton.Tracks.EventReached -= Hear;

    private void Hear(TrackEntry entry, string name)
    {
        if (entryAtStart != null && SkeletonAnimation.Skeleton.Tracks[0] != entryAtStart)
            StopHearing();
        else if (EventNames.Contains(name))
            AudioToPlay.Play();
    }
}
