namespace Activities.JumpAndSpell;

/// <summary>Decides which platform shows the next letter: always one that can be reached, and soon in sight.</summary>
public sealed class LettersDistributor(PlatformsManager platforms, IReadOnlyList<LetterData> letters, Color color, Random random)
{
    // Layers from one letter to the next.
    private const int MinPlatformLayers = 4;
    private const int MaxPlatformLayers = 5;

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
        var rowsAbove = occupied.Row == 0 ? PlatformsManager.RowsInSight : random.Next(MinPlatformLayers, MaxPlatformLayers + 1);
        ForceAssignLetterToPlatform(random.Pick(platforms.Within(occupied, rowsAbove).ToList()));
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
