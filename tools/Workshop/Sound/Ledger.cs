using System.Security.Cryptography;
using System.Text;

namespace Wumbles.Workshop.Sound;

/// <summary>Remembers from what each file was made, so that only what has changed is made again.</summary>
public sealed class Ledger
{
    private readonly string file;
    private readonly SortedDictionary<string, string> made;

    public Ledger(string name)
    {
        file = Path.Combine(Folders.Sources, "made", name + ".tsv");
        made = new(StringComparer.Ordinal);
        if (!File.Exists(file))
            return;
        foreach (var line in File.ReadLines(file))
            made[line.Split('\t')[0]] = line.Split('\t')[1];
    }

    /// <summary>The keys whose file is missing, was made from something else, or is no longer asked for.</summary>
    public IEnumerable<string> Outdated(IReadOnlyDictionary<string, string> recipes) =>
        recipes.Keys.Where(key => !File.Exists(Folders.Ogg(key)) || made.GetValueOrDefault(key) != Hash(recipes[key])).Concat(made.Keys.Except(recipes.Keys));

    /// <summary>Makes the file of each key whose recipe is new or changed, and removes those that no recipe asks for any more.</summary>
    /// <param name="recipes">All that a file depends on, by its key below content/.</param>
    /// <param name="make">Makes the files of these keys and tells of each one that is finished.</param>
    public void Update(IReadOnlyDictionary<string, string> recipes, Action<IReadOnlyList<string>, Action<string>> make)
    {
        foreach (var key in made.Keys.Except(recipes.Keys).ToArray())
        {
            File.Delete(Folders.Ogg(key));
            made.Remove(key);
        }
        var changed = Outdated(recipes).ToArray();
        try
        {
            make(changed, key =>
            {
                lock (made)
                    made[key] = Hash(recipes[key]);
            });
        }
        finally
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllLines(file, made.Select(entry => $"{entry.Key}\t{entry.Value}"));
        }
        Console.WriteLine($"{changed.Length} made, {recipes.Count - changed.Length} were up to date.");
    }

    private static string Hash(string recipe) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)))[..12];
}
