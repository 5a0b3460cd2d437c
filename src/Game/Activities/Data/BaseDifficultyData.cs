namespace Activities;

/// <summary>One step of difficulty. Each game adds its own settings.</summary>
public record BaseDifficultyData
{
    public DifficultyRating DifficultyRating { get; init; }

    /// <summary>The level from which this step applies.</summary>
    public int CompletedLevelsThreshold { get; init; }
}
