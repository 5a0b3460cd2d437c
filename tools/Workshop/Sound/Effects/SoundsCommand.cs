namespace Wumbles.Workshop.Sound.Effects;

/// <summary>Cooks the sounds of all recipes.</summary>
public static class SoundsCommand
{
    private const double Quality = 3;

    public static int Run()
    {
        var recipes = Recipe.ReadAll().ToDictionary(recipe => "sounds/" + recipe.Key);
        new Ledger("sounds").Update(recipes.ToDictionary(recipe => recipe.Key, recipe => recipe.Value.Text), (keys, done) =>
            Parallel.ForEach(keys, new ParallelOptions { MaxDegreeOfParallelism = 3 }, key =>
            {
                WaveFile.SaveOgg(recipes[key].Make(), Folders.Ogg(key), Quality);
                done(key);
            }));
        return 0;
    }
}
