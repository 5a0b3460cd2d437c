namespace Activities.HappyScales;

/// <param name="Items">In the order in which they were made.</param>
public sealed record ScaleItems(IReadOnlyList<WeighItem> Items, int ScaleTargetWeight);
