namespace Activities.RozivedArad;

public enum RozivedAradBackgroundElementType
{
    Corn = 0,
    Goose = 1,
    Piggy = 2,
}

/// <param name="Lane">In shares of the view's height. Each has its own, so that nobody flies through another.</param>
/// <param name="Picture">To which a wing is joined.</param>
/// <param name="Tilt">Degrees by which the drawing leans too far to the left.</param>
/// <param name="Footing">How far its lowest point is from its middle.</param>
/// <param name="Call">Heard when it is glad. Corn has none.</param>
public sealed record RozivedAradBackgroundElementSettings(RozivedAradBackgroundElementType Type, float Lane, DrawingName Picture, float Size, Vector3 WingJoint, float Footing, float Tilt = 0, string? Call = null)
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

/// <summary>Who flies past, and watches when the big egg opens.</summary>
public static class RozivedAradBackgroundElementSettingsDataset
{
    public static IReadOnlyList<RozivedAradBackgroundElementSettings> ElementSettings { get; } =
    [
        new(RozivedAradBackgroundElementType.Corn, Lane: 0.62f, Art.Foods.Corn, Size: 0.56f, WingJoint: new(-0.14f, 0.02f, 0), Footing: 0.5f, Tilt: 34),
        new(RozivedAradBackgroundElementType.Goose, Lane: 0.84f /* above the white clouds */, Art.Games.RozivedArad.FlyerGoose, Size: 0.52f, WingJoint: new(-0.3f, -0.16f, 0), Footing: 0.42f, Call: "Honk"),
        new(RozivedAradBackgroundElementType.Piggy, Lane: 0.31f /* below the plane */, Art.Games.RozivedArad.FlyerPiggy, Size: 0.5f, WingJoint: new(-0.08f, 0.2f, 0), Footing: 0.56f, Call: "Oink"),
    ];

    public static RozivedAradBackgroundElementSettings GetSettingsByType(RozivedAradBackgroundElementType type) => ElementSettings.First(settings => settings.Type == type);
}
