/*
 * Holds the number of drinks in a round, which also sets how many different guests the scene
 * draws.
 */
namespace Activities.ShakeThePattern;

public sealed record ShakeThePatternDifficultyData(int DrinksCount) : BaseDifficultyData;
