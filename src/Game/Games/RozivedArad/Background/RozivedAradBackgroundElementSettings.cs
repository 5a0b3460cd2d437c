namespace Activities.RozivedArad;

/// <param name="Lane">In shares of the view's height. Each has its own, so that nobody flies through another.</param>
/// <param name="Picture">To which a wing is joined.</param>
/// <param name="Tilt">Degrees by which the drawing leans too far to the left.</param>
public sealed record RozivedAradBackgroundElementSettings(RozivedAradBackgroundElementType Type, float Lane, DrawingName Picture, float Size, Vector3 WingJoint, float Tilt = 0)
{
    private const float OutsideOffset = 1.2f;

    /// <summary>Over the ground, in world units a second.</summary>
    public float SpeedMin { get; init; } = 0.6f;

    public float SpeedMax { get; init; } = 1.1f;

    public bool HasLegs => Type != RozivedAradBackgroundElementType.Corn;

    /// <summary>While the scenery moves, it comes towards the plane.</summary>
    public ScreenSpawnBand MovingSpawn => new(ScreenEdge.Right, Lane, Lane, OutsideOffset);

    /// <summary>Otherwise it overtakes the plane.</summary>
    public ScreenSpawnBand IdleSpawn => new(ScreenEdge.Left, Lane, Lane, OutsideOffset);
}
