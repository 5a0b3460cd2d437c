using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>Chooses what the machines hold and what is wished for, harder with each drink.</summary>
public sealed class GameplayController
{
    private const int MaxDifficultyLevel = 4;
    private const int LayersCount = 3;

    private readonly MapData mapData;
    private readonly List<SlushieSpriteParticlePair> slushieSpriteParticlePairsCopy = []; // drawn without repeats, from drink to drink

    public GameplayController(MapData mapData, int difficultyLevel)
    {
        this.mapData = mapData;
        CurrentDifficultyLevel = Math.Min(difficultyLevel, MaxDifficultyLevel);
        // These two look much alike: the first drink shall be clear.
        SetupRandomizedSlushieData(Session.Current.Random.Next(2) == 0 ? MapData.Orange : MapData.Lemon);
    }

    /// <summary>Up to 1 each flavour is wished for once; from then on one may come again, and another not at all.</summary>
    public int CurrentDifficultyLevel { get; private set; }

    /// <summary>The flavour of each machine.</summary>
    public Dictionary<SlotPositionType, SlushieSpriteParticlePair> TypeSlushieData { get; } = [];

    /// <summary>The drink, from the bottom up.</summary>
    public IReadOnlyList<SlushieSpriteParticlePair> DesiredSlushiePairs { get; private set; } = [];

    /// <summary>On to the next drink.</summary>
    public void HardRestart()
    {
        CurrentDifficultyLevel = Math.Min(CurrentDifficultyLevel + 1, MaxDifficultyLevel);
        SetupRandomizedSlushieData();
    }

    private void SetupRandomizedSlushieData(SlushieSpriteParticlePair? without = null)
    {
        foreach (var slot in (SlotPositionType[])[SlotPositionType.Left, SlotPositionType.Middle, SlotPositionType.Right])
            TypeSlushieData[slot] = GetRandomUniqueSlushieData(without);
        do
            DesiredSlushiePairs = TypeSlushieData.Values.DuplicateRandom(CurrentDifficultyLevel).FisherYatesTake(LayersCount);
        while (DesiredSlushiePairs.Distinct().Count() == 1); // without stripes there is nothing to think about
    }

    private SlushieSpriteParticlePair GetRandomUniqueSlushieData(SlushieSpriteParticlePair? without)
    {
        if (slushieSpriteParticlePairsCopy.Count == 0)
            slushieSpriteParticlePairsCopy.AddRange(mapData.SlushieSpriteParticlePairs);
        var drawn = Session.Current.Random.Pick(slushieSpriteParticlePairsCopy.Where(pair => pair != without).ToList());
        slushieSpriteParticlePairsCopy.Remove(drawn);
        return drawn;
    }
}
