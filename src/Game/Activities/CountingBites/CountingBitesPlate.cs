/*
 * Lays out the pieces of several foods on a plate and keeps count of what is left of each.
 * InitializePlate has to run first: it stores the two callbacks, spawns and counts the pieces,
 * picks the first wanted food and scatters them. Each piece is given AttemptConsumeIngredient,
 * which checks it against CurrentChosenIngredient, then either lowers the count and reports
 * success, or cancels and reports failure. CurrentChosenIngredient can be set from outside, and
 * both the check and GetChosenIngredientCount follow it at once.
 */
using Activities.Toolkit;

namespace Activities.CountingBites;

/// <summary>The plate, and how many pieces of each food are left on it.</summary>
public sealed class CountingBitesPlate : Component
{
    private const float LeastDistance = 0.5f;

    /// <summary>
    /// A food that is eaten up keeps its entry at 0, so the lookup in AttemptConsumeIngredient
    /// still finds it.
    /// </summary>
    private readonly Dictionary<IngredientName, int> ingredientsInPlate = [];
    private Action<Ingredient>? onSingleIngredientConsumed;
    private Action<Ingredient>? onSingleIngredientConsumeFailed;

    public required float Radius { get; init; }

    /// <summary>How much wider than high it is seen.</summary>
    public float Width { get; init; } = 1;

    public Func<Node, Ingredient> IngredientPrefab { get; init; } = Ingredient.Add;

    /// <summary>The food that is wanted.</summary>
    public IngredientData? CurrentChosenIngredient { get; set; }

    /// <summary>
    /// Gives 0 without a wanted food, and also for one that never lay on the plate.
    /// </summary>
    public int GetChosenIngredientCount => CurrentChosenIngredient == null ? 0 : ingredientsInPlate.GetValueOrDefault(CurrentChosenIngredient.IngredientName);

    /// <returns>The foods, with the first wanted one on top.</returns>
    public Stack<IngredientData> InitializePlate(IReadOnlyList<IngredientData> ingredients, int minCount, int maxCount, Action<Ingredient> onConsumed, Action<Ingredient> onConsumeFailed)
    {
        onSingleIngredientConsumed = onConsumed;
        onSingleIngredientConsumeFailed = onConsumeFailed;
        var stack = new Stack<IngredientData>();
        List<Ingredient> pieces = [];
        foreach (var ingredient in ingredients)
        {
            stack.Push(ingredient);
            // AddRange runs the lazy SpawnIngredients to its end, so all pieces of this food exist
            // and are counted before Scatter needs their number.
            pieces.AddRange(SpawnIngredients(ingredient, Session.Random.Range(minCount, maxCount)));
        }
        // The last food is also the last one pushed, so it matches the top of the returned stack.
        // An empty list throws here.
        CurrentChosenIngredient = ingredients[^1];
        Scatter(pieces);
        return stack;
    }

    private IEnumerable<Ingredient> SpawnIngredients(IngredientData ingredient, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var piece = IngredientPrefab(Node);
            ingredientsInPlate[ingredient.IngredientName] = ingredientsInPlate.GetValueOrDefault(ingredient.IngredientName) + 1;
            piece.Initialize(ingredient, AttemptConsumeIngredient);
            yield return piece;
        }
    }

    // As far apart as the plate allows: small fingers need room.
    private void Scatter(List<Ingredient> pieces)
    {
        var center = Node.WorldPosition;
        // The spacing shrinks with the root of the number of pieces, as they share an area: Radius
        // 3 with 9 pieces gives 4.35 / 3 = 1.45. With 100 pieces it would be 0.435, so
        // LeastDistance takes over.
        var distance = MathF.Max(LeastDistance, Radius * 1.45f / MathF.Sqrt(pieces.Count));
        ObjectsDistributor.ScatterObjectsInCircle(pieces.Select(piece => piece.Node), center.XY(), Radius, distance);
        foreach (var piece in pieces)
        {
            var place = piece.Node.WorldPosition;
            // The circle is stretched sideways about its centre: with the centre at 2, a piece at
            // 3 and Width 1.5, it lands at 3.5.
            piece.Node.WorldPosition = place with { X = center.X + (place.X - center.X) * Width };
            piece.CacheInitPosition();
            piece.PlaceShadow();
        }
    }

    private void AttemptConsumeIngredient(Ingredient ingredient)
    {
        var name = ingredient.IngredientData!.IngredientName;
        // Without a wanted food no name matches, so each attempt counts as a failure. A wanted
        // food with none left calls neither callback.
        if (name != CurrentChosenIngredient?.IngredientName)
        {
            ingredient.CancelConsuming();
            onSingleIngredientConsumeFailed?.Invoke(ingredient);
        }
        else if (ingredientsInPlate[name] > 0)
        {
            // Counted before it is told, so that whoever asks what is left gets the truth.
            ingredientsInPlate[name]--;
            onSingleIngredientConsumed?.Invoke(ingredient);
        }
    }
}
