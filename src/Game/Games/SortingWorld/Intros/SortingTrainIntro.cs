namespace Activities.SortingWorld;

/// <summary>A train brings a box on each wagon and takes the full ones along.</summary>
public sealed class SortingTrainIntro : SortingIntroBase
{
    private const float StopX = -6.9f; // the whole engine in view
    private const int BeforeTrain = 39;
    private const float DetachDelay = 0.1f;
    private const float StepSeconds = 0.5f;

    private static readonly Vector3 beforeRails = new(-8.1f, -6.2f, 0); // the engine's front is seen above it

    public required SortTrain SortTrain { get; init; }

    public override IReadOnlyList<EndScreenGuest> Guests => [(EndScreenGuest)Watcher with { Size = 0.88f }, SortTrain.Driver]; // in the park its cap would leap out of the picture

    public override IEnumerator<Wait?> PlayIntro(IReadOnlyList<SortBox> full, IReadOnlyList<SortBox> fresh)
    {
        var (usualPlace, usualOrder) = (Watcher.LocalPosition, Watcher.SpineController.SkeletonAnimation.Order);
        LetWatcherHop(beforeRails, BeforeTrain, () => Watcher.MeetThePlayer());
        SortTrain.ParentToBoxesPivot(fresh, emptyWagons: full.Count);
        SortTrain.SetStartPosition();
        SortTrain.Whistle();
        yield return Wait.For(SortTrain.MoveToTargetPosition(StopX, full.Count == 0 ? 2.4f : 1.4f, Ease.OutSine));
        SortTrain.Driver.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false);
        if (full.Count > 0)
        {
            for (var i = 0; i < full.Count; i++)
            {
                SortTrain.Load(full, i, PlayDetachSound);
                yield return SortTrain.Soon(0.15f);
            }
            yield return Wait.Seconds(SortBox.MoveDurationSeconds + 0.2f);
            if (fresh.Count > 0)
                yield return Wait.For(SortTrain.MoveOn(full.Count, 0.9f));
        }
        if (fresh.Count > 0)
            PlayDetachSound();
        for (var i = fresh.Count - 1; i >= 0; i--)
        {
            fresh[i].DetachToLocalTargetPosition();
            yield return SortTrain.Soon(DetachDelay);
        }
        yield return Wait.Seconds(SortBox.MoveDurationSeconds);
        SortTrain.Whistle();
        if (full.Count > 0)
            yield return Wait.For(Leave()); // out of sight before the next toys come
        else
            Run(Leave());

        IEnumerator<Wait?> Leave()
        {
            yield return Wait.For(SortTrain.MoveOut(full.Count + fresh.Count, 1.4f));
            LetWatcherHop(usualPlace, usualOrder, Watcher.PlayRandomIdleAnimation);
            foreach (var box in full)
                box.Node.SetParent(box.InitialParent);
            SortTrain.Node.Active = false;
        }
    }

    private void LetWatcherHop(Vector3 to, int order, Action onLanded)
    {
        Watcher.SpineController.SkeletonAnimation.Order = order;
        Watcher.Node.HopTo(to, 1, StepSeconds, Ease.InOutSine).Play(onLanded);
    }
}
