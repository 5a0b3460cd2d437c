/*
 * Moves the watcher out of the way, rolls the loaded train in, lets the boxes go one by one and
 * sends the train off. The intro ends as the train starts to leave, so the way out and the
 * watcher's hop back overlap with what follows.
 */
namespace Activities.SortingWorld;

/// <summary>A train brings a box on each wagon.</summary>
public sealed class SortingTrainIntro : SortingIntroBase
{
    private const float StopX = -6.9f; // the whole engine in view
    private const int BeforeTrain = 39;
    private const float DetachDelay = 0.1f;
    private const float StepSeconds = 0.5f;

    private static readonly Vector3 beforeRails = new(-8.1f, -6.2f, 0); // the engine's front is seen above it

    public required SortTrain SortTrain { get; init; }

    public override IReadOnlyList<EndScreenGuest> Guests => [(EndScreenGuest)Watcher with { Size = 0.88f }, SortTrain.Driver]; // in the park its cap would leap out of the picture

    public override IEnumerator<Wait?> PlayIntro(IReadOnlyList<SortBox> boxes)
    {
        // Read before the first hop changes both; Leave needs them to put the watcher back.
        var (usualPlace, usualOrder) = (Watcher.LocalPosition, Watcher.SpineController.SkeletonAnimation.Order);
        LetWatcherHop(beforeRails, BeforeTrain, () => Watcher.MeetThePlayer());
        // Loading comes before the ride, since it also switches the train on.
        SortTrain.ParentToBoxesPivot(boxes);
        SortTrain.SetStartPosition();
        SortTrain.Whistle();
        yield return Wait.For(SortTrain.MoveToTargetPosition(StopX, 2.4f, Ease.OutSine));
        SortTrain.Driver.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false);
        PlayDetachSound();
        // From the last wagon to the engine, 0.1 seconds apart.
        for (var i = boxes.Count - 1; i >= 0; i--)
        {
            boxes[i].DetachToLocalTargetPosition();
            yield return Wait.Seconds(DetachDelay);
        }
        // The last box has only just let go, so it gets its full moving time before the train
        // whistles.
        yield return Wait.Seconds(SortBox.MoveDurationSeconds);
        SortTrain.Whistle();
        Run(Leave());

        IEnumerator<Wait?> Leave()
        {
            yield return Wait.For(SortTrain.MoveOut(boxes.Count, 1.4f));
            LetWatcherHop(usualPlace, usualOrder, Watcher.PlayRandomIdleAnimation);
            SortTrain.Node.Active = false;
        }
    }

    private void LetWatcherHop(Vector3 to, int order, Action onLanded)
    {
        // Changed before the hop, so the watcher is already drawn at its new depth while in the
        // air.
        Watcher.SpineController.SkeletonAnimation.Order = order;
        Watcher.Node.HopTo(to, 1, StepSeconds, Ease.InOutSine).Play(onLanded);
    }
}
