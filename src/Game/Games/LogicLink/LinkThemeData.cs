namespace Activities.LogicLink;

/// <summary>The workshop by day or by night.</summary>
/// <param name="RobotSkinPaths">One for each robot of a part.</param>
public sealed record LinkThemeData(
    LinkThemeName ThemeName, DrawingName Workshop, DrawingName Belt, DrawingName Rail, DrawingName Wheel,
    MagnetBoxData TopBox, MagnetBoxData BottomBox, Direction TopRowSpawnDirection, Direction BottomRowSpawnDirection, WumbleSkins WumbleSkin, params IReadOnlyList<string> RobotSkinPaths);
