namespace Utility;

/// <summary>Keeps objects that come and go often, so that they are not built anew each time.</summary>
public sealed class ComponentPool<T> where T : Component
{
    private readonly Func<Node, T> template;
    private readonly Node objectsParent;
    private readonly List<T> inactiveObjects = [];
    private readonly List<T> activeObjects = [];

    /// <param name="template">Builds one below the given object and returns its component.</param>
    public ComponentPool(Func<Node, T> template, int initialObjectsCount, Node objectsParent, Action<T>? onObjectCreated = null)
    {
        this.template = template;
        this.objectsParent = objectsParent;
        OnObjectCreated = onObjectCreated;
        for (var i = 0; i < initialObjectsCount; i++)
        {
            var item = Create();
            item.Node.Active = false;
            inactiveObjects.Add(item);
        }
    }

    public event Action<T>? OnObjectCreated;

    public IReadOnlyList<T> ActiveObjects => activeObjects;

    /// <summary>Those that wait for longest come first.</summary>
    public IReadOnlyList<T> InactiveObjects => inactiveObjects;

    public int InactiveObjectsCount => inactiveObjects.Count;

    public T GetFromPool()
    {
        T? item = null;
        while (!item.Exists() && inactiveObjects.Count > 0)
        {
            item = inactiveObjects[0];
            inactiveObjects.RemoveAt(0);
        }
        if (!item.Exists())
            item = Create();
        item.Node.Active = true;
        activeObjects.Add(item);
        return item;
    }

    /// <summary>A second return of the same object is ignored: otherwise two users would get it.</summary>
    public void ReturnToPool(T? item)
    {
        if (item == null || !activeObjects.Remove(item) || !item.Exists())
            return;
        item.Node.Active = false;
        inactiveObjects.Add(item);
    }

    public void ReturnActiveObjectsToPool()
    {
        for (var i = activeObjects.Count - 1; i >= 0; i--)
            ReturnToPool(activeObjects[i]);
    }

    /// <summary>It belongs to somebody else from now on.</summary>
    public bool Remove(T item) => activeObjects.Remove(item) || inactiveObjects.Remove(item);

    private T Create()
    {
        var item = template(objectsParent);
        item.Node.Wake();
        OnObjectCreated?.Invoke(item);
        return item;
    }
}
