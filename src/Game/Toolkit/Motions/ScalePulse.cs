namespace Utility;

/// <summary>Lets its object breathe in size.</summary>
public sealed class ScalePulse : Component
{
    private Vector3 originalScale;
    private float randomDelay;
    private float speedRandomValue;
    private bool scalingStarted;

    public float ScaleAmplitude { get; init; } = 0.2f;

    public float PulseSpeed { get; init; } = 2;

    public float PulseSpeedRandomness { get; init; } = 0.2f;

    public bool SelfStart { get; init; } = true;

    protected override void OnStarted()
    {
        if (SelfStart)
            StartPulsing();
    }

    public void StartPulsing()
    {
        if (scalingStarted)
            return;
        scalingStarted = true;
        originalScale = Node.Scale;
        randomDelay = Session.Random.Range(0f, 1f);
        speedRandomValue = PulseSpeed + Session.Random.Range(-PulseSpeedRandomness, PulseSpeedRandomness);
    }

    public void StopPulsing() => scalingStarted = false;

    public void ResetSavedScale() => Node.Scale = Vector3.One;

    protected override void OnStep()
    {
        // The random speed holds the common one already, which so counts twice: all pulses were tuned by eye to that.
        if (scalingStarted)
            Node.Scale = originalScale * (1 + ScaleAmplitude * MathF.Sin(randomDelay + Time.Sway * (PulseSpeed + speedRandomValue)));
    }
}
