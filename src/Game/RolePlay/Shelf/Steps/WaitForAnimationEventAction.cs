/*
 * Waits until the skeleton's tracks report an event named EventName. StartAction first searches
 * the figure's clips, and if none has the event it logs an error and completes, as the wait would
 * never end. Otherwise Hear sets isHeard and unsubscribes, and the condition given to CompleteWhen
 * sees the flag.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when a clip reaches the event of this name.</summary>
public sealed class WaitForAnimationEventAction : ActionBase
{
    private bool isHeard;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required string EventName { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        if (!SkeletonAnimation.Figure.Clips.Any(clip => clip.Events.Any(moment => moment.Name == EventName)))
        {
            ConsoleLogger.LogError($"[WaitForAnimationEventAction] Event '{EventName}' not found in skeleton data on '{Node.Name}'. Action cannot proceed.");
            ActionCompleted();
            return;
        }
        // An event heard in an earlier run must not complete this one.
        isHeard = false;
        SkeletonAnimation.Skeleton.Tracks.EventReached += Hear;
        // A renderer that is gone also ends the wait, since its event can't come any more.
        CompleteWhen(() => isHeard || !SkeletonAnimation.Exists());
    }

    public override void StopAction()
    {
        base.StopAction();
        SkeletonAnimation.Skeleton.Tracks.EventReached -= Hear;
    }

    private void Hear(TrackEntry entry, string name)
    {
        if (name != EventName)
            return;
        isHeard = true;
        SkeletonAnimation.Skeleton.Tracks.EventReached -= Hear;
    }
}
