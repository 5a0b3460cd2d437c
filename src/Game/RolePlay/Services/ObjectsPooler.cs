namespace Zudadezadar;

/// <summary>Copies of one template: who is in use is seen, who is free is hidden.</summary>
public sealed class ObjectsPooler<T>(Func<Node, T> objectsPrefab, Node spawnedObjectsParent) where T : Component
{
    private readonly ComponentPool<T> pool = new(objectsPrefab, 0, spawnedObjectsParent);

    public Node SpawnedObjectsParent => spawnedObjectsParent;

    public IReadOnlyList<T> UsedObjects => pool.ActiveObjects;

    public IReadOnlyList<T> NotUsedObjects => pool.InactiveObjects;

    public int NotUsedObjectsCount => pool.InactiveObjectsCount;

    /// <summary>The one that has been free for longest, or a new one.</summary>
    public T GetObject() => pool.GetFromPool();

    public int GetSpawnedObjectsAmount() => UsedObjects.Count + NotUsedObjectsCount;

    public void MakeObjectFree(T obj)
    {
        if (!UsedObjects.Contains(obj))
            ConsoleLogger.Log($"Cannot make the object free because the used objects list does not contain this object: {obj.Node.Name}", obj);
        pool.ReturnToPool(obj);
    }

    public void MakeAllObjectsFree() => pool.ReturnActiveObjectsToPool();

    /// <summary>It belongs to somebody else from now on.</summary>
    public void RemoveObjectFromPooler(T obj)
    {
        if (!pool.Remove(obj))
            ConsoleLogger.Log("Can't remove object from pooler. Object not found");
    }
}
