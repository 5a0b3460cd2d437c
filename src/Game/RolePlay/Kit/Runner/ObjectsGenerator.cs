namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Puts things on the road just beyond the right edge of the screen, on any lane, but never three in a row on one, and not close to
/// those of other generators. What has left the screen is used again.
/// </summary>
public sealed class ObjectsGenerator : Component
{
    private const float BeyondEdge = 1;
    private const float RetrySeconds = 0.5f;

    private readonly List<RunnerObject> active = [];
    private readonly List<(int Kind, RunnerObject Thing)> made = [];
    private float untilNext;
    private float? maxX;
    private int latestLine = -1;
    private int inARow;

    /// <summary>Each makes one thing of its kind, below the node that it is given.</summary>
    public required IReadOnlyList<Func<Node, RunnerObject>> ObjectsPrefabs { get; init; }

    /// <summary>The heights of the lanes.</summary>
    public required IReadOnlyList<float> SpawnLines { get; init; }

    public Span SpawnInterval { get; init; } = (1.5f, 3);

    public float InitialSpawnStartDelay { get; init; } = 1;

    public float MinRequiredDistance { get; init; } = 5;

    public IReadOnlyList<ObjectsGenerator> ObjectsToAvoid { get; init; } = [];

    public IReadOnlyList<RunnerObject> ActiveObjects => active;

    public bool IsGenerating { get; private set; }

    public void StartGeneration()
    {
        IsGenerating = true;
        maxX = null;
        untilNext = SpawnInterval.Draw(Session.Random) + InitialSpawnStartDelay;
    }

    /// <summary>What is on the road stays there.</summary>
    public void StopGeneration() => IsGenerating = false;

    /// <summary>Nothing comes beyond this place, as before a finish.</summary>
    public void SetMaxAllowedSpawnPositionX(float x) => maxX = x;

    protected override void OnStep()
    {
        PutAway();
        if (!IsGenerating || (untilNext -= Time.Delta) > 0)
            return;
        untilNext = TrySpawn() ? SpawnInterval.Draw(Session.Random) : RetrySeconds;
    }

    private bool TrySpawn()
    {
        var x = Session.MainCamera!.WideView.Right + BeyondEdge;
        if (x > maxX)
            return false;
        var lines = Enumerable.Range(0, SpawnLines.Count).Where(line => IsFree(line, x)).ToList();
        if (inARow >= 2 && SpawnLines.Count > 1)
            lines.Remove(latestLine);
        if (lines.Count == 0)
            return false;
        var chosen = Session.Random.Pick(lines);
        inARow = chosen == latestLine ? inARow + 1 : 1;
        latestLine = chosen;
        var thing = Take(Session.Random.Next(ObjectsPrefabs.Count));
        thing.Node.Active = true;
        thing.Node.WorldPosition = new(x, SpawnLines[chosen], 0);
        thing.Spawned();
        active.Add(thing);
        return true;
    }

    private bool IsFree(int line, float x) => !ObjectsToAvoid.SelectMany(static other => other.active).Any(thing =>
        MathF.Abs(thing.Node.WorldPosition.Y - SpawnLines[line]) < 0.01f && MathF.Abs(thing.Node.WorldPosition.X - x) < MinRequiredDistance);

    private RunnerObject Take(int kind)
    {
        foreach (var (ofKind, thing) in made)
        {
            if (ofKind == kind && !thing.Node.Active)
                return thing;
        }
        var next = ObjectsPrefabs[kind](Node);
        next.Node.Wake();
        made.Add((kind, next));
        return next;
    }

    private void PutAway()
    {
        for (var i = active.Count - 1; i >= 0; i--)
        {
            var thing = active[i];
            var edge = Session.MainCamera!.WideView.X;
            if (!thing.IsGone && thing.Get<Collider>()!.WorldBounds.Right > edge - BeyondEdge)
                continue;
            thing.Node.Active = false;
            active.RemoveAt(i);
        }
    }
}
