namespace Activities.CountingBites;

/// <summary>How many kinds of food lie on the plate, how many of each, and how much alike they look.</summary>
public sealed record CountingBitesDifficultyData : BaseDifficultyData
{
    /// <summary>The least number of kinds, and of pieces of a kind.</summary>
    public required int MinBites { get; init; }

    /// <summary>One more than the most of both.</summary>
    public required int MaxBites { get; init; }

    /// <summary>From 0, any food, to 1, food of exactly the drawn colour.</summary>
    public required float ColorSimilarityThresholdMin { get; init; }

    public required float ColorSimilarityThresholdMax { get; init; }

    public required IReadOnlyList<Color> Colors { get; init; }

    public Color PickRandomColor() => Session.Current.Random.Pick(Colors);
}
