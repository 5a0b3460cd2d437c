namespace Activities.CountAndFly;

/// <param name="AllowedSteps">How many Wumbles may join at a time.</param>
/// <param name="TargetValues">How many arrive: one of these.</param>
public sealed record CountAndFlyEquationData(IReadOnlyList<int> AllowedSteps, IReadOnlyList<int> TargetValues)
{
    /// <summary>How many may join the first one: who is far on shall not begin with 1 + 1, and by twos one gets to ten only from two.</summary>
    public IReadOnlyList<int> AtFirst { get; init; } = AllowedSteps;
}
