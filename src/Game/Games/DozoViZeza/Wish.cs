namespace Activities.DozoViZeza;

/// <summary>What a guest would like, and what is still missing on its plate.</summary>
public sealed class Wish
{
    private const int MoreKinds = 2;
    private const int MostPieces = 12; // more would only take longer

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
        var least = level.MinNumberOfDifferentIngredients;
        var kinds = random.Next(least, Math.Min(foods.Count, least + MoreKinds) + 1);
        var chosen = foods.ToArray();
        random.Shuffle(chosen);
        var wished = new List<(Food Food, int Amount)>();
        foreach (var food in chosen.Take(kinds))
        {
            var amount = random.Next(level.Amounts.Min, level.Amounts.Max + 1);
            if (wished.Count < least || wished.Sum(wish => wish.Amount) + amount <= MostPieces)
                wished.Add((food, amount));
        }
        return new(wished);
    }

    public int StillNeeded(Food food) => needed.GetValueOrDefault(food);

    public int Added(Food food) => added.GetValueOrDefault(food);

    /// <returns>How many of this food lie on the plate now; 0 if it isn't wanted.</returns>
    public int Add(Food food)
    {
        if (StillNeeded(food) == 0)
            return 0;
        needed[food]--;
        return added[food] = Added(food) + 1;
    }
}
