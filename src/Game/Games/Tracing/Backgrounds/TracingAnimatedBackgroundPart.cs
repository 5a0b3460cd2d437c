namespace Activities.Tracing;

/// <summary>A thing that stands still until the place comes alive.</summary>
public sealed class TracingAnimatedBackgroundPart : Component
{
    private const float BeginSeconds = 0.5f;

    private float seconds;

    /// <summary>Gets the seconds since it began, and how much of the movement there is yet, from 0 to 1.</summary>
    public required Action<float, float> Move { get; init; }

    /// <summary>Seconds after the others.</summary>
    public float ActivationDelay { get; init; }

    public bool IsActive { get; private set; }

    /// <param name="skipDelay">It doesn't wait for its turn.</param>
    public void SetActive(bool active, bool skipDelay = false)
    {
        IsActive = active;
        if (skipDelay)
            seconds = MathF.Max(seconds, ActivationDelay);
        if (active)
            return;
        seconds = 0;
        Move(0, 0);
    }

    protected override void OnEnabled() => SetActive(false);

    protected override void OnStep()
    {
        if (!IsActive)
            return;
        seconds += Time.Delta;
        var time = MathF.Max(seconds - ActivationDelay, 0);
        Move(time, Eases.At(Ease.InOutSine, MathF.Min(time / BeginSeconds, 1)));
    }
}
