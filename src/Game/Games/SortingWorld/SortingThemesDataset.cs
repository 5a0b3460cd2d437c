/*
 * Holds the fixed look, music and three sorting rounds of each theme, found by its
 * SortingThemeName. The activity data, the manager and the scene read the same shared instance.
 */
using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

/// <summary>
/// In each round the item count is a multiple of the variants that are sorted by: 8 toys of 4
/// colours make 2 per colour, 6 toys of 2 sizes make 3 per size.
/// </summary>
public sealed class SortingThemesDataset() : ThemesDataset<SortingThemeName, SortingThemeData>(static theme => theme.ThemeName,
    new(SortingThemeName.Park, BgPark, PairLinePark, "Beach", WumbleSkins.SunnyBear, WumbleAttachmentsGroupName.TrainDriver, WumbleSkins.OrangeFluff,
        new(SortType.Color, 6, DistinctColors: 3, DistinctShapes: 2), new(SortType.Shape, 6, DistinctColors: 2, DistinctShapes: 3), new(SortType.Size, 6, DistinctColors: 3, DistinctShapes: 3, SizeVariants: 2)),
    new(SortingThemeName.Room, BgRoom, PairLineRoom, "Seesaw", WumbleSkins.CloverFluff, WumbleAttachmentsGroupName.None, WumbleSkins.SunnyBear,
        new(SortType.Shape, 4, DistinctColors: 3, DistinctShapes: 2), new(SortType.Color, 6, DistinctColors: 3, DistinctShapes: 2), new(SortType.Size, 4, DistinctColors: 2, DistinctShapes: 2, SizeVariants: 2)),
    new(SortingThemeName.Space, BgSpace, PairLineSpace, "Stars", WumbleSkins.BubbleFluff, WumbleAttachmentsGroupName.None, default,
        new(SortType.Size, 6, DistinctColors: 3, DistinctShapes: 3, SizeVariants: 2), new(SortType.Color, 8, DistinctColors: 4, DistinctShapes: 3), new(SortType.Shape, 8, DistinctColors: 3, DistinctShapes: 4)))
{
    public static SortingThemesDataset All { get; } = new();
}
