namespace Activities.JumpAndSpell;

/// <summary>Decides which platform shows the next letter, and when.</summary>
public sealed class LettersDistributor(string word, Color color, Random random, Action onSecondLastLetterCollected)
{
    private const int FewestLayers = 3;
    private const int MostLayers = 5;

    private WorldPlatform? letterPlatform;
    private int layersSinceLastLetter;
    private int wait = random.Next(FewestLayers, MostLayers + 1);

    public int LettersCollected { get; private set; }

    public bool AllLettersCollected => LettersCollected == word.Length;

    public char NextLetter => word[LettersCollected];

    /// <summary>A letter that was passed by comes again, once it is out of sight.</summary>
    /// <param name="lowestRow">What lies below is no longer seen.</param>
    public void Offer(IReadOnlyList<WorldPlatform> layer, int lowestRow)
    {
        if (AllLettersCollected || word.Length - LettersCollected == 1)
            return; // the last one waits on the closing platform
        layersSinceLastLetter++;
        if (letterPlatform is { Character: not null } && letterPlatform.Row >= lowestRow || layersSinceLastLetter < wait)
            return;
        Force(layer[random.Next(layer.Count)]);
    }

    public void Force(WorldPlatform platform)
    {
        letterPlatform = platform;
        platform.AssignLetter(NextLetter, color);
        layersSinceLastLetter = 0;
        wait = random.Next(FewestLayers, MostLayers + 1);
    }

    public void Collect()
    {
        LettersCollected++;
        letterPlatform = null;
        if (word.Length - LettersCollected == 1)
            onSecondLastLetterCollected();
    }
}
