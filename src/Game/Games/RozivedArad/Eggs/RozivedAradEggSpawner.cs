namespace Activities.RozivedArad;

/// <summary>Brings in small eggs, each at another height, and decides which of them carry the letter.</summary>
public sealed class RozivedAradEggSpawner : AbstractObjectPooler<RozivedAradSmallEgg>
{
    private const float SpawnPosXOffset = 1.5f;
    private const float SpawnPosMinY = -2.95f;
    private const float SpawnPosMaxY = 2.15f;
    private const float SpawnPosNonRepeatRange = (SpawnPosMaxY - SpawnPosMinY) * 0.25f;
    private const float NonLetterEggPercentage = 0.35f;
    private const int MaxNonLetterEggCountInRow = 2;
    private const int MaxLetterEggCountInRow = 3;

    private readonly List<RozivedAradSmallEgg> activeEggs = [];
    private readonly RandomValueFromRange randomValueGen = new();
    private Action<RozivedAradSmallEgg> onBasicEggClicked = null!;
    private Action<RozivedAradSmallEgg> onRainbowEggClicked = null!;
    private LetterName letter;
    private float spawnPosX;
    private int consecutiveNonLetterEggs;
    private int consecutiveLetterEggs;

    public required Node EggHolder { get; init; }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<RozivedAradSmallEgg> ActiveEggs => activeEggs;

    private Vector3 BasicEggSpawnPos => new(spawnPosX, randomValueGen.Next(), 0);

    public void CacheValues(float screenRightEdgePos)
    {
        spawnPosX = SpawnPosXOffset + screenRightEdgePos;
        randomValueGen.SetRange(SpawnPosMinY, SpawnPosMaxY);
        randomValueGen.SetMinSeparation(SpawnPosNonRepeatRange);
    }

    public void StartLevel(LetterName letter, Action<RozivedAradSmallEgg> onBasicEggClick, Action<RozivedAradSmallEgg> onRainbowEggClicked)
    {
        (this.letter, onBasicEggClicked, this.onRainbowEggClicked) = (letter, onBasicEggClick, onRainbowEggClicked);
        randomValueGen.Reset();
    }

    public void SpawnInBasicEgg()
    {
        var egg = SpawnEgg();
        if (IsNextEggEmpty())
        {
            consecutiveNonLetterEggs++;
            consecutiveLetterEggs = 0;
            egg.InitEmptyEgg(onBasicEggClicked, ReturnBasicEgg);
        }
        else
        {
            consecutiveNonLetterEggs = 0;
            consecutiveLetterEggs++;
            egg.InitLetterEgg(onBasicEggClicked, ReturnBasicEgg, letter, RozivedAradColorDataset.GetRandomColorForEggs());
        }
    }

    public void SpawnRainbowEgg() => SpawnEgg().InitRainbowEgg(onRainbowEggClicked, ReturnBasicEgg);

    public void ReturnBasicEgg(RozivedAradSmallEgg egg)
    {
        if (activeEggs.Remove(egg))
            Return(egg);
    }

    public void ClearEggs()
    {
        foreach (var egg in activeEggs)
            Return(egg);
        activeEggs.Clear();
    }

    public void AnimateOutEggs()
    {
        foreach (var egg in activeEggs)
            egg.TryScaleAway();
    }

    private RozivedAradSmallEgg SpawnEgg()
    {
        var egg = Get(EggHolder);
        egg.Node.WorldPosition = BasicEggSpawnPos;
        activeEggs.Add(egg);
        return egg;
    }

    private bool IsNextEggEmpty()
    {
        var nonLetterAllowed = consecutiveNonLetterEggs < MaxNonLetterEggCountInRow;
        var letterAllowed = consecutiveLetterEggs < MaxLetterEggCountInRow;
        return nonLetterAllowed == letterAllowed ? Session.Random.NextDouble() <= NonLetterEggPercentage : nonLetterAllowed;
    }
}
