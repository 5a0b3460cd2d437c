namespace Activities.JumpAndSpell;

/// <summary>Decides which platform shows the next letter: always one that can be reached, and soon in sight.</summary>
/// <param name="looksAhead">It stands behind a fork of which one side leads past it, further up if need be: then one has to look before one jumps.</param>
public sealed class LettersDistributor(IReadOnlyList<LetterData> letters, Color color, bool looksAhead, Random random, Action onSecondLastLetterCollected)
{
    private static readonly int[] firstRows = [PlatformsManager.RowsInSight];
    private static readonly int[] nextRows = [4, 5];
    private static readonly int[] furtherRows = [6, 7, 8];

    private readonly Queue<LetterData> lettersQueue = new(letters);
    private WorldPlatform? currentLetterPlatform;

    public int LettersCollected { get; private set; }

    public bool AllLettersCollected => lettersQueue.Count == 0;

    /// <summary>Once a letter is caught the next one goes up, and one that was passed by goes on ahead.</summary>
    public void AssignLetterToRandomPlatform(PlatformsManager platforms, WorldPlatform occupied)
    {
        if (AllLettersCollected || currentLetterPlatform != null && platforms.IsOnTheWay(occupied, currentLetterPlatform))
            return;
        currentLetterPlatform?.LoseLetter();
        var rows = occupied.Row == 0 ? firstRows : nextRows;
        var choice = Within(rows);
        if (looksAhead)
        {
            var behindForks = BehindForks(choice);
            if (behindForks.Count == 0 && rows == nextRows)
                behindForks = BehindForks(Within(furtherRows));
            if (behindForks.Count > 0)
                choice = behindForks;
        }
        ForceAssignLetterToPlatform(random.Pick(choice));

        List<WorldPlatform> Within(int[] rows) => [.. rows.SelectMany(row => platforms.Within(occupied, row))];

        List<WorldPlatform> BehindForks(List<WorldPlatform> places) => places.FindAll(place => platforms.HasChoice(occupied, place));
    }

    public void ForceAssignLetterToPlatform(WorldPlatform platform)
    {
        currentLetterPlatform = platform;
        platform.AssignLetter(lettersQueue.Peek(), color);
    }

    public void RemoveLetterFromQueue()
    {
        LettersCollected++;
        lettersQueue.Dequeue();
        currentLetterPlatform = null;
        if (lettersQueue.Count == 1)
            onSecondLastLetterCollected();
    }
}
