namespace Utility;

public enum ElementState
{
    Stopped = 0,
    Waiting = 1,
    Running = 2,
}

/// <summary>One movement of a scene's opening: waits its time, then follows a curve.</summary>
public abstract class IntroSequenceElementBase : Component
{
    private ElementState state;
    private float timeFromStart;

    public Easing Curve { get; init; } = Ease.InOutSine;

    /// <summary>Seconds to wait.</summary>
    public float BeginTime { get; init; }

    public float Duration { get; init; } = 1;

    public bool DisableOnComplete { get; init; } = true;

    public event Action<IntroSequenceElementBase>? OnComplete;

    public abstract void Initialize();

    /// <param name="value">The curve's height.</param>
    protected abstract void StepAction(float value);

    public virtual void Begin(Action<IntroSequenceElementBase>? onComplete)
    {
        OnComplete = onComplete;
        // A finished one was switched off and still holds its old time.
        IsEnabled = true;
        timeFromStart = 0;
        state = ElementState.Waiting;
        StepAction(0);
    }

    protected virtual void Complete()
    {
        state = ElementState.Stopped;
        IsEnabled = !DisableOnComplete;
        OnComplete?.Invoke(this); // last, as it may begin anew
    }

    protected override void OnStep()
    {
        if (state == ElementState.Stopped)
            return;
        timeFromStart += Time.Delta;
        if (state == ElementState.Waiting)
        {
            if (timeFromStart < BeginTime)
                return;
            state = ElementState.Running;
            timeFromStart = 0;
            return;
        }
        StepAction(Curve.At(MathF.Min(timeFromStart / MathF.Max(Duration, 1e-5f), 1)));
        if (timeFromStart >= Duration)
            Complete();
    }
}
