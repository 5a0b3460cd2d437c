/*
 * Holds a list of foods, finds one by its name and draws several different ones at random. The
 * lookup, the count and the draw read Ingredients afresh, so they follow a list that is set later.
 * All builds new records on each access, so colours changed on one set don't show in another.
 */
namespace Activities;

/// <summary>The foods that several games cook and eat with.</summary>
public sealed class IngredientsDataset(params IReadOnlyList<IngredientData> ingredients)
{
    /// <summary>Every food there is.</summary>
    public static IngredientsDataset All => new([.. Enum.GetValues<IngredientName>().Where(name => name != IngredientName.None).Select(name => new IngredientData
    {
        IngredientName = name,
        IngredientSprite = new DrawingName("foods/" + name.ToString().SeparateWords("-").ToLowerInvariant()),
    })]);

    public IReadOnlyList<IngredientData> Ingredients { get; set; } = ingredients;

    public int IngredientsCount => Ingredients.Count;

    public IngredientData? GetIngredientData(IngredientName name) => Ingredients.FirstOrDefault(ingredient => ingredient.IngredientName == name);

    /// <summary>Different ones, in random order.</summary>
    public List<IngredientData> GetRandomIngredients(int count)
    {
        var result = new List<IngredientData>();
        // All or nothing: asking for 5 out of 3 gives an empty list, not the 3.
        if (Ingredients.Count < count)
        {
            Log.Error("Not enough ingredients in the dataset!");
            return result;
        }
        // Drawn foods are removed from this copy, so none comes twice and Ingredients stays whole.
        // Three out of five are drawn from 5, then 4, then 3.
        var left = Ingredients.ToList();
        for (var i = 0; i < count; i++)
        {
            var index = Session.Current.Random.Next(left.Count);
            result.Add(left[index]);
            left.RemoveAt(index);
        }
        return result;
    }
}

public sealed record IngredientData
{
    public required IngredientName IngredientName { get; set; }

    public Color InactiveColor { get; set; } = Color.White;

    public Color BgColor { get; set; } = Color.White;

    public Sprite? IngredientSprite { get; init; }
}
