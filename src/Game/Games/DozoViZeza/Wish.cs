namespace Activities.DozoViZeza;

/// <summary>What a guest would like, and what is still missing on its plate.</summary>
public sealed class Wish
{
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

    /// <summary>What the bowls hold for this guest.</summary>
    public IReadOnlyList<Food> Menu { get; private init; } = [];

    /// <summary>What is still missing.</summary>
    public IReadOnlyDictionary<Food, int> NeededIngredients => neededIngredients;

    /// <summary>What lies on the plate, in the order in which the child has put it there.</summary>
    public IReadOnlyList<Food> AddedIngredients => addedIngredients;

    public bool IsFulfilled => neededIngredients.Values.All(amount => amount == 0);

    /// <param name="foods">What the bowls hold.</param>
    /// <param name="amounts">Of its first food, of its second and so on.</param>
    /// <param name="leastKinds">Of food.</param>
    public static Wish Draw(IReadOnlyList<Food> foods, IReadOnlyList<int> amounts, int leastKinds, Random random)
    {
        var kinds = random.Next(leastKinds, foods.Count + 1);
        while (kinds > leastKinds && amounts.Take(kinds).Sum() is var pieces && (pieces > MostPieces || !WishBubble.HasRoomFor(pieces, kinds)))
            kinds--;
        var chosen = foods.ToArray();
        random.Shuffle(chosen); // or it would always be the same bowls
        return new(chosen.Zip(amounts).Take(kinds)) { Menu = foods };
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
