using Activities.Toolkit;

namespace Activities.CountingBites;

/// <summary>The plate, and how many pieces of each food are left on it.</summary>
public sealed class CountingBitesPlate : Component
{
    private const float LeastDistance = 0.5f;
    private const float GoodDistance = 1.7f;
    private const float CoveringDistance = 1.1f;
    private const int RoomFor = 10; // pieces of usual size
    private const float Biggest = 1.3f;
    private const float WidestApart = 1.4f;
    private const int Tries = 8;
    private const float SmallSize = 0.8f;
    private const float RoomAtRim = 0.7f; // that larger pieces need
    private const float Rim = 1.1f; // in radii: further out a piece would lie on it

    private readonly Dictionary<IngredientName, int> ingredientsInPlate = [];

    public required float Radius { get; init; }

    /// <summary>How much wider than high it is seen.</summary>
    public float Width { get; init; } = 1;

    /// <summary>In the world: a piece that is pulled here is given to the Wumble.</summary>
    public Rect FeedingArea { get; init; }

    public Func<Node, Ingredient> IngredientPrefab { get; init; } = Ingredient.Add;

    /// <summary>The food that is wanted.</summary>
    public IngredientData? CurrentChosenIngredient { get; set; }

    /// <summary>A wanted piece was touched: it is no longer counted, and can be eaten.</summary>
    public event Action<Ingredient>? OnSingleIngredientConsumed;

    /// <summary>Another food is wanted.</summary>
    public event Action<Ingredient>? OnSingleIngredientConsumeFailed;

    public int GetChosenIngredientCount => CurrentChosenIngredient == null ? 0 : ingredientsInPlate.GetValueOrDefault(CurrentChosenIngredient.IngredientName);

    private Vector2 Radii => new(Radius * Width, Radius);

    /// <returns>The foods, with the first wanted one on top.</returns>
    public Stack<IngredientData> InitializePlate(IReadOnlyList<IngredientData> ingredients, int minCount, int maxCount, Action<Ingredient> onSingleIngredientConsumed, Action<Ingredient> onSingleIngredientConsumeFailed)
    {
        OnSingleIngredientConsumed = onSingleIngredientConsumed;
        OnSingleIngredientConsumeFailed = onSingleIngredientConsumeFailed;
        var stack = new Stack<IngredientData>();
        List<Ingredient> pieces = [];
        foreach (var ingredient in ingredients)
        {
            stack.Push(ingredient);
            pieces.AddRange(SpawnIngredients(ingredient, Session.Random.Range(minCount, maxCount)));
        }
        CurrentChosenIngredient = ingredients[^1];
        var room = MathF.Sqrt((float)RoomFor / pieces.Count);
        var size = MathF.Min(Biggest, room);
        foreach (var piece in pieces)
            piece.Node.Scale = piece.InitScale = new(size);
        Scatter(pieces, GoodDistance * MathF.Min(room, WidestApart), Radii - new Vector2(MathF.Max(size - SmallSize, 0) * RoomAtRim));
        return stack;
    }

    private IEnumerable<Ingredient> SpawnIngredients(IngredientData ingredient, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var piece = IngredientPrefab(Node);
            ingredientsInPlate[ingredient.IngredientName] = ingredientsInPlate.GetValueOrDefault(ingredient.IngredientName) + 1;
            piece.Initialize(ingredient, MayStay, FeedingArea);
            piece.OnConsumeAttempt += AttemptConsumeIngredient;
            yield return piece;
        }
    }

    private void Scatter(List<Ingredient> pieces, float distance, Vector2 radii)
    {
        var center = Node.WorldPosition.XY();
        // Small fingers need room, and no piece may hide another one: of some tries the widest is taken.
        var places = Enumerable.Range(0, Tries).Select(_ =>
        {
            ObjectsDistributor.ScatterObjectsInCircle(pieces.Select(piece => piece.Node), center, Radius, LeastDistance);
            var tried = pieces.Select(piece => (piece.Node.WorldPosition.XY() - center) * new Vector2(Width, 1)).ToArray();
            ObjectsDistributor.PushApart(tried, distance, radii);
            return tried;
        }).MaxBy(Narrowest)!;
        for (var i = 0; i < pieces.Count; i++)
            pieces[i].Node.WorldPosition = pieces[i].Node.WorldPosition.WithXY(center + places[i]);
        FoodTurner.TurnApart(pieces);
        foreach (var piece in pieces)
        {
            piece.CacheInitPosition();
            piece.PlaceShadow();
        }
    }

    private static float Narrowest(Vector2[] places) =>
        places.Select((place, i) => places.Skip(i + 1).Select(other => Vector2.Distance(place, other)).DefaultIfEmpty(float.MaxValue).Min()).Min();

    // It must not end up out of reach under a button, nor cover another piece.
    private bool MayStay(Ingredient ingredient)
    {
        var place = ingredient.Node.WorldPosition.XY();
        return ((place - Node.WorldPosition.XY()) / Radii).Length() < Rim
            && Node.AllBelow<Ingredient>().All(other => other == ingredient || other.IsTryingConsume || Vector2.Distance(other.Home, place) > CoveringDistance * other.InitScale.X);
    }

    private void AttemptConsumeIngredient(Ingredient ingredient)
    {
        var name = ingredient.IngredientData!.IngredientName;
        if (name != CurrentChosenIngredient?.IngredientName)
        {
            ingredient.CancelConsuming();
            OnSingleIngredientConsumeFailed?.Invoke(ingredient);
        }
        else if (ingredientsInPlate[name] > 0)
        {
            // Counted before it is told, so that whoever asks what is left gets the truth.
            ingredientsInPlate[name]--;
            OnSingleIngredientConsumed?.Invoke(ingredient);
        }
    }
}
