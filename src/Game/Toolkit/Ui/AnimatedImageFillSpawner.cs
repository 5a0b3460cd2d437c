/*
 * Builds a row of pips with the given factory and fills them in the order they were built. Spawn
 * clears the old row and must come before FillNext, which starts one pip per call and listens for
 * its end. Each end leads to HandleFillComplete, which starts the celebration wave once the whole
 * row is filled.
 */
namespace Utility;

/// <summary>A row of pips that fill one by one. When all are full, a wave of joy runs along the row.</summary>
public sealed class AnimatedImageFillSpawner : Component
{
    private const float WaveInterval = 0.1f;

    private readonly List<AnimatedImageFill> spawnedFills = [];
    private int currentIndex;

    /// <summary>Builds one pip below the given object.</summary>
    public required Func<Node, AnimatedImageFill> AnimatedImageFillPrefab { get; init; }

    /// <summary>This object if left out.</summary>
    public Node? Container { get; init; }

    public int DefaultCount { get; init; } = 5;

    public IReadOnlyList<AnimatedImageFill> SpawnedFills => spawnedFills;

    public void SpawnDefault() => Spawn(DefaultCount);

    public void Spawn(int count)
    {
        Clear();
        for (var i = 0; i < count; i++)
        {
            var fill = AnimatedImageFillPrefab(Container ?? Node);
            fill.Node.Active = true;
            fill.Node.Wake();
            spawnedFills.Add(fill);
        }
    }

    public void Clear()
    {
        foreach (var fill in spawnedFills)
        {
            // A pip may have been destroyed elsewhere while the list still holds it.
            if (fill.Exists())
                fill.Node.DestroyNow();
        }
        spawnedFills.Clear();
        currentIndex = 0;
    }

    public void PlayInitialScaleAnimations()
    {
        foreach (var fill in spawnedFills)
            fill.PlayInitialEmptyImageFillAnimation();
    }

    public void FillNext()
    {
        if (currentIndex >= spawnedFills.Count)
        {
            Log.Info("All fills are already filled!");
            return;
        }
        // The index moves on when a fill starts, not when it ends, so quick calls start different
        // pips side by side.
        var fill = spawnedFills[currentIndex++];
        fill.OnFillComplete += HandleFillComplete;
        fill.PlayFillAnimation();
    }

    private void HandleFillComplete()
    {
        // Fills can overlap, so the whole row is checked each time instead of waiting for the last
        // pip in it.
        if (spawnedFills.TrueForAll(static fill => fill.IsFilled))
            Run(PlayCompletionWave());
    }

    private IEnumerator<Wait?> PlayCompletionWave()
    {
        // The wave pauses between pips, and Clear or Spawn may change the list meanwhile, which
        // would break a loop over the list itself.
        foreach (var fill in spawnedFills.ToArray())
        {
            if (fill.Exists())
                fill.PlayCelebrateAnimation();
            yield return Wait.Seconds(WaveInterval);
        }
    }
}
