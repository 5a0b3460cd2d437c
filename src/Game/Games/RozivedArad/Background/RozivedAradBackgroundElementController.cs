namespace Activities.RozivedArad;

/// <summary>Lets geese, piggies and cobs of corn fly past behind the eggs.</summary>
public sealed class RozivedAradBackgroundElementController : AbstractObjectPooler<RozivedAradBackgroundElement>
{
    private const float SpeedMultiplier = 0.5f; // of the layer that they follow: as the fields below them, or their feet would slip
    private const float MinDurationBetweenSpawn = 4;
    private const float MaxDurationBetweenSpawn = 9;
    private const int MostAtOnce = 2;
    private const float RetryDelay = 1;
    private const float BelowView = 1.2f;
    private const float MinDurationBetweenGuests = 0.5f;
    private const float MaxDurationBetweenGuests = 1.1f;

    private readonly RandomEnumValueCycleSampler<RozivedAradBackgroundElementType> typeSampler = new(Enum.GetValues<RozivedAradBackgroundElementType>());
    private readonly List<RozivedAradBackgroundElement> activeElements = [];
    private float spawnTimer;
    private bool isGathering;

    /// <summary>They drift with this one.</summary>
    public required InfiniteScrollLayer Layer { get; init; }

    /// <summary>Where they sit while the sky belongs to the big egg.</summary>
    public required RozivedAradFence Fence { get; init; }

    /// <summary>Watches from beside them.</summary>
    public required RozivedAradPilot Pilot { get; init; }

    private float RandomSpawnDelayValue => Session.Random.Range(MinDurationBetweenSpawn, MaxDurationBetweenSpawn);

    /// <summary>All come down to watch; those who find no seat leave.</summary>
    /// <param name="seconds">Until the scenery stands still.</param>
    public void Gather(float seconds)
    {
        isGathering = true;
        spawnTimer = seconds;
        Fence.SlideIn(seconds);
        foreach (var element in activeElements)
        {
            if (!Fence.TrySeat(element))
                element.TakeOff();
        }
    }

    /// <summary>The sky is empty again when the next eggs come.</summary>
    public void SeeOffGuests()
    {
        if (!isGathering)
            return;
        isGathering = false;
        spawnTimer = RandomSpawnDelayValue;
        Fence.SeeOffGuests();
        Pilot.Leave();
    }

    public void Disperse()
    {
        SeeOffGuests();
        Fence.SlideOut();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        spawnTimer = RandomSpawnDelayValue;
    }

    protected override void OnStep()
    {
        var movement = Layer.GetVelocityVector(Time.Delta) * SpeedMultiplier;
        spawnTimer -= Time.Delta;
        if (spawnTimer <= 0 && isGathering)
        {
            SpawnGuest();
            spawnTimer = Session.Random.Range(MinDurationBetweenGuests, MaxDurationBetweenGuests);
        }
        else if (spawnTimer <= 0)
        {
            spawnTimer = SpawnElement(movement) ? RandomSpawnDelayValue : RetryDelay;
        }
        for (var i = 0; i < activeElements.Count; i++)
            activeElements[i].SidewaysMovement = movement;
    }

    /// <returns>False if there are enough, or one like it.</returns>
    private bool SpawnElement(Vector2 movement)
    {
        var type = typeSampler.Next();
        if (activeElements.Count >= MostAtOnce || activeElements.Exists(other => other.Type == type))
            return false;
        Take(type, shouldMove: movement.X != 0);
        return true;
    }

    /// <summary>From below, behind the fence, so that the sky stays empty.</summary>
    private void SpawnGuest()
    {
        if (!Fence.HasRoom)
            return;
        var type = typeSampler.Next();
        while (Fence.Seats(type)) // there are as many kinds as seats
            type = typeSampler.Next();
        var element = Take(type, shouldMove: false);
        element.Node.WorldPosition = new(Fence.FreeSeatX, Session.MainCamera!.WideView.Y - BelowView, 0);
        Fence.TrySeat(element);
    }

    private RozivedAradBackgroundElement Take(RozivedAradBackgroundElementType type, bool shouldMove)
    {
        var element = Get(Node);
        element.Init(type, shouldMove, ReturnElement);
        activeElements.Add(element);
        return element;
    }

    private void ReturnElement(RozivedAradBackgroundElement element)
    {
        activeElements.Remove(element);
        Return(element);
    }
}
