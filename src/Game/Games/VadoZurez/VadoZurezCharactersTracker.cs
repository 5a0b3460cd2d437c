namespace Activities.VadoZurez;

/// <summary>Each character of a theme comes once in a visit; after the last one the visit is over.</summary>
public sealed class VadoZurezCharactersTracker
{
    private const string AvailableKey = "VadoZurez_AvailableCharacters_";
    private const char Separator = '|';

    private readonly List<MazeCharacterName> completedThisSession = [];
    private MazeThemeName? explained;

    public MazeCharacterName Choose(MazeThemeData theme)
    {
        var saved = SavedData.GetString(AvailableKey + theme.ThemeName, "").Split(Separator);
        // Names that nobody knows any more are passed over.
        var available = theme.Characters.Where(name => saved.Contains(name.ToString())).ToList();
        if (available.Count == 0)
            available = [.. theme.Characters.Except(completedThisSession)];
        if (available.Count == 0)
            available = [.. theme.Characters];
        var chosen = available.Shuffled()[0];
        SaveAvailableCharacterNames(theme, available.Where(name => name != chosen));
        return chosen;
    }

    public void AddCompletedCharacterName(MazeCharacterName name) => completedThisSession.Add(name);

    /// <summary>A link may have led here from another maze: its characters don't count.</summary>
    public bool HasFinished(MazeThemeData theme) => theme.Characters.All(completedThisSession.Contains);

    /// <returns>Whether this theme was explained since the child came from the menu.</returns>
    public bool WasExplained(MazeThemeData theme)
    {
        var was = explained == theme.ThemeName;
        explained = theme.ThemeName;
        return was;
    }

    public void ResetSession(MazeThemeData theme)
    {
        completedThisSession.Clear();
        explained = null;
        SaveAvailableCharacterNames(theme, theme.Characters);
    }

    private static void SaveAvailableCharacterNames(MazeThemeData theme, IEnumerable<MazeCharacterName> names) => SavedData.SetString(AvailableKey + theme.ThemeName, string.Join(Separator, names));
}
