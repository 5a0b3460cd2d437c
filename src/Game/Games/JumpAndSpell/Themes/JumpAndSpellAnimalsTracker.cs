using System.Diagnostics.CodeAnalysis;

namespace Activities.JumpAndSpell;

/// <summary>Chooses whose name is spelled. Each animal of a world comes once before one comes again, and an unfinished word is taken up again.</summary>
public static class JumpAndSpellAnimalsTracker
{
    private const string LastUsedAnimalKeyPrefix = "JumpAndSpell_LastUsedAnimal_";
    private const string AvailableAnimalsKeyPrefix = "JumpAndSpell_AvailableAnimals_";
    private const char NamesSeparator = '|';
    private const int FewestSuited = 4;

    /// <returns>False only where nobody lives.</returns>
    public static bool TryGetRandomFilteredAvailableAnimal(ThemeType theme, JumperAnimalsDataset animals, int minNameLength, int maxNameLength, [NotNullWhen(true)] out AnimalData? animal)
    {
        animal = FindPending(LoadLastUsedAnimalName(theme), animals);
        if (animal != null)
            return true;
        // Where too few have such a name, those join them that come nearest: never one animal for ever.
        var suited = animals.Animals.OrderBy(Misfit).Take(Math.Max(FewestSuited, animals.Animals.Count(one => Misfit(one) == 0))).ToArray();
        var available = LoadAvailableAnimalNames(theme, animals);
        var fresh = suited.Where(one => available.Contains(one.Name)).ToArray();
        animal = (fresh.Length > 0 ? fresh : suited).Shuffled().FirstOrDefault();
        if (animal == null)
            return false;
        SaveLastUsedAnimalName(theme, animal.Name.ToString());
        return true;

        int Misfit(AnimalData one)
        {
            var length = one.Name.ToString().Length;
            return Math.Max(0, Math.Max(minNameLength - length, length - maxNameLength));
        }
    }

    public static void RemoveAnimalFromAvailable(ThemeType theme, JumperAnimalsDataset animals, AnimalName name)
    {
        var left = LoadAvailableAnimalNames(theme, animals);
        left.Remove(name);
        SaveAvailableAnimalNames(theme, left);
        SaveLastUsedAnimalName(theme, "");
    }

    private static string LoadLastUsedAnimalName(ThemeType theme) => SavedData.GetString(LastUsedAnimalKeyPrefix + theme);

    private static void SaveLastUsedAnimalName(ThemeType theme, string name) => SavedData.SetString(LastUsedAnimalKeyPrefix + theme, name);

    /// <summary>An empty list means that all are there again.</summary>
    private static List<AnimalName> LoadAvailableAnimalNames(ThemeType theme, JumperAnimalsDataset animals)
    {
        var saved = SavedData.GetString(AvailableAnimalsKeyPrefix + theme).Split(NamesSeparator);
        var all = GetAnimalNames(animals);
        var left = all.FindAll(name => saved.Contains(name.ToString()));
        return left.Count > 0 ? left : all;
    }

    private static List<AnimalName> GetAnimalNames(JumperAnimalsDataset animals) => [.. animals.Animals.Select(static animal => animal.Name)];

    private static void SaveAvailableAnimalNames(ThemeType theme, IEnumerable<AnimalName> names) => SavedData.SetString(AvailableAnimalsKeyPrefix + theme, string.Join(NamesSeparator, names));

    // A name that nobody knows any more would otherwise close this world for good.
    private static AnimalData? FindPending(string name, JumperAnimalsDataset animals)
    {
        if (name.Length == 0)
            return null;
        if (!Enum.TryParse(name, ignoreCase: true, out AnimalName pending))
        {
            Log.Warning($"Failed to parse animal name: {name}");
            return null;
        }
        var animal = animals.GetAnimalData(pending);
        if (animal == null)
            Log.Warning($"Animal data not found for name: {pending}");
        return animal;
    }
}
