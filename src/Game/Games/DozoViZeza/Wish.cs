namespace Activities.DozoViZeza;

/// <summary>What a guest would like, and what is still missing on its plate.</summary>
public sealed class Wish
{
    private readonly Dictionary<Food, int> needed = [];
    private readonly Dictionary<Food, int> added = [];

    /// <summary>One for each piece, the same foods side by side.</summary>
    public IReadOnlyList<Food> Pieces { get; }

    public Wish(IEnumerable<(Food Food, int Amount)> foods)
    {
        foreach (var (food, amount) in foods)
            needed[food] = amount;
        Pieces = [.. needed.SelectMany(entry => Enumerable.Repeat(entry.Key, entry.Value))];
    }

    public bool IsFulfilled => needed.Values.All(amount => amount == 0);

    /// <param name="foods">What the bowls hold.</param>
    public static Wish Draw(IReadOnlyList<Food> foods, DozoViZezaDifficultyData level, Random random)
    {
        var kinds = random.Next(level.MinNumberOfDifferentIngredients, Math.Min(foods.Count, level.MinNumberOfDifferentIngredients + 2) + 1);
        var chosen = foods.ToArray();
        random.Shuffle(chosen);
        return new(chosen.Take(kinds).Select(food => (food, random.Next(level.Amounts.Min, level.Amounts.Max + 1))));
    }

    public int StillNeeded(Food food) => needed.GetValueOrDefault(food);

    /// <returns>How many of this food lie on the plate now; 0 if it isn't wanted.</returns>
    public int Add(Food food)
    {
        if (StillNeeded(food) == 0)
            return 0;
        needed[food]--;
        return added[food] = added.GetValueOrDefault(food) + 1;
    }
}
