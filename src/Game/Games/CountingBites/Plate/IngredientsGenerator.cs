/*
 * Draws a random list of foods whose pictures are close to one random colour, yet not too close to
 * each other. TryGenerateIngredients makes up to 50 attempts, and each draws its own threshold and
 * colour, so a later one can succeed where the first failed. When all fail, the result is false
 * and the list null.
 */
using System.Diagnostics.CodeAnalysis;

namespace Activities.CountingBites;

/// <summary>Chooses foods of a like colour for the plate.</summary>
public static class IngredientsGenerator
{
    private const int MaxGenerationAttempts = 50;

    public static bool TryGenerateIngredients(CountingBitesDifficultyData difficultyData, IngredientsDataset ingredientsDataset, [NotNullWhen(true)] out List<IngredientData>? ingredients)
    {
        Log.Info($"Trying to generate ingredients... Difficulty: '{difficultyData.DifficultyRating}'");
        for (var attempt = 1; attempt <= MaxGenerationAttempts; attempt++)
        {
            if (AttemptGenerateIngredients(difficultyData, ingredientsDataset, out ingredients))
                return true;
            Log.Info($"Generation attempt #{attempt} failed. Trying again...");
        }
        ingredients = null;
        return false;
    }

    private static bool AttemptGenerateIngredients(CountingBitesDifficultyData difficultyData, IngredientsDataset ingredientsDataset, out List<IngredientData> ingredients)
    {
        ingredients = [];
        var random = Session.Current.Random;
        var threshold = random.Range(difficultyData.ColorSimilarityThresholdMin, difficultyData.ColorSimilarityThresholdMax);
        var color = difficultyData.PickRandomColor();
        var similar = SpritesComparer.GetSimilarSpritesByColor(color, ingredientsDataset.Ingredients.Select(ingredient => ingredient.IngredientSprite), threshold);
        // Foods without a picture drop out here; Similarity relies on that.
        var candidates = ingredientsDataset.Ingredients.Where(ingredient => ingredient.IngredientSprite != null && similar.Contains(ingredient.IngredientSprite)).ToList();
        if (candidates.Count < difficultyData.MinBites)
        {
            Log.Info($"Failed to generate... ||| Color: {color} ||| Similarity threshold: {threshold} ||| Filtered ingredients count: {candidates.Count}");
            return false;
        }
        // With 5 candidates, MinBites 2 and MaxBites 4, the bounds are 2 and Min(6, 4) = 4.
        var kinds = random.Range(difficultyData.MinBites, Math.Min(candidates.Count + 1, difficultyData.MaxBites));
        // This may ask for more kinds than there are candidates; the count at the end then fails
        // the attempt. Clamp throws if the least exceeds the most.
        kinds = Math.Clamp(kinds, difficultyData.MinCountOfUniqueIngredient, difficultyData.MaxCountOfUniqueIngredient);
        while (ingredients.Count < kinds && candidates.Count > 0)
        {
            var chosen = random.Pick(candidates);
            ingredients.Add(chosen);
            // The chosen one goes too, so the loop ends. What was too like earlier picks is gone
            // already, so comparing with the newest is enough.
            candidates.RemoveAll(other => other == chosen || Similarity(other, chosen) > difficultyData.MostAlike);
        }
        return ingredients.Count == kinds;
    }

    private static float Similarity(IngredientData one, IngredientData other) => SpritesComparer.CalculateColorSimilarity(
        SpritesComparer.CalculateDominantColor(one.IngredientSprite!), SpritesComparer.CalculateDominantColor(other.IngredientSprite!));
}
