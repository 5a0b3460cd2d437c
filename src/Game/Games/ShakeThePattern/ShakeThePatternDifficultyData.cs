namespace Activities.ShakeThePattern;

/// <param name="DifficultyLevel">That of the first drink; each later one goes a step further.</param>
/// <param name="HasNeighbours">Two machines hold nearly the same colour.</param>
public sealed record ShakeThePatternDifficultyData(int DifficultyLevel, int DrinksCount, bool HasNeighbours = false) : BaseDifficultyData;
