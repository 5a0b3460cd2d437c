/*
 * Counts down in each step while generation is on, and at zero tries to place one thing. An
 * attempt collects the places, picks one by chance, changes the lane if need be, and lets
 * GenerateObject take a thing from the factory. From then on the thing watches for its own
 * leaving, and its event brings it through PutAway back to the factory. Derived classes can
 * override which places are offered and what is done with a new thing.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Puts things on the road just beyond the right edge of the window, on any lane, but never three in a row on one. What has left
/// the window is used again.
/// </summary>
public class ObjectsGenerator<TObjectType> : ObjectsGeneratorBase, IObjectsProvider where TObjectType : OutOfScreenDetectableObjectBase<TObjectType>
{
    private const float BeyondEdge = 1;
    private const float DelayBetweenUnsuccessfulSpawnAttempts = 0.5f;
    private const int MostInARow = 2;

    private readonly List<Node> activeObjects = [];
    private readonly List<Vector3> availableSpawnPositions = [];
    private float untilNext;
    private float? maxSpawnAllowedPositionX;
    private float? previousSpawnPositionY;
    private int sameLineSpawnCount;

    /// <summary>Each makes one thing of its kind, below the node that it is given.</summary>
    public required IReadOnlyList<Func<Node, TObjectType>> ObjectsPrefabs { get; init; }

    /// <summary>The heights of the lanes.</summary>
    public required IReadOnlyList<float> SpawnLines { get; init; }

    public Span SpawnInterval { get; init; } = (1.5f, 3);

    public float InitialSpawnStartDelay { get; init; } = 1;

    public virtual IReadOnlyList<Node> ActiveObjects => activeObjects;

    public bool IsGenerating { get; private set; }

    public override void StartGeneration()
    {
        IsGenerating = true;
        // The limit of an earlier run is dropped here, so SetMaxAllowedSpawnPositionX must be
        // called after this to have an effect.
        maxSpawnAllowedPositionX = null;
        untilNext = SpawnInterval.Draw(Session.Random) + InitialSpawnStartDelay;
    }

    public override void StopGeneration() => IsGenerating = false;

    public override void SetMaxAllowedSpawnPositionX(float maxPositionX) => maxSpawnAllowedPositionX = maxPositionX;

    protected override void OnStep()
    {
        // While generation is off the subtraction is skipped, so the countdown stands still.
        if (!IsGenerating || (untilNext -= Time.Delta) > 0)
            return;
        untilNext = TrySpawn() ? SpawnInterval.Draw(Session.Random) : DelayBetweenUnsuccessfulSpawnAttempts;
    }

    protected virtual TObjectType GenerateObject(Vector3 spawnPosition)
    {
        var thing = MainFactory.Instance.GetPrefabProduct(Session.Random.Pick(ObjectsPrefabs));
        thing.Node.SetParent(Node);
        thing.Node.WorldPosition = spawnPosition;
        // Added anew for each use and taken off in PutAway, or a thing on its second trip would be
        // put away twice.
        thing.OnOutOfLeftCameraView += PutAway;
        thing.StartOutOfLeftViewDetection();
        activeObjects.Add(thing.Node);
        return thing;
    }

    protected virtual void CollectAvailableSpawnPositions(List<Vector3> availablePositions)
    {
        availablePositions.Clear();
        var x = Session.MainCamera!.WideView.Right + BeyondEdge;
        // Without a limit the comparison with null is false, and the lanes are offered. With the
        // window's edge at 12, x is 13, so a limit of 12.5 leaves the list empty and the attempt
        // fails.
        if (x > maxSpawnAllowedPositionX)
            return;
        foreach (var y in SpawnLines)
            availablePositions.Add(new(x, y, 0));
    }

    protected static bool AreOnSameLine(float y, float other) => MathF.Abs(y - other) < 0.01f;

    private bool TrySpawn()
    {
        CollectAvailableSpawnPositions(availableSpawnPositions);
        if (availableSpawnPositions.Count == 0)
            return false;
        var place = Session.Random.Pick(availableSpawnPositions);
        if (IsOnPreviousLine(place) && sameLineSpawnCount >= MostInARow)
        {
            // The first place off the lane is taken: with lanes 2, 0 and -2 and two things in a
            // row at 2, a third pick of 2 becomes 0. If there is none, the attempt fails and comes
            // again after half a second.
            var other = availableSpawnPositions.FindIndex(candidate => !IsOnPreviousLine(candidate));
            if (other < 0)
                return false;
            place = availableSpawnPositions[other];
        }
        sameLineSpawnCount = IsOnPreviousLine(place) ? sameLineSpawnCount + 1 : 1;
        previousSpawnPositionY = place.Y;
        GenerateObject(place);
        return true;
    }

    /// <summary>
    /// Before the first thing there is no previous lane, so this is false and the count begins at
    /// 1.
    /// </summary>
    private bool IsOnPreviousLine(Vector3 place) => previousSpawnPositionY is { } y && AreOnSameLine(place.Y, y);

    private void PutAway(TObjectType thing)
    {
        thing.OnOutOfLeftCameraView -= PutAway;
        activeObjects.Remove(thing.Node);
        MainFactory.Instance.MakePrefabProductFree(thing);
    }
}
