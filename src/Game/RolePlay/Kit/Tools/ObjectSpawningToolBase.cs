namespace Zudadezadar.Gameplay.Shared;

/// <summary>Puts new things where the child touches, such as stickers. When there are enough, the oldest one comes along.</summary>
public abstract class ObjectSpawningToolBase : Component, IDecorationTool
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

    /// <summary>Where a thing comes to lie that is put at this place of the world; left out, right there.</summary>
    public Func<Vector2, Vector2>? Fit { get; init; }

    public IReadOnlyList<Node> SpawnedObjects => spawned;

    public event Action<Node>? OnSpawned;

    public void StartTool()
    {
        if (ObjectsToSpawn.Count == 0)
            ConsoleLogger.LogWarning($"No prefabs assigned to {GetType().Name} on {Node.Name}.", Node);
        SetClickListenersState(true);
        InteractionDetector.SetDetectionAllowed(true);
    }

    public virtual void StopTool()
    {
        SetClickListenersState(false);
        InteractionDetector.SetDetectionAllowed(false);
    }

    public void ResetTool()
    {
        foreach (var node in spawned)
            node.DestroyNow();
        spawned.Clear();
    }

    /// <param name="isHeard">Off for what was put down long ago.</param>
    public void SpawnObject(Vector2 place, bool isHeard = true)
    {
        if (ObjectsToSpawn.Count == 0)
            return;
        var thing = IsMaxObjectsAmountSpawned() ? RespawnFirstOne() : SpawnNewObject();
        SetSettingsToObject(thing, place);
        spawned.Add(thing);
        TryCallSpawnedObjectMethod(thing);
        if (isHeard)
            SpawnSound?.Play();
        OnSpawned?.Invoke(thing);
    }

    /// <summary>Other tools may share its area, so it listens only while it is in use.</summary>
    protected abstract void SetClickListenersState(bool isListening);

    protected override void OnCreated() => InteractionDetector.SetDetectionAllowed(false);

    private bool IsMaxObjectsAmountSpawned() => MaxAmountToSpawn > 0 && spawned.Count >= MaxAmountToSpawn;

    private void SetSettingsToObject(Node thing, Vector2 place)
    {
        thing.WorldPosition = (Fit?.Invoke(place) ?? place).WithZ(0);
        thing.Index = int.MaxValue; // over all others
    }

    private static void TryCallSpawnedObjectMethod(Node thing) => thing.Get<ISpawningToolObject>()?.OnSpawned();

    /// <summary>Whatever it does when it comes into sight, it does once more.</summary>
    private Node RespawnFirstOne()
    {
        var oldest = spawned[0];
        spawned.RemoveAt(0);
        (oldest.Active, oldest.Active) = (false, true);
        return oldest;
    }

    private Node SpawnNewObject()
    {
        var thing = Session.Random.Pick(ObjectsToSpawn)(SpawnParent);
        thing.Wake();
        return thing;
    }
}
