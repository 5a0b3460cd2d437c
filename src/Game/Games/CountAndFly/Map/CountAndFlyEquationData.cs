namespace Activities.CountAndFly;

/// <param name="AllowedSteps">How many Wumbles may join at a time.</param>
/// <param name="TargetValues">How many arrive: one of these.</param>
public sealed record CountAndFlyEquationData(IReadOnlyList<int> AllowedSteps, IReadOnlyList<int> TargetValues);
