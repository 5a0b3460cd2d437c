namespace Activities.ShoppingList;

/// <param name="ShoppingListLength">How many different products are wanted.</param>
/// <param name="ItemsNeededMax">Of each; there are two of each. Beginners see one wish at a time: there it is 1.</param>
/// <param name="AlikeEvery">On every such shelf stands only what looks alike; on none if it is 0.</param>
public sealed record ShoppingListDifficultyData(int ShoppingListLength, int ItemsNeededMax, int ShelvesCount, int AlikeEvery = 0) : BaseDifficultyData;
