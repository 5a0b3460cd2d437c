/*
 * A countdown sends out a flyer every 4 to 9 seconds, taken from the pool and set up by Init. Each
 * step also hands the scenery's way to all flyers in activeElements. A flyer that leaves the view
 * calls ReturnElement, which takes it off that list and puts it back into the pool.
 */
namespace Activities.RozivedArad;

/// <summary>Lets geese, piggies and cobs of corn fly past behind the eggs.</summary>
public sealed class RozivedAradBackgroundElementController : AbstractObjectPooler<RozivedAradBackgroundElement>
{
    private const float SpeedMultiplier = 0.5f; // of the layer that they follow: as the fields below them, or their feet would slip
    private const float MinDurationBetweenSpawn = 4;
    private const float MaxDurationBetweenSpawn = 9;

    private readonly RandomEnumValueCycleSampler<RozivedAradBackgroundElementType> typeSampler = new(Enum.GetValues<RozivedAradBackgroundElementType>());
    private readonly List<RozivedAradBackgroundElement> activeElements = [];
    private float spawnTimer;

    /// <summary>They drift with this one.</summary>
    public required InfiniteScrollLayer Layer { get; init; }

    private float RandomSpawnDelayValue => Session.Random.Range(MinDurationBetweenSpawn, MaxDurationBetweenSpawn);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Without this the timer would start at zero and the first flyer would come in the first
        // step.
        spawnTimer = RandomSpawnDelayValue;
    }

    protected override void OnStep()
    {
        var movement = Layer.GetVelocityVector(Time.Delta) * SpeedMultiplier;
        spawnTimer -= Time.Delta;
        if (spawnTimer <= 0)
        {
            // While the layer stands still, the flyer comes from behind instead of from ahead.
            SpawnElement(shouldMove: movement.X != 0);
            spawnTimer = RandomSpawnDelayValue;
        }
        // After spawning, so that a reused flyer doesn't keep the movement of its last flight. A
        // zero is passed on, too, or they would drift on when the scenery stops.
        for (var i = 0; i < activeElements.Count; i++)
            activeElements[i].SidewaysMovement = movement;
    }

    private void SpawnElement(bool shouldMove)
    {
        var element = Get(Node);
        element.Init(typeSampler.Next(), shouldMove, ReturnElement);
        activeElements.Add(element);
    }

    /// <summary>
    /// Called from the flyer's own step, so the list doesn't change during the loop above.
    /// </summary>
    private void ReturnElement(RozivedAradBackgroundElement element)
    {
        activeElements.Remove(element);
        Return(element);
    }
}
