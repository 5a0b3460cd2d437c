/*
 * Lists the two workshops, day for Easy and night for Pro, keyed by ThemeName. Each ends with four
 * robot skins, as many as the most pairs that a level in LogicLinkActivityData asks for at a time.
 */
using Own = Wumbles.Art.Games.LogicLink;

namespace Activities.LogicLink;

public sealed class LinkThemesDataset() : ThemesDataset<LinkThemeName, LinkThemeData>(static theme => theme.ThemeName,
    new(LinkThemeName.Easy, Own.BgWorkshopDay, Own.BeltDay, Own.RailDay, Own.WheelDay, MagnetBoxData.Top(Own.BoxTomato, Own.NeckTomato), MagnetBoxData.Bottom(Own.BoxSky, Own.NeckSky), Direction.Right, Direction.Right, WumbleSkins.FlowerFluff, "Leaf", "Tangerine", "Plum", "Rose"),
    new(LinkThemeName.Pro, Own.BgWorkshopNight, Own.BeltNight, Own.RailNight, Own.WheelNight, MagnetBoxData.Top(Own.BoxTomato, Own.NeckTomato), MagnetBoxData.Bottom(Own.BoxLagoon, Own.NeckLagoon), Direction.Right, Direction.Right, WumbleSkins.OrangeFluff, "Tomato", "Sunny", "Sky", "Rose"))
{
    /// <summary>
    /// LogicLinkActivityManager looks up its theme here.
    /// </summary>
    public static LinkThemesDataset All { get; } = new();
}
