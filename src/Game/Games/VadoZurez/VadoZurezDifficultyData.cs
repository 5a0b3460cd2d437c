namespace Activities.VadoZurez;

/// <param name="BranchLegs">How often a side way turns, and one more.</param>
public sealed record VadoZurezDifficultyData(int NumberOfBranches, int MazeWidth, int BranchLegs, int LegLength) : BaseDifficultyData;
