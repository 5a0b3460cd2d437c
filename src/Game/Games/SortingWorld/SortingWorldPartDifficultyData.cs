namespace Activities.SortingWorld;

/// <param name="DistinctColors">How many there are; 0 for any. The same with shapes.</param>
/// <param name="SizeVariants">Two or none. With them the toys come as twins.</param>
public sealed record SortingWorldPartDifficultyData(SortType SortType, int ItemsToSortCount, int DistinctColors, int DistinctShapes, int SizeVariants = 0);
