namespace Activities.VadoZurez;

/// <param name="BranchLegs">How often a side way turns, and one more.</param>
/// <param name="HasPlainShapes">The places of the character show only how its parts are cut.</param>
public sealed record VadoZurezDifficultyData(int NumberOfBranches, int MazeWidth, int BranchLegs, int LegLength, bool HasPlainShapes = false) : BaseDifficultyData;
