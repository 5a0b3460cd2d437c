using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>Chooses what the machines hold and what is wished for, harder with each drink.</summary>
public sealed class GameplayController
{
    private const int MaxDifficultyLevel = 4;
    private const int LayersCount = 3;

    private readonly IReadOnlyList<SlushieSpriteParticlePair> flavours;
    private readonly List<SlushieSpriteParticlePair> slushieSpriteParticlePairsCopy = []; // drawn without repeats, from drink to drink

    public GameplayController(IReadOnlyList<SlushieSpriteParticlePair> flavours)
    {
        this.flavours = flavours;
        SetupRandomizedSlushieData();
    }

    /// <summary>Up to 1 each flavour is wished for once. From 2 on one may come twice, and from 3 on three times.</summary>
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

    private void SetupRandomizedSlushieData()
    {
        foreach (var slot in (SlotPositionType[])[SlotPositionType.Left, SlotPositionType.Middle, SlotPositionType.Right])
            TypeSlushieData[slot] = GetRandomUniqueSlushieData();
        DesiredSlushiePairs = TypeSlushieData.Values.DuplicateRandom(CurrentDifficultyLevel).FisherYatesTake(LayersCount);
    }

    private SlushieSpriteParticlePair GetRandomUniqueSlushieData()
    {
        if (slushieSpriteParticlePairsCopy.Count == 0)
            slushieSpriteParticlePairsCopy.AddRange(flavours);
        var drawn = Session.Current.Random.Pick(slushieSpriteParticlePairsCopy);
        slushieSpriteParticlePairsCopy.Remove(drawn);
        return drawn;
    }
}
