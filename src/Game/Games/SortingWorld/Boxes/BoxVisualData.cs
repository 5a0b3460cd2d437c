namespace Activities.SortingWorld;

/// <param name="TextColor">Dark enough for words.</param>
/// <param name="Fruit">Of the very colour, on box and toy alike: not every child can tell red from green.</param>
/// <param name="BrightColor">Of the toys themselves.</param>
public sealed record BoxVisualData(ColorName BoxColor, DrawingName BoxSprite, Color TextColor, DrawingName Fruit, Color BrightColor);
