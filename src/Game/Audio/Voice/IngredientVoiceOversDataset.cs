/*
 * Finds an ingredient's recordings, plural and colour by name; unless listed, they come from
 * "voice/Ingredient".
 */
namespace Audio;

public sealed class IngredientVoiceOversDataset() : VoiceOversDataset<IngredientName, CombinedVoiceOverData<IngredientName>>("ingredient name")
{
    public CombinedVoiceOverData<IngredientName>? TryGetIngredientVoiceOverData(IngredientName ingredientName) => Find(ingredientName);
}
