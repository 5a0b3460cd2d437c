namespace Activities.CountAndFly;

/// <param name="AllowedSteps">How many Wumbles may join at a time.</param>
/// <param name="TargetValues">How many arrive: one of these.</param>
public sealed record CountAndFlyEquationData(IReadOnlyList<int> AllowedSteps, IReadOnlyList<int> TargetValues)
{
    /// <summary>How many join the first one at least: who is far on shall not begin with 1 + 1.</summary>
    public int FewestAtFirst { get; init; } = 1;
}
