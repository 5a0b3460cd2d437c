namespace Activities.RozivedArad;

/// <summary>Bobs its object up and down like something that flaps to stay in the air.</summary>
public sealed class FlappingFloatingMover : Component
{
    private float baselineY;
    private float bobPhaseOffsetTime;
    private float flapCycleTimer;
    private float verticalVelocity;
    private float flapHeightOffset;
    private bool hasFlappedThisCycle;

    /// <summary>For a piece of something that moves itself. Otherwise it keeps its height in the world.</summary>
    public bool UseLocalSpaceY { get; init; }

    public float BobbingAmplitude { get; init; } = 0.375f;

    /// <summary>Waves a second.</summary>
    public float BobbingFrequency { get; init; } = 0.25f;

    public float FlapInterval { get; init; } = 0.5f;

    /// <summary>Seconds from an interval's beginning.</summary>
    public float FlapDelayInCycle { get; init; }

    public float BaseFlapImpulse { get; init; } = 1;

    /// <summary>It flaps harder while it sinks.</summary>
    public float FallingFlapImpulseMultiplier { get; init; } = 1.4f;

    public float RaisingFlapImpulseMultiplier { get; init; } = 0.7f;

    public float FollowStiffness { get; init; } = 6;

    public float VelocityDamping { get; init; } = 4;

    public float MaxVerticalSpeed { get; init; } = 3;

    public float FlapOffsetFadeSpeed { get; init; } = 3;

    /// <summary>So that two of them don't bob as one.</summary>
    public bool RandomizeStartPhase { get; init; } = true;

    private float Y
    {
        get => UseLocalSpaceY ? Node.Y : Node.WorldPosition.Y;
        set
        {
            if (UseLocalSpaceY)
                Node.Y = value;
            else
                Node.WorldPosition = Node.WorldPosition with { Y = value };
        }
    }

    protected override void OnCreated()
    {
        baselineY = Y;
        if (RandomizeStartPhase)
            bobPhaseOffsetTime = Session.Random.Range(0f, 100f);
    }

    protected override void OnEnabled()
    {
        verticalVelocity = flapCycleTimer = 0;
        hasFlappedThisCycle = false;
    }

    protected override void OnStep()
    {
        var target = baselineY + BobbingAmplitude * MathF.Sin(MathF.Tau * BobbingFrequency * (Time.Sway + bobPhaseOffsetTime)) + flapHeightOffset;
        flapCycleTimer += Time.Delta;
        if (!hasFlappedThisCycle && flapCycleTimer >= MathF.Min(FlapDelayInCycle, FlapInterval))
        {
            hasFlappedThisCycle = true;
            flapHeightOffset = BaseFlapImpulse * (verticalVelocity < 0 ? FallingFlapImpulseMultiplier : verticalVelocity > 0 ? RaisingFlapImpulseMultiplier : 1);
        }
        if (flapCycleTimer >= FlapInterval)
        {
            flapCycleTimer -= FlapInterval;
            hasFlappedThisCycle = false;
        }
        flapHeightOffset = MathF.Max(flapHeightOffset - FlapOffsetFadeSpeed * Time.Delta, 0);
        verticalVelocity = (verticalVelocity + (target - Y) * FollowStiffness * Time.Delta) * MathF.Exp(-VelocityDamping * Time.Delta);
        verticalVelocity = Math.Clamp(verticalVelocity, -MaxVerticalSpeed, MaxVerticalSpeed);
        Y += verticalVelocity * Time.Delta;
    }
}
