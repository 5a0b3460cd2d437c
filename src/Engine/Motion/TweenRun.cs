namespace Wumbles.Engine;

internal enum TweenClock
{
    Game,

    /// <summary>Whatever the game's time does.</summary>
    Real,
    Ornaments,
}

/// <summary>What a <see cref="Tween"/> is a handle on. It serves one tween after another.</summary>
internal sealed class TweenRun
{
    private Motion? motion;
    private Cycle cycle;
    private int cycles;
    private int pass;
    private float time;
    private bool begun;

    public int Number { get; private set; }
    public TweenClock Clock { get; private set; }
    public bool IsPaused { get; set; }
    public Action? OnDone { get; set; }
    public bool IsFree => motion == null;

    public void Start(Motion what, float delay, int passes, Cycle way, Action? done, TweenClock clock)
    {
        motion = what;
        OnDone = done;
        cycle = way;
        cycles = passes is 0 ? 1 : passes;
        pass = 0;
        time = -delay;
        begun = false;
        IsPaused = false;
        Clock = clock;
    }

    public void Step(float delta)
    {
        if (motion == null || IsPaused)
            return;
        if (motion.IsOrphaned)
        {
            End();
            return;
        }
        var number = Number;
        try
        {
            time += delta;
            if (time < 0)
                return;
            if (!begun)
                motion.Begin();
            begun = true;
            // One of no length completes on its first step, and an endless one of no length must not hang the step.
            while (time >= motion.Length)
            {
                Show(motion.Length);
                if (Number != number)
                    return;
                pass++;
                if (cycles > 0 && pass >= cycles)
                {
                    Finish();
                    return;
                }
                time = motion.Length <= 0 ? 0 : time - motion.Length;
                if (cycle == Cycle.Restart && motion is MotionList list)
                    list.Restart();
                if (motion.Length <= 0)
                    return;
            }
            Show(time);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"tween of {motion?.Owner ?? "nobody"}");
            if (Number == number)
                End();
        }
    }

    public void Complete()
    {
        if (!begun)
            motion!.Begin();
        begun = true;
        var number = Number;
        if (cycles > 0)
            pass = cycles - 1;
        Show(motion!.Length);
        if (Number == number)
            Finish();
    }

    /// <summary>Frees this run for the next tween; handles on it read as ended.</summary>
    public void End()
    {
        Number++;
        motion = null;
        OnDone = null;
    }

    private void Show(float at)
    {
        var back = cycle == Cycle.Yoyo && pass % 2 == 1;
        motion!.Seek(back ? motion.Length - at : at, cycle == Cycle.Incremental ? pass : 0);
    }

    private void Finish()
    {
        var done = OnDone;
        End();
        done?.Invoke();
    }
}
