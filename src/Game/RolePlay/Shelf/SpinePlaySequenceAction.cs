namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Lets a figure play clips one after the other; the last one goes on and on. Where somebody else has given it a clip meanwhile, that one
/// stays.
/// </summary>
public sealed class SpinePlaySequenceAction : ActionBase
{
    private Routine? running;

    public required SkeletonRenderer Figure { get; init; }

    public required IReadOnlyList<string> Clips { get; init; }

    /// <summary>The script goes on when the last clip begins, not at once.</summary>
    public bool WaitsForLastClip { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        running = Run(Play());
        if (!WaitsForLastClip && IsWorking)
            ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        running?.Stop();
    }

    private IEnumerator<Wait?> Play()
    {
        for (var i = 0; i < Clips.Count; i++)
        {
            var isLast = i == Clips.Count - 1;
            var entry = Figure.Skeleton.Tracks.Set(0, Clips[i], loop: isLast);
            if (isLast)
                break;
            yield return Yielder.Wait(entry.Clip!.Seconds);
            if (Figure.Skeleton.Tracks[0] != entry)
                break;
        }
        if (WaitsForLastClip)
            ActionCompleted();
    }
}
