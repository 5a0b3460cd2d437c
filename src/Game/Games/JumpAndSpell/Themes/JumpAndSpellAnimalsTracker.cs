namespace Activities.JumpAndSpell;

/// <summary>Chooses whose name is spelled. Each animal of a world comes once before one comes again, and an unfinished word is taken up again.</summary>
public static class JumpAndSpellAnimalsTracker
{
    private const string LastUsedAnimalKeyPrefix = "JumpAndSpell_LastUsedAnimal_";
    private const string AvailableAnimalsKeyPrefix = "JumpAndSpell_AvailableAnimals_";
    private const int FewestSuited = 4;
    private const char Separator = '|';

    public static AnimalName Choose(ThemeType theme, IReadOnlyList<AnimalName> animals, JumpAndSpellDifficultyData level)
    {
        // A name that nobody knows any more would otherwise close this world for good.
        if (Enum.TryParse(SavedData.GetString(LastUsedAnimalKeyPrefix + theme, ""), ignoreCase: true, out AnimalName pending) && animals.Contains(pending))
            return pending;
        // Where too few have such a name, those join them that come nearest: never one animal for ever.
        var suited = animals.OrderBy(Misfit).Take(Math.Max(FewestSuited, animals.Count(animal => Misfit(animal) == 0))).ToArray();
        var fresh = suited.Intersect(LoadAvailableAnimalNames(theme, animals)).ToArray();
        var chosen = (fresh.Length > 0 ? fresh : suited).Shuffled()[0];
        SavedData.SetString(LastUsedAnimalKeyPrefix + theme, chosen.ToString());
        return chosen;

        int Misfit(AnimalName animal)
        {
            var length = animal.ToString().Length;
            return Math.Max(0, Math.Max(level.MinAnimalNameLength - length, length - level.MaxAnimalNameLength));
        }
    }

    public static void RemoveAnimalFromAvailable(ThemeType theme, IReadOnlyList<AnimalName> animals, AnimalName animal)
    {
        var left = LoadAvailableAnimalNames(theme, animals);
        left.Remove(animal);
        SavedData.SetString(AvailableAnimalsKeyPrefix + theme, string.Join(Separator, left));
        SavedData.SetString(LastUsedAnimalKeyPrefix + theme, "");
    }

    /// <summary>An empty list means that all are there again.</summary>
    private static List<AnimalName> LoadAvailableAnimalNames(ThemeType theme, IReadOnlyList<AnimalName> animals)
    {
        var saved = SavedData.GetString(AvailableAnimalsKeyPrefix + theme, "").Split(Separator);
        var left = animals.Where(animal => saved.Contains(animal.ToString())).ToList();
        return left.Count > 0 ? left : [.. animals];
    }
}
