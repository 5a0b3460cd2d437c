/*
 * Lists the matching sets of guest, arm, plate and background, and draws one at random for a game.
 * Next remembers its last draw in the session and leaves it out of the following one.
 */
using Wumbles;
using Wumbles.Characters;
using static Wumbles.Characters.WumbleSkins;

namespace Activities.CountingBites;

/// <summary>Who eats, and where.</summary>
public sealed record TableSetting(WumbleSkins Guest, DrawingName Arm, DrawingName Plate, DrawingName Background)
{
    private sealed class Memory
    {
        public TableSetting? Latest;
    }

    /// <summary>An arm has the colour of its Wumble.</summary>
    public static IReadOnlyList<TableSetting> All { get; } =
    [
        new(OrangeFluff, Art.Games.ArmTangerine, Art.Games.Plate, Art.Games.BgTable),
        new(CloverFluff, Art.Games.ArmLeaf, Art.Games.PlateRose, Art.Games.BgPicnic),
        new(BowFluff, Art.Games.ArmRose, Art.Games.PlateLeaf, Art.Games.BgTeaTable),
        new(BubbleFluff, Art.Games.ArmSky, Art.Games.Plate, Art.Games.BgPicnic),
        new(LightningFluff, Art.Games.ArmPlum, Art.Games.PlateLeaf, Art.Games.BgTable),
        new(CookieFluff, Art.Games.ArmHoney, Art.Games.PlateRose, Art.Games.BgTeaTable),
    ];

    /// <summary>Another one than the last time.</summary>
    public static TableSetting Next()
    {
        var memory = Session.Current.Get<Memory>();
        // At first Latest is null and all six settings compete; after that five do. The filtered
        // list is complete before Latest is overwritten, so the comparison uses the previous draw.
        return memory.Latest = Session.Current.Random.Pick([.. All.Where(setting => setting != memory.Latest)]);
    }
}
