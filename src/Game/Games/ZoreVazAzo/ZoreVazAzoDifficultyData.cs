namespace Activities.ZoreVazAzo;

/// <param name="UseShapes">Whether the narrator names shapes, too. They are seen in any case: not every child tells red from green.</param>
/// <param name="DisplayFullCode">The whole code is shown first and then hidden; otherwise one colour after the other.</param>
public sealed record ZoreVazAzoDifficultyData(int ItemsToScanCount, int CodeLength, bool UseShapes, bool DisplayFullCode) : BaseDifficultyData
{
    /// <summary>For children who have paid many times.</summary>
    public bool HasLongCode => CodeLength > 3;
}
