namespace Wumbles.Engine;

public sealed partial class Session
{
    private readonly List<TweenRun> tweens = [];
    private readonly Stack<TweenRun> freeTweens = new();

    internal Tween StartTween(Motion motion, float delay, int cycles, Cycle cycle, Action? onDone, TweenClock clock)
    {
        var run = freeTweens.TryPop(out var free) ? free : new TweenRun();
        run.Start(motion, delay, cycles, cycle, onDone, clock);
        tweens.Add(run);
        return new(run);
    }

    private void StepTweens()
    {
        var count = tweens.Count; // those started meanwhile begin in the next step
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var run = tweens[i];
            run.Step(run.Clock switch
            {
                TweenClock.Real => Clock.UnscaledDelta,
                TweenClock.Ornaments => Ornaments.Delta,
                _ => Clock.Delta,
            });
            if (run.IsFree)
                freeTweens.Push(run);
            else
                tweens[kept++] = run;
        }
        tweens.RemoveRange(kept, count - kept);
    }
}
