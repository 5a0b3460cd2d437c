/*
 * Holds the fixed combinations of guest, plate and background that a table can be set with.
 */
using static Wumbles.Characters.WumbleSkins;

namespace Activities.CountingBites;

/// <summary>Who eats, and where.</summary>
public sealed record TableSetting(WumbleSkins Guest, DrawingName Plate, DrawingName Background)
{
    /// <summary>
    /// Built once, when the type is first used. No guest comes twice; plates and backgrounds do,
    /// but not in the same pair.
    /// </summary>
    public static IReadOnlyList<TableSetting> All { get; } =
    [
        new(OrangeFluff, Art.Games.CountingBites.Plate, Art.Games.CountingBites.BgTable),
        new(CloverFluff, Art.Games.CountingBites.PlateRose, Art.Games.CountingBites.BgPicnic),
        new(BowFluff, Art.Games.CountingBites.PlateLeaf, Art.Games.CountingBites.BgTeaTable),
        new(BubbleFluff, Art.Games.CountingBites.Plate, Art.Games.CountingBites.BgPicnic),
        new(LightningFluff, Art.Games.CountingBites.PlateLeaf, Art.Games.CountingBites.BgTable),
        new(CookieFluff, Art.Games.CountingBites.PlateRose, Art.Games.CountingBites.BgTeaTable),
    ];
}
