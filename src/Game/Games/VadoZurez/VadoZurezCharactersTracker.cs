namespace Activities.VadoZurez;

/// <summary>Each character of a theme comes once in a visit; after the last one the visit is over.</summary>
public sealed class VadoZurezCharactersTracker
{
    private const string AvailableKey = "VadoZurez_AvailableCharacters_";
    private const char Separator = '|';

    private readonly List<MazeCharacterName> completedThisSession = [];

    public MazeCharacterName Choose(MazeTheme theme)
    {
        var saved = SavedData.GetString(AvailableKey + theme.Name, "").Split(Separator);
        // Names that nobody knows any more are passed over.
        var available = theme.Characters.Where(name => saved.Contains(name.ToString())).ToList();
        if (available.Count == 0)
            available = [.. theme.Characters.Except(completedThisSession)];
        if (available.Count == 0)
            available = [.. theme.Characters];
        var chosen = available.Shuffled()[0];
        Save(theme, available.Where(name => name != chosen));
        return chosen;
    }

    public void AddCompleted(MazeCharacterName name) => completedThisSession.Add(name);

    public bool HasFinished(MazeTheme theme) => completedThisSession.Count >= theme.Characters.Count;

    public void ResetSession(MazeTheme theme)
    {
        completedThisSession.Clear();
        Save(theme, theme.Characters);
    }

    private static void Save(MazeTheme theme, IEnumerable<MazeCharacterName> names) => SavedData.SetString(AvailableKey + theme.Name, string.Join(Separator, names));
}
