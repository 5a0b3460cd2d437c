/*
 * Holds one fixed row for each type of flyer, read when the drawings are built and again when one
 * is chosen.
 */
namespace Activities.RozivedArad;

/// <summary>Who flies past.</summary>
public static class RozivedAradBackgroundElementSettingsDataset
{
    /// <summary>
    /// The order is shared with each flyer's Looks, which are built from this list and matched by
    /// index.
    /// </summary>
    public static IReadOnlyList<RozivedAradBackgroundElementSettings> ElementSettings { get; } =
    [
        new(RozivedAradBackgroundElementType.Corn, Lane: 0.62f, Art.Foods.Corn, Size: 0.56f, WingJoint: new(-0.14f, 0.02f, 0), Tilt: 34),
        new(RozivedAradBackgroundElementType.Goose, Lane: 0.84f /* above the white clouds */, Art.Games.RozivedArad.FlyerGoose, Size: 0.52f, WingJoint: new(-0.3f, -0.16f, 0)),
        new(RozivedAradBackgroundElementType.Piggy, Lane: 0.31f /* below the plane */, Art.Games.RozivedArad.FlyerPiggy, Size: 0.5f, WingJoint: new(-0.08f, 0.2f, 0)),
    ];

    /// <summary>
    /// Throws if a type has no row, so a new type needs one here.
    /// </summary>
    public static RozivedAradBackgroundElementSettings GetSettingsByType(RozivedAradBackgroundElementType type) => ElementSettings.First(settings => settings.Type == type);
}
