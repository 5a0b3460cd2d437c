namespace Activities.HappyScales;

public sealed record HappyScalesDifficultyData : BaseDifficultyData
{
    public required int DigitalScaleItemsCount { get; init; }

    /// <summary>What the balance is to weigh; what makes up for it comes on top.</summary>
    public required int BalancingScaleItemsToWeigh { get; init; }

    public required IReadOnlyList<WeighItemType> AvailableItemTypes { get; init; }

    public required int ItemMinWeight { get; init; }

    public required int ItemMaxWeight { get; init; }
}
