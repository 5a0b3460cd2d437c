namespace Activities.DozoViZeza;

/// <param name="NumberOfContainers">Bowls on the counter, and the most kinds of food in a wish.</param>
/// <param name="Amounts">How many of one food, both ends included.</param>
public sealed record DozoViZezaDifficultyData(int NumberOfContainers, int MinNumberOfDifferentIngredients, (int Min, int Max) Amounts, int NumberOfWumbles) : BaseDifficultyData;
