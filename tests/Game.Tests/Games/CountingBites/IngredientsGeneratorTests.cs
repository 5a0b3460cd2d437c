/*
 * Checks how many foods the generator picks for a plate and that none is picked twice. One test
 * runs it on the game's own data, the others on small sets built by `Generate`, which returns null
 * when the generator reports failure. Because the choice is random, the tests repeat it and look
 * at the outcomes together.
 */
using Activities.CountingBites;

namespace Wumbles.Game.Tests.Activities.CountingBites;

public sealed class IngredientsGeneratorTests : GameTest
{
    /// <summary>Every level must find enough foods, whatever the dice say.</summary>
    [Fact]
    public void EachDifficultyFillsThePlate()
    {
        var data = CountingBitesData.Create();
        foreach (var level in new[] { 1, 3, 5, 7, 10 })
        {
            var difficulty = (CountingBitesDifficultyData)data.DifficultyDataset!.GetDifficulty(level)!;
            for (var i = 0; i < 200; i++)
            {
                Assert.True(IngredientsGenerator.TryGenerateIngredients(difficulty, data.IngredientsDataset, out var foods));
                Assert.Equal(difficulty.MaxCountOfUniqueIngredient, foods.Count);
                Assert.Equal(foods.Count, foods.Distinct().Count());
            }
        }
    }

    [Theory]
    [InlineData(2, 5, 6, 2, 4)]
    [InlineData(2, 5, 2, 2, 2)]
    public void TheNumberOfKindsIsDrawnBelowTheUpperEnd(int min, int max, int candidates, int least, int most)
    {
        // A hundred draws are reduced to the set of counts that occurred, which must match the
        // range without gaps. Limits 2 and 5 give 2, 3 and 4 with six candidates, but only 2 when
        // there are just two.
        var counts = Enumerable.Range(0, 100).Select(_ => Generate(min, max, candidates)!.Count).ToHashSet();
        Assert.Equal(Enumerable.Range(least, most - least + 1), counts.Order());
    }

    [Fact]
    public void TooFewFoodsMakeNoPlate() => Assert.Null(Generate(3, 5, 2));

    private static List<IngredientData>? Generate(int min, int max, int candidates)
    {
        DrawingName[] drawings = [Art.Foods.Apple, Art.Foods.Banana, Art.Foods.Carrot, Art.Foods.Cherry, Art.Foods.Grapes, Art.Foods.Lemon];
        // The index serves as the name, so the candidates differ from one another. `candidates`
        // can be at most 6, the number of drawings listed.
        var dataset = new IngredientsDataset([.. drawings[..candidates].Select((drawing, i) => new IngredientData { IngredientName = (IngredientName)i, IngredientSprite = drawing })]);
        var difficulty = new CountingBitesDifficultyData { MinBites = min, MaxBites = max, ColorSimilarityThresholdMin = 0, ColorSimilarityThresholdMax = 0, Colors = [Color.White] };
        return IngredientsGenerator.TryGenerateIngredients(difficulty, dataset, out var foods) ? foods : null;
    }
}
