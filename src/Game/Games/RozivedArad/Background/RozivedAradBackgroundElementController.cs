namespace Activities.RozivedArad;

/// <summary>Lets geese, piggies and cobs of corn fly past behind the eggs.</summary>
public sealed class RozivedAradBackgroundElementController : AbstractObjectPooler<RozivedAradBackgroundElement>
{
    private const float SpeedMultiplier = 0.45f; // of the layer that they follow
    private const float MinDurationBetweenSpawn = 4;
    private const float MaxDurationBetweenSpawn = 9;
    private const float SpeedMin = 0.2f;
    private const float SpeedMax = 0.7f;
    private const float OutsideOffset = 1.2f;

    private readonly RandomEnumValueCycleSampler<RozivedAradBackgroundElementType> typeSampler = new(Enum.GetValues<RozivedAradBackgroundElementType>());
    private readonly List<RozivedAradBackgroundElement> activeElements = [];
    private float spawnTimer;

    /// <summary>They drift with this one.</summary>
    public required InfiniteScrollLayer Layer { get; init; }

    private float RandomSpawnDelayValue => Session.Random.Range(MinDurationBetweenSpawn, MaxDurationBetweenSpawn);

    protected override void OnCreated()
    {
        base.OnCreated();
        spawnTimer = RandomSpawnDelayValue / 2;
    }

    protected override void OnStep()
    {
        var movement = Layer.GetVelocityVector(Time.Delta) * SpeedMultiplier;
        spawnTimer -= Time.Delta;
        if (spawnTimer <= 0)
        {
            SpawnElement(isMoving: movement.X != 0);
            spawnTimer = RandomSpawnDelayValue;
        }
        for (var i = 0; i < activeElements.Count; i++)
            activeElements[i].SidewaysMovement = movement;
    }

    /// <param name="isMoving">The plane overtakes them; otherwise they overtake it.</param>
    private void SpawnElement(bool isMoving)
    {
        var band = new ScreenSpawnBand(isMoving ? ScreenEdge.Right : ScreenEdge.Left, 0.62f, 0.88f, OutsideOffset + Session.Screen.Margin.X / Sprite.PixelsPerUnit);
        var element = Get(Node);
        element.Node.WorldPosition = ScreenSpawnUtility.GetSpawnPoint(Session.MainCamera, band, Session.Random.Range(0f, 1f));
        element.Init(typeSampler.Next(), Session.Random.Range(SpeedMin, SpeedMax) * (isMoving ? 1 : 2), ReturnElement);
        activeElements.Add(element);
    }

    private void ReturnElement(RozivedAradBackgroundElement element)
    {
        activeElements.Remove(element);
        Return(element);
    }
}
