using Own = Wumbles.Art.Games.LogicLink;

namespace Activities.LogicLink;

/// <summary>The workshop by day or by night.</summary>
/// <param name="BottomBox">Those above are red in both.</param>
/// <param name="BottomNeck">In the colour of its box.</param>
/// <param name="RobotSkinPaths">One for each robot of a part.</param>
public sealed record LinkThemeData(
    LinkThemeName ThemeName, DrawingName Workshop, DrawingName Belt, DrawingName Rail, DrawingName Wheel, DrawingName Podium,
    DrawingName BottomBox, DrawingName BottomNeck, Direction TopRowSpawnDirection, Direction BottomRowSpawnDirection, WumbleSkins WumbleSkin, params IReadOnlyList<string> RobotSkinPaths);

public sealed class LinkThemesDataset() : ThemesDataset<LinkThemeName, LinkThemeData>(static theme => theme.ThemeName,
    new(LinkThemeName.Easy, Own.BgWorkshopDay, Own.BeltDay, Own.RailDay, Own.WheelDay, Own.PodiumDay, Own.BoxSky, Own.NeckSky, Direction.Right, Direction.Right, WumbleSkins.FlowerFluff, "Leaf", "Tangerine", "Plum", "Rose"),
    new(LinkThemeName.Pro, Own.BgWorkshopNight, Own.BeltNight, Own.RailNight, Own.WheelNight, Own.PodiumNight, Own.BoxLagoon, Own.NeckLagoon, Direction.Right, Direction.Right, WumbleSkins.OrangeFluff, "Tomato", "Sunny", "Sky", "Rose"))
{
    public static LinkThemesDataset All { get; } = new();
}
