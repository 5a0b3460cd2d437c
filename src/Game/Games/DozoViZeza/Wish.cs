namespace Activities.DozoViZeza;

/// <summary>What a guest would like, and what is still missing on its plate.</summary>
public sealed class Wish
{
    private const int MoreKinds = 2;
    private const int MostPieces = 10; // as many as can lie on a plate side by side

    private readonly Dictionary<Food, int> neededIngredients = [];
    private readonly List<Food> addedIngredients = [];

    /// <summary>One for each piece, the same foods side by side.</summary>
    public IReadOnlyList<Food> Pieces { get; }

    public Wish(IEnumerable<(Food Food, int Amount)> foods)
    {
        foreach (var (food, amount) in foods)
            neededIngredients[food] = amount;
        Pieces = [.. neededIngredients.SelectMany(entry => Enumerable.Repeat(entry.Key, entry.Value))];
    }

    /// <summary>What is still missing.</summary>
    public IReadOnlyDictionary<Food, int> NeededIngredients => neededIngredients;

    /// <summary>What lies on the plate, in the order in which the child has put it there.</summary>
    public IReadOnlyList<Food> AddedIngredients => addedIngredients;

    public bool IsFulfilled => neededIngredients.Values.All(amount => amount == 0);

    /// <param name="foods">What the bowls hold.</param>
    /// <param name="last">Of the guest before. This one wants something from another bowl, or less where there is no other.</param>
    public static Wish Draw(IReadOnlyList<Food> foods, DozoViZezaDifficultyData level, Random random, Wish? last = null)
    {
        var least = level.MinNumberOfDifferentIngredients;
        var fresh = foods.Where(food => last?.Pieces.Contains(food) != true).ToArray();
        random.Shuffle(fresh);
        var most = Math.Min(foods.Count, least + MoreKinds);
        if (fresh.Length == 0)
            most = Math.Max(least, most - 1);
        var kinds = random.Next(least, most + 1);
        var chosen = foods.ToArray();
        random.Shuffle(chosen);
        chosen = [.. chosen.OrderByDescending(food => food == fresh.FirstOrDefault())]; // the first ones surely come
        var wished = new List<(Food Food, int Amount)>();
        foreach (var (food, amount) in chosen.Zip(level.GenerateRandomNumberOfEachIngredient(kinds, random)))
        {
            if (wished.Count < least || wished.Sum(wish => wish.Amount) + amount <= MostPieces)
                wished.Insert(random.Next(wished.Count + 1), (food, amount));
        }
        return new(wished);
    }

    /// <returns>How many of this food lie on the plate now; 0 if it isn't wanted.</returns>
    public int Add(Food food)
    {
        if (neededIngredients.GetValueOrDefault(food) == 0)
            return 0;
        neededIngredients[food]--;
        addedIngredients.Add(food);
        return addedIngredients.Count(other => other == food);
    }
}
