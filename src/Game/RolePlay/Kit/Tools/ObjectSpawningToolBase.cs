namespace Zudadezadar.Gameplay.Shared;

/// <summary>Puts new things where the child touches, such as stickers. When there are enough, the oldest one comes along.</summary>
public abstract class ObjectSpawningToolBase : Component, IInitializable, IStoppable
{
    private readonly List<Node> spawned = [];

    /// <summary>0 for no limit.</summary>
    public int MaxAmountToSpawn { get; init; } = 10;

    public AudioPlayerFunctionality? SpawnSound { get; init; }

    /// <summary>Whatever is put down belongs to it.</summary>
    public required Node SpawnParent { get; init; }

    /// <summary>Where things may be put.</summary>
    public required InteractionDetector InteractionDetector { get; init; }

    /// <summary>Each makes one thing of its kind, below the node that it is given.</summary>
    public required IReadOnlyList<Func<Node, Node>> ObjectsToSpawn { get; init; }

    public IReadOnlyList<Node> SpawnedObjects => spawned;

    public event Action<Node>? OnSpawned;

    public virtual void Initialize() => InteractionDetector.SetDetectionAllowed(true);

    public virtual void Stop() => InteractionDetector.SetDetectionAllowed(false);

    /// <summary>Takes all away.</summary>
    public void ResetTool()
    {
        foreach (var node in spawned)
            node.Destroy();
        spawned.Clear();
    }

    public void SpawnObject(Vector2 place)
    {
        if (ObjectsToSpawn.Count == 0)
            return;
        Node thing;
        if (MaxAmountToSpawn > 0 && spawned.Count >= MaxAmountToSpawn)
        {
            thing = spawned[0];
            spawned.RemoveAt(0);
        }
        else
        {
            thing = Session.Random.Pick(ObjectsToSpawn)(SpawnParent);
            thing.Wake();
        }
        thing.WorldPosition = place.WithZ(0);
        thing.Index = int.MaxValue;
        spawned.Add(thing);
        SpawnSound?.Play();
        OnSpawned?.Invoke(thing);
    }
}
