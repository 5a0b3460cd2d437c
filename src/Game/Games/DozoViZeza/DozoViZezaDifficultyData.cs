namespace Activities.DozoViZeza;

/// <param name="NumberOfContainers">Bowls on the counter, and the most kinds of food in a wish.</param>
/// <param name="MaxNumberOfEachIngredient">Pieces of one food, as the least of them included.</param>
public sealed record DozoViZezaDifficultyData(
    int NumberOfContainers,
    int MinNumberOfDifferentIngredients,
    int MinNumberOfEachIngredient,
    int MaxNumberOfEachIngredient,
    int NumberOfWumbles) : BaseDifficultyData
{
    public int[] GenerateRandomNumberOfEachIngredient(int arraySize, Random random)
    {
        var amounts = new int[arraySize];
        for (var i = 0; i < arraySize; i++)
            amounts[i] = random.Next(MinNumberOfEachIngredient, MaxNumberOfEachIngredient + 1);
        return amounts;
    }
}
