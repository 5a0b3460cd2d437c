namespace Activities.CountAndFly;

/// <summary>How Wumbles jump from one thing to another. Seconds and world units.</summary>
public sealed record JumpAnimationSettings
{
    public float BaseDuration { get; init; } = 0.5f;

    /// <summary>Seconds for each unit of the way.</summary>
    public float DistanceFactor { get; init; } = 0.02f;

    public float MaxDuration { get; init; } = 0.75f;

    public float DurationJitter { get; init; } = 0.01f;

    /// <summary>From one Wumble to the next.</summary>
    public float BaseStagger { get; init; } = 0.12f;

    public float ExtraJitter { get; init; } = 0.02f;

    public float MinDelay { get; init; }

    /// <summary>How high the arc is for short jumps and for far ones.</summary>
    public float JumpMin { get; init; } = 1.3f;

    public float JumpMax { get; init; } = 2.2f;

    public float ExpectedMaxDistance { get; init; } = 12;

    /// <summary>The power by which the arc grows with the way.</summary>
    public float HeightCurve { get; init; } = 2;

    /// <summary>The share of the time that it rises.</summary>
    public float UpRatio { get; init; } = 0.55f;

    /// <summary>The same for a target that lies higher.</summary>
    public float AscentUpRatio { get; init; } = 0.55f;

    /// <summary>At least so far above a target that lies higher.</summary>
    public float AscentOvershootHeight { get; init; } = 0.7f;

    /// <summary>Who finds no seat looks at so many places and takes the best.</summary>
    public int CandidatesPerPick { get; init; } = 6;

    /// <summary>How far apart Wumbles without a seat like to be.</summary>
    public float TargetXSpacing { get; init; } = 0.8f;

    /// <summary>The share of that which is left in a crowd.</summary>
    public float CrowdMinFactor { get; init; } = 0.25f;

    /// <summary>The higher, the less it matters who stands farther off.</summary>
    public float SoftPenaltyPower { get; init; } = 3;
}
