namespace Wumbles.Workshop.Sound.Effects;

/// <summary>Cooks the sounds of all recipes.</summary>
public static class SoundsCommand
{
    private const double Quality = 3;

    public static int Run()
    {
        var recipes = Recipe.ReadAll().ToDictionary(Key);
        new Ledger("sounds").Update(Recipes(), (keys, done) =>
            Parallel.ForEach(keys, new ParallelOptions { MaxDegreeOfParallelism = 3 }, key =>
            {
                WaveFile.SaveOgg(recipes[key].Make(), Folders.Ogg(key), Quality);
                done(key);
            }));
        return 0;
    }

    public static Dictionary<string, string> Recipes() => Recipe.ReadAll().ToDictionary(Key, recipe => recipe.Text);

    private static string Key(Recipe recipe) => "sounds/" + recipe.Key;
}
