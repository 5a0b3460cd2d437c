namespace Activities.CountingBites;

/// <summary>How many kinds of food lie on the plate, how many of each, and how much alike they look.</summary>
public sealed record CountingBitesDifficultyData : BaseDifficultyData
{
    /// <summary>The least number of kinds, and of pieces of a kind.</summary>
    public required int MinBites { get; init; }

    /// <summary>One more than the most of both.</summary>
    public required int MaxBites { get; init; }

    /// <summary>Keeps the number of kinds apart from that of the pieces: a child can count five of a food before it can tell five foods.</summary>
    public int MinCountOfUniqueIngredient { get; init; } = 1;

    public int MaxCountOfUniqueIngredient { get; init; } = int.MaxValue;

    /// <summary>From 0, any food, to 1, food of exactly the drawn colour.</summary>
    public required float ColorSimilarityThresholdMin { get; init; }

    public required float ColorSimilarityThresholdMax { get; init; }

    /// <summary>Foods that are more alike than this never lie on one plate.</summary>
    public float MostAlike { get; init; } = 1;

    public required IReadOnlyList<Color> Colors { get; init; }

    public Color PickRandomColor() => Session.Current.Random.Pick(Colors);
}
