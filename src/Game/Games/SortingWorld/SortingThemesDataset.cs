using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

public sealed class SortingThemesDataset() : ThemesDataset<SortingThemeName, SortingThemeData>(static theme => theme.ThemeName,
    new(SortingThemeName.Park, BgPark, PairLinePark, "Beach", WumbleSkins.SunnyBear, WumbleAttachmentsGroupName.TrainDriver, WumbleSkins.OrangeFluff, SortType.Color, SortType.Shape, SortType.Size),
    new(SortingThemeName.Room, BgRoom, PairLineRoom, "Seesaw", WumbleSkins.CloverFluff, WumbleAttachmentsGroupName.None, WumbleSkins.SunnyBear, SortType.Shape, SortType.Color, SortType.Size),
    new(SortingThemeName.Space, BgSpace, PairLineSpace, "Stars", WumbleSkins.BubbleFluff, WumbleAttachmentsGroupName.None, default, SortType.Size, SortType.Color, SortType.Shape))
{
    public static SortingThemesDataset All { get; } = new();
}
