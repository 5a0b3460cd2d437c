/*
 * Keeps idle items on a stack that the constructor fills, so the item given back last goes out
 * first. Items in use aren't tracked: a caller must release each one once and then let go of it,
 * or two users get the same object. Nothing is locked, so calls must not overlap.
 */
namespace Wumbles.Sdk;

/// <summary>Keeps used items for the next who needs one.</summary>
public sealed class ObjectPool<T> where T : class
{
    private const int DefaultCapacity = 4;

    private readonly Stack<T> pool;
    private readonly Func<T> objectFactory;
    private readonly Action<T>? onGet;
    private readonly Action<T>? onRelease;
    private readonly int maxCount;

    /// <param name="maxCount">Items given back beyond this are dropped.</param>
    public ObjectPool(Func<T> _objectFactory, Action<T>? onGet = null, Action<T>? onRelease = null, int initialCapacity = DefaultCapacity, int maxCount = int.MaxValue)
    {
        ArgumentNullException.ThrowIfNull(_objectFactory);
        objectFactory = _objectFactory;
        this.onGet = onGet;
        this.onRelease = onRelease;
        this.maxCount = maxCount;
        // Zero or less means 4. These items are made at once, and maxCount limits only Release.
        var count = initialCapacity > 0 ? initialCapacity : DefaultCapacity;
        pool = new(count);
        for (var i = 0; i < count; i++)
            pool.Push(objectFactory());
    }

    public int Count => pool.Count;

    public T Get()
    {
        if (!pool.TryPop(out var item))
            item = objectFactory();
        onGet?.Invoke(item);
        return item;
    }

    public void Release(T _item)
    {
        ArgumentNullException.ThrowIfNull(_item);
        onRelease?.Invoke(_item);
        if (pool.Count < maxCount)
            pool.Push(_item);
    }

    public void Clear() => pool.Clear();
}
