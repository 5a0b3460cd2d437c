namespace Activities;

/// <summary>The steps of difficulty of one activity, in any order.</summary>
public class BaseDifficultyDataset(params IReadOnlyList<BaseDifficultyData> difficultyData)
{
    public IReadOnlyList<BaseDifficultyData> DifficultyData => difficultyData;

    /// <summary>The step with the highest threshold that the level has reached; the first of equals.</summary>
    public BaseDifficultyData? GetDifficulty(int currentLevel)
    {
        if (difficultyData.Count == 0)
        {
            Log.Error("No difficulty settings found.");
            return null;
        }
        BaseDifficultyData? best = null;
        foreach (var step in difficultyData)
        {
            if (step.CompletedLevelsThreshold <= currentLevel && (best == null || step.CompletedLevelsThreshold > best.CompletedLevelsThreshold))
                best = step;
        }
        if (best != null)
            return best;
        Log.Error($"Difficulty settings not found for level: {currentLevel} | returning last difficulty data.");
        return difficultyData[^1];
    }
}
