/*
 * Measures how fast a child taps and turns that into a smoothed speed, which listeners receive
 * through an event. Clicks raise a score; each step fades it, maps it onto the range from the
 * slowest to the fastest speed, and lets the current speed glide towards the result. Override mode
 * swaps that target for a fixed one, and being stopped suspends the steps altogether. The speed is
 * pushed, so a listener keeps the last value it was told.
 */
namespace Activities.Toolkit;

/// <summary>Something that can be made to stand still.</summary>
public interface IStoppableClass
{
    bool Stopped { get; set; }
}

/// <summary>Turns how eagerly a child taps into the speed of a game.</summary>
public sealed class AdaptivePaceController : Component, IStoppableClass
{
    private const float Eps = 0.001f;

    private bool stopped;
    private bool overrideActive;
    /// <summary>
    /// Starts at -1, below the usual speeds, so that the first step reports even if the speed has
    /// not moved.
    /// </summary>
    private float lastSentSpeed = -1;
    private float activityScore;
    private float speedValue;
    private float changeVelocity;
    private float speedBeforeOverride;

    /// <summary>Seconds in which eagerness fades to about a third.</summary>
    public float SpeedDecay { get; init; } = 1.8f;

    public float ClickImpulse { get; init; } = 1;

    public float ActivityAtMax { get; init; } = 4;

    public float MoveSpeedMin { get; init; } = 2;

    public float MoveSpeedMax { get; init; } = 6;

    public float OverrideModeSpeed { get; init; } = 10;

    public float OverrideSpeedSmoothChangeTimer { get; init; } = 0.3f;

    public float SpeedChangeSmoothTime { get; init; } = 0.25f;

    public event Action<float>? OnSpeedChanged;

    private float SmoothSpeedTime => overrideActive ? OverrideSpeedSmoothChangeTimer : SpeedChangeSmoothTime;

    /// <summary>
    /// A brisk but not idle start: with the defaults 2 + 0.3 * (6 - 2) = 3.2.
    /// </summary>
    private float StartSpeed => Maths.Lerp(MoveSpeedMin, MoveSpeedMax, 0.3f);

    public bool Stopped
    {
        get => stopped;
        set
        {
            stopped = value;
            if (value)
                activityScore = 0;
            speedValue = value ? 0 : StartSpeed;
            OnSpeedChanged?.Invoke(speedValue);
        }
    }

    public void Init()
    {
        lastSentSpeed = -1;
        speedValue = StartSpeed;
        stopped = false;
    }

    public void RegisterClick()
    {
        if (!overrideActive)
            activityScore += ClickImpulse;
    }

    /// <summary>Pins the speed to the fast one; afterwards it goes on as before.</summary>
    public void SetOverrideMode(bool active)
    {
        // A repeated call must not get past here: a second activation would save the fast speed as
        // the one to go back to.
        if (active == overrideActive)
            return;
        if (active)
            speedBeforeOverride = speedValue;
        else
            speedValue = speedBeforeOverride;
        overrideActive = active;
        changeVelocity = 0;
    }

    protected override void OnStep()
    {
        if (stopped)
            return;
        var target = OverrideModeSpeed;
        // The score neither fades nor grows during an override, so the old eagerness is still
        // there afterwards.
        if (!overrideActive)
        {
            activityScore *= MathF.Exp(-Time.Delta / MathF.Max(SpeedDecay, 0.0001f));
            var eagerness = Math.Clamp(activityScore / MathF.Max(ActivityAtMax, 0.0001f), 0, 1);
            // Smoothstep flattens both ends. One fresh click gives 1 / 4 = 0.25, eased to about
            // 0.156, so the target is about 2.6 and not 3.
            target = Maths.Lerp(MoveSpeedMin, MoveSpeedMax, eagerness * eagerness * (3 - 2 * eagerness));
        }
        speedValue = Maths.SmoothDamp(speedValue, target, ref changeVelocity, SmoothSpeedTime, Time.Delta);
        if (MathF.Abs(speedValue - lastSentSpeed) <= Eps)
            return;
        // Set only when reporting, so changes too small to send add up until together they exceed
        // Eps.
        lastSentSpeed = speedValue;
        OnSpeedChanged?.Invoke(speedValue);
    }
}
