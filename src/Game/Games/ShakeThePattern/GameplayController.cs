using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>Chooses what the machines hold and what is wished for, harder with each drink.</summary>
public sealed class GameplayController
{
    private const int MaxDifficultyLevel = 4;
    private const int LayersCount = 3;
    private const int FirstLevelWithStripes = 2;

    private readonly SlushieSpriteParticlePair[] singles; // chosen one by one
    private readonly SlushieSpriteParticlePair[] doubles; // each brings its neighbour along
    private readonly List<SlushieSpriteParticlePair> slushieSpriteParticlePairsCopy = []; // drawn without repeats, from drink to drink
    private readonly List<SlushieSpriteParticlePair> doublesCopy = [];
    private SlushieSpriteParticlePair? lastDouble;
    private bool wantsAll; // of the three machines, in every other drink that has neighbours

    /// <param name="hasNeighbours">Two machines hold nearly the same colour, and each drink has both.</param>
    public GameplayController(MapData mapData, int difficultyLevel, bool hasNeighbours = false)
    {
        var flavours = mapData.SlushieSpriteParticlePairData.SlushieSpriteParticlePairs;
        doubles = hasNeighbours ? [.. flavours.Where(flavour => flavour.Neighbour != null)] : [];
        singles = [.. flavours.Where(flavour => flavour.Neighbour == null && !doubles.Any(flavour.LooksLike))];
        CurrentDifficultyLevel = Math.Min(difficultyLevel, MaxDifficultyLevel);
        // These two look much alike: the first drink shall be clear.
        SetupRandomizedSlushieData(Session.Current.Random.Next(2) == 0 ? SlushieSpriteParticlePairData.Orange : SlushieSpriteParticlePairData.Lemon);
    }

    /// <summary>Up to 1 each flavour is wished for once. At 2 one comes twice, and another not at all; from then on that may be.</summary>
    public int CurrentDifficultyLevel { get; private set; }

    /// <summary>The flavour of each machine.</summary>
    public Dictionary<SlotPositionType, SlushieSpriteParticlePair> TypeSlushieData { get; } = [];

    /// <summary>The drink, from the bottom up.</summary>
    public IReadOnlyList<SlushieSpriteParticlePair> DesiredSlushiePairs { get; private set; } = [];

    /// <summary>On to the next drink.</summary>
    public void HardRestart()
    {
        UpgradeDifficulty();
        SetupRandomizedSlushieData();
    }

    public void UpgradeDifficulty() => CurrentDifficultyLevel = Math.Min(CurrentDifficultyLevel + 1, MaxDifficultyLevel);

    private void SetupRandomizedSlushieData(SlushieSpriteParticlePair? without = null)
    {
        SlushieSpriteParticlePair[] mustCome = doubles.Length > 0 ? DrawNeighbours() : [];
        SlushieSpriteParticlePair[] flavours = mustCome.Length > 0
            ? [.. mustCome, GetRandomUniqueSlushieData(without: null)]
            : [GetRandomUniqueSlushieData(without), GetRandomUniqueSlushieData(without), GetRandomUniqueSlushieData(without)];
        if (Session.Current.Random.Next(2) == 0)
            Array.Reverse(flavours); // neighbours stay side by side
        (TypeSlushieData[SlotPositionType.Left], TypeSlushieData[SlotPositionType.Middle], TypeSlushieData[SlotPositionType.Right]) = (flavours[0], flavours[1], flavours[2]);
        wantsAll = mustCome.Length > 0 && !wantsAll;
        var latest = DesiredSlushiePairs;
        do
            DesiredSlushiePairs = TypeSlushieData.Values.DuplicateRandom(CurrentDifficultyLevel).FisherYatesTake(LayersCount);
        while (!IsWorthThinking(DesiredSlushiePairs.Distinct().Count()) || mustCome.Except(DesiredSlushiePairs).Any() || DesiredSlushiePairs.SequenceEqual(latest));
    }

    private bool IsWorthThinking(int flavours) => flavours > 1 && (!wantsAll || flavours == LayersCount) && (CurrentDifficultyLevel != FirstLevelWithStripes || flavours < LayersCount);

    private SlushieSpriteParticlePair[] DrawNeighbours()
    {
        if (doublesCopy.Count == 0)
            doublesCopy.AddRange(doubles);
        lastDouble = Session.Current.Random.Pick(doublesCopy.Where(flavour => flavour != lastDouble).ToList());
        doublesCopy.Remove(lastDouble);
        return [lastDouble.Neighbour!, lastDouble];
    }

    private SlushieSpriteParticlePair GetRandomUniqueSlushieData(SlushieSpriteParticlePair? without)
    {
        if (slushieSpriteParticlePairsCopy.Count == 0)
            slushieSpriteParticlePairsCopy.AddRange(singles);
        var drawn = Session.Current.Random.Pick(slushieSpriteParticlePairsCopy.Where(flavour => flavour != without).ToList());
        slushieSpriteParticlePairsCopy.Remove(drawn);
        return drawn;
    }
}
