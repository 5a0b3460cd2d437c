namespace Activities.CountAndFly;

/// <summary>
/// Makes the sums of a flight and the world that it leads through. The first sum is 1 and some more; each later one adds to
/// the result of the one before, and the last one ends at the target.
/// </summary>
public sealed partial class CountAndFlyMapGenerator : Component
{
    private const float DistanceBetweenEquations = 16; // so far that even high windows see only one
    private const int MaxEquationGenerationLength = 5000;
    private const int MinSteps = 4;
    private const int MaxSteps = 6;

    private IReadOnlyList<Vector3> equationObjectPositions = [];

    public required IReadOnlyList<CountAndFlyEquation> EquationPath { get; init; }

    /// <summary>As many arrive at the goal.</summary>
    public int SelectedTargetValue => EquationPath[^1].Result;

    /// <summary>In which all answers lie.</summary>
    public (int Lowest, int Highest) ValidNumberRanges => (1, SelectedTargetValue);

    /// <returns>The place of each sum, and at the end that of the goal.</returns>
    public IReadOnlyList<Vector3> GetEquationObjectPositions() => equationObjectPositions;

    public static IReadOnlyList<CountAndFlyEquation> GetEquationPath(CountAndFlyEquationData data, Random random)
    {
        for (var attempt = 0; attempt < MaxEquationGenerationLength; attempt++)
        {
            if (TryGenerateEquationPath(data, MinSteps, MaxSteps, random) is { } path)
                return path;
        }
        throw new InvalidOperationException($"No {MinSteps} to {MaxSteps} sums lead from 1 to {string.Join(" or ", data.TargetValues)} by steps of {string.Join(", ", data.AllowedSteps)}.");
    }

    /// <returns>Null if it would be too short or too long.</returns>
    public static IReadOnlyList<CountAndFlyEquation>? TryGenerateEquationPath(CountAndFlyEquationData data, int minSteps, int maxSteps, Random random)
    {
        var target = random.Pick(data.TargetValues);
        List<CountAndFlyEquation> path = [];
        for (var current = 1; current < target;)
        {
            if (path.Count == maxSteps)
                return null;
            var step = Math.Min(random.Pick(data.AllowedSteps), target - current); // at last only those join who are still missing
            path.Add(path.Count == 0 ? new(1, step, 1 + step) : new(step, current, current + step));
            current += step;
        }
        return path.Count >= minSteps ? path : null;
    }

    private void TryCalculateEquationObjectPositions() =>
        equationObjectPositions = [.. Enumerable.Range(0, EquationPath.Count + 1).Select(static row => new Vector3(0, row * DistanceBetweenEquations, 0))];
}
