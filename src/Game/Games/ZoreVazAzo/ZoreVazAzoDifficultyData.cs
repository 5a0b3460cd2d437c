namespace Activities.ZoreVazAzo;

/// <param name="DisplayFullCode">The whole code is shown first and then hidden; otherwise one colour after the other.</param>
public sealed record ZoreVazAzoDifficultyData(int ItemsToScanCount, int CodeLength, bool UseShapes, bool DisplayFullCode) : BaseDifficultyData
{
    /// <summary>For children who have paid many times.</summary>
    public bool HasLongCode => CodeLength > 3;
}
