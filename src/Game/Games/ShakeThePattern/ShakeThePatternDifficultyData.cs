namespace Activities.ShakeThePattern;

/// <param name="HasNeighbours">Some flavours have nearly the same colour.</param>
public sealed record ShakeThePatternDifficultyData(int DrinksCount, bool HasNeighbours = false) : BaseDifficultyData;
