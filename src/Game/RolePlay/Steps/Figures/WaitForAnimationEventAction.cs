/*
 * Subscribes to the figure's track events and completes at the first one named EventName. Events
 * of other names are passed over and leave the subscription in place.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when a clip reaches the event of this name.</summary>
public sealed class WaitForAnimationEventAction : ActionBase
{
    public required SkeletonRenderer Figure { get; init; }

    public required string EventName { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        Figure.Skeleton.Tracks.EventReached += Hear;
    }

    public override void StopAction()
    {
        base.StopAction();
        Figure.Skeleton.Tracks.EventReached -= Hear;
    }

    private void Hear(TrackEntry entry, string name)
    {
        if (name != EventName)
            return;
        // Unsubscribed before completing, so a looping clip can't complete the step again.
        Figure.Skeleton.Tracks.EventReached -= Hear;
        ActionCompleted();
    }
}
