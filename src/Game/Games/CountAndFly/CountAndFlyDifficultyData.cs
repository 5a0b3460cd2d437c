namespace Activities.CountAndFly;

/// <param name="HasNearAnswers">Wrong numbers lie near the right one.</param>
public sealed record CountAndFlyDifficultyData(CountAndFlyEquationData EquationData, bool HasNearAnswers = false) : BaseDifficultyData;
