namespace Activities.VadoZurez;

/// <summary>Each character of a theme comes once in a visit; after the last one the visit is over.</summary>
public sealed class VadoZurezCharactersTracker
{
    private const string AvailableCharactersKeyPrefix = "VadoZurez_AvailableCharacters_";
    private const char NamesSeparator = '|';

    private readonly List<MazeCharacterName> completedThisSession = [];
    private MazeThemeData? themeDataThisSession;

    /// <summary>All of this theme are alive. A link may have led here from another maze: its characters don't count.</summary>
    public bool FinishThisSession => AllNames.All(completedThisSession.Contains);

    /// <summary>The child has just come to this theme, so it is explained.</summary>
    public bool IsFirstRound { get; private set; }

    private IEnumerable<MazeCharacterName> AllNames => themeDataThisSession?.GetAllCharacterNames() ?? [];

    private string SavedKey => AvailableCharactersKeyPrefix + themeDataThisSession?.ThemeName;

    /// <summary>In each round of a visit.</summary>
    public void StartSession(MazeThemeData themeData)
    {
        IsFirstRound = themeDataThisSession?.ThemeName != themeData.ThemeName;
        themeDataThisSession = themeData;
    }

    public void ResetSession()
    {
        completedThisSession.Clear();
        if (themeDataThisSession != null)
            ResetAvailableCharacterNamesToFull();
        themeDataThisSession = null;
    }

    /// <returns>False for a theme without characters.</returns>
    public bool TryGetRandomAvailableCharacterName(out MazeCharacterName characterName)
    {
        var available = LoadAvailableCharacterNames();
        if (available.Length == 0)
            available = GetCharacterNamesThisSession();
        characterName = available.Shuffled().FirstOrDefault();
        SaveAvailableCharacterNames(available.Except([characterName]));
        return available.Length > 0;
    }

    public void AddCompletedCharacterName(MazeCharacterName name) => completedThisSession.Add(name);

    /// <summary>Names that nobody knows any more are passed over.</summary>
    private MazeCharacterName[] LoadAvailableCharacterNames()
    {
        var saved = SavedData.GetString(SavedKey).Split(NamesSeparator);
        return [.. AllNames.Where(name => saved.Contains($"{name}"))];
    }

    /// <summary>Those that aren't alive yet, or all again.</summary>
    private MazeCharacterName[] GetCharacterNamesThisSession() => [.. FinishThisSession ? AllNames : AllNames.Except(completedThisSession)];

    private void ResetAvailableCharacterNamesToFull() => SaveAvailableCharacterNames(AllNames);

    private void SaveAvailableCharacterNames(IEnumerable<MazeCharacterName> names) => SavedData.SetString(SavedKey, string.Join(NamesSeparator, names));
}
