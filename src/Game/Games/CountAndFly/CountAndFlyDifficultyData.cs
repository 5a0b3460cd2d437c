namespace Activities.CountAndFly;

public sealed record CountAndFlyDifficultyData(CountAndFlyEquationData EquationData) : BaseDifficultyData;
