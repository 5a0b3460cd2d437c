/*
 * Keeps the small eggs in play, taking them from a pool and giving them back. CacheValues must set
 * the edge and the range of heights first, and StartLevel the letter and callbacks. Then FindRoom
 * chooses a height, and the spawn method called next puts its egg there.
 */
namespace Activities.RozivedArad;

/// <summary>Brings in small eggs, each at another height, and decides which of them carry the letter.</summary>
public sealed class RozivedAradEggSpawner : AbstractObjectPooler<RozivedAradSmallEgg>
{
    private const float SpawnPosXOffset = 1.5f;
    private const float SpawnPosMinY = -2.95f;
    private const float SpawnPosMaxY = 2.15f;
    private const float SpawnPosNonRepeatRangePercentage = 0.25f;
    /// <summary>
    /// A quarter of the 5.1 units between lowest and highest, so 1.275.
    /// </summary>
    private const float SpawnPosNonRepeatRange = (SpawnPosMaxY - SpawnPosMinY) * SpawnPosNonRepeatRangePercentage;
    // Nearer to each other, one egg would hide the letter of another as they bob.
    private const float RoomBeside = 2.5f;
    private const float RoomAbove = 3;
    private const int PlacesToTry = 6;

    // Whoever hesitates sees fewer at a time. Then there is room for the helping hand, too.
    private const float HesitationSeconds = 2.5f;
    private const float MoreRoom = 0.9f;

    private const float NonLetterEggPercentage = 0.35f;
    private const int MaxNonLetterEggCountInRow = 2;
    private const int MaxLetterEggCountInRow = 3;

    private readonly List<RozivedAradSmallEgg> activeEggs = [];
    private readonly RandomValueFromRange randomValueGen = new();
    private readonly RozivedAradColorDatasetController colorDataSetController = new();
    private Action<RozivedAradSmallEgg> onBasicEggClicked = null!;
    private Action<RozivedAradSmallEgg> onRainbowEggClicked = null!;
    private RozivedAradGameplaySettings currentGameplaySettings = null!;
    private float spawnPosX;
    private float spawnPosY;
    private int consecutiveNonLetterEggs;
    private int consecutiveLetterEggs;

    public required Node EggHolder { get; init; }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<RozivedAradSmallEgg> ActiveEggs => activeEggs;

    private Vector3 BasicEggSpawnPos => new(spawnPosX, spawnPosY, 0);

    /// <summary>Behind the cards of all letters they would be a second lot of letters.</summary>
    public bool AreShown
    {
        set
        {
            // Only the parts are scaled away; the eggs stay active, keep their places and go on
            // moving.
            foreach (var egg in activeEggs)
                egg.Body.EggPartHolder.Scale = value ? Vector3.One : Vector3.Zero;
        }
    }

    public void CacheValues(float screenRightEdgePos)
    {
        spawnPosX = SpawnPosXOffset + screenRightEdgePos;
        randomValueGen.SetRange(SpawnPosMinY, SpawnPosMaxY);
        randomValueGen.SetMinSeparation(SpawnPosNonRepeatRange);
    }

    public void StartLevel(RozivedAradGameplaySettings settings, Action<RozivedAradSmallEgg> onBasicEggClick, Action<RozivedAradSmallEgg> onRainbowEggClicked)
    {
        (currentGameplaySettings, onBasicEggClicked, this.onRainbowEggClicked) = (settings, onBasicEggClick, onRainbowEggClicked);
        randomValueGen.Reset();
    }

    /// <summary>Looks for a place for the next egg.</summary>
    public bool FindRoom()
    {
        for (var i = 0; i < PlacesToTry; i++)
        {
            // The height stays in spawnPosY for SpawnEgg to use. If all tries fail it holds a
            // refused height, so spawn only after true.
            spawnPosY = randomValueGen.Next();
            if (!activeEggs.Exists(IsTooNear))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Each kind resets the other's counter, so one of the two is always 0 and IsNextEggEmpty can
    /// never find both kinds forbidden. Rainbow eggs leave the counters alone.
    /// </summary>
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
            egg.InitLetterEgg(onBasicEggClicked, ReturnBasicEgg, currentGameplaySettings.Letter, colorDataSetController.GetRandomColorForEggs());
        }
    }

    public void SpawnRainbowEgg() => SpawnEgg().InitRainbowEgg(onRainbowEggClicked, ReturnBasicEgg);

    public void ReturnBasicEgg(RozivedAradSmallEgg egg)
    {
        // An egg may be given back by its own callback and by the controller. Only the first call
        // finds it in the list, so it cannot enter the pool twice.
        if (activeEggs.Remove(egg))
            Return(egg);
    }

    public void ClearEggs()
    {
        // Returned straight to the pool and not through ReturnBasicEgg, which would change the
        // list during the loop and make it throw.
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

    private bool IsTooNear(RozivedAradSmallEgg egg)
    {
        var way = egg.Node.WorldPosition - BasicEggSpawnPos;
        var more = Session.Input.IdleSeconds > HesitationSeconds ? MoreRoom : 0;
        // An egg is in the way only if it is near in both directions. One that is 2 aside and 3.2
        // above leaves room at first, but not after 2.5 idle seconds, when the limits grow to 3.4
        // and 3.9.
        return MathF.Abs(way.X) < RoomBeside + more && MathF.Abs(way.Y) < RoomAbove + more;
    }

    private bool IsNextEggEmpty()
    {
        var nonLetterAllowed = consecutiveNonLetterEggs < MaxNonLetterEggCountInRow;
        var letterAllowed = consecutiveLetterEggs < MaxLetterEggCountInRow;
        // While both kinds are allowed, chance decides, with 35% empty eggs. After two empty ones
        // in a row a letter must follow, and after three letters an empty one.
        return nonLetterAllowed == letterAllowed ? Session.Random.NextDouble() <= NonLetterEggPercentage : nonLetterAllowed;
    }
}
