/*
 * Lists the five worlds and hands them to the base class, along with the function that takes
 * ThemeName as an entry's key. What an entry leaves out keeps the default of JumperThemeData, such
 * as three cloud drawings, leaf arrows and no hat or mask. The second argument and
 * CloudDrawingsCount become parts of drawing names: "plains" with 4 asks for cloud-plains-1 to
 * cloud-plains-4, so neither can change unless the drawings do.
 */
namespace Activities.JumpAndSpell;

/// <summary>The worlds in which letters fly up.</summary>
public sealed class JumperThemesDataset() : ThemesDataset<ThemeType, JumperThemeData>(static theme => theme.ThemeName,
    new(ThemeType.Plains, "plains", Palette.Tomato, WumbleSkins.OrangeFluff)
    {
        Arrows = Art.Ui.RoundTangerine,
        CloudDrawingsCount = 4,
        GroundAmbience = "Spring",
        SkyAmbience = "PlainsSky",
        SkyColor = Color.Hex("#8ACDFA"),
    },
    new(ThemeType.Desert, "desert", Palette.Plum, WumbleSkins.CloverFluff)
    {
        Hat = Art.Games.JumpAndSpell.HatDesert,
        CloudDrawingsCount = 4,
        GroundAmbience = "SandHill",
        SkyAmbience = "DesertSky",
        SkyColor = Color.Hex("#7FCDDD"),
    },
    new(ThemeType.LushHills, "lush-hills", Palette.Tangerine, WumbleSkins.SakuraFluff)
    {
        Hat = Art.Games.JumpAndSpell.HatLushHills,
        Arrows = Art.Ui.RoundTangerine,
        GroundAmbience = "GrassHill",
        SkyAmbience = "LushHillsSky",
        SkyColor = Color.Hex("#A6E1C8"),
    },
    new(ThemeType.Underwater, "underwater", Palette.Tomato, WumbleSkins.SunnyBear)
    {
        Hat = Art.Games.JumpAndSpell.SnorkelUnderwater,
        Mask = Art.Games.JumpAndSpell.MaskUnderwater,
        GroundAmbience = "UnderwaterGround",
        SkyAmbience = "Underwater",
        SkyColor = Color.Hex("#97E0F6"),
    },
    new(ThemeType.Space, "space", Palette.SunnyShade, WumbleSkins.BubbleFluff)
    {
        GroundAmbience = "SpaceGround",
        SkyAmbience = "Space",
        SkyColor = Color.Hex("#262263"),
    })
{
    // Built once by the static initialiser, then shared.
    public static JumperThemesDataset All { get; } = new();
}
