namespace Activities.JumpAndSpell;

/// <summary>Decides which platform shows the next letter: always one that can be reached, and soon in sight.</summary>
/// <param name="looksAhead">It stands behind a fork of which one side leads past it, further up if need be: then one has to look before one jumps.</param>
public sealed class LettersDistributor(PlatformsManager platforms, IReadOnlyList<LetterData> letters, Color color, bool looksAhead, Random random)
{
    // Layers from one letter to the next.
    private const int MinPlatformLayers = 4;
    private const int UsualPlatformLayers = 5;
    private const int MaxPlatformLayers = 8;

    private readonly Queue<LetterData> lettersQueue = new(letters);
    private WorldPlatform? currentLetterPlatform;

    /// <summary>One is left: where shall it be?</summary>
    public event Action? OnSecondLastLetterCollected;

    public int LettersCollected { get; private set; }

    public bool AllLettersCollected => lettersQueue.Count == 0;

    public bool IsLetterPlatformVisible => currentLetterPlatform != null && platforms.IsInSight(currentLetterPlatform);

    /// <summary>Once a letter is caught the next one goes up, and one that was passed by goes on ahead.</summary>
    public void AssignLetterToRandomPlatform(WorldPlatform occupied)
    {
        if (AllLettersCollected || currentLetterPlatform != null && platforms.IsOnTheWay(occupied, currentLetterPlatform))
            return;
        currentLetterPlatform?.ClearLetter();
        var isFirst = occupied.Row == 0;
        var choice = isFirst ? Within(PlatformsManager.RowsInSight, PlatformsManager.RowsInSight) : Within(MinPlatformLayers, UsualPlatformLayers);
        if (looksAhead)
        {
            var behindForks = BehindForks(choice);
            if (behindForks.Count == 0 && !isFirst)
                behindForks = BehindForks(Within(UsualPlatformLayers + 1, MaxPlatformLayers));
            if (behindForks.Count > 0)
                choice = behindForks;
        }
        ForceAssignLetterToPlatform(random.Pick(choice));

        List<WorldPlatform> Within(int nearest, int furthest) =>
            [.. Enumerable.Range(nearest, furthest - nearest + 1).SelectMany(rowsAbove => platforms.Within(occupied, rowsAbove))];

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
            OnSecondLastLetterCollected?.Invoke();
    }
}
