namespace Activities.HappyScales;

/// <param name="ChanceWeight">How often this kind comes, compared with the others.</param>
public readonly record struct WeighItemType(WeighItemName WeighItemName, int ChanceWeight);
