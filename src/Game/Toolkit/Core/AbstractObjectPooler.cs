/*
 * Lends out components from a first-in, first-out queue and builds new ones through Template when
 * no live item is left in it. Get moves an item below the caller's parent and activates it; Return
 * deactivates it and takes it back below the pool's own node. Lent items aren't tracked, so the
 * borrower has to return them.
 */
namespace Utility;

/// <summary>A pool that is itself a part of the scene.</summary>
public abstract class AbstractObjectPooler<TItem> : Component where TItem : Component
{
    private readonly Queue<TItem> pool = new();

    /// <summary>Builds one item below the given object.</summary>
    public Func<Node, TItem>? Template { get; init; }

    public int InitialSize { get; init; } = 30;

    public bool PrewarmOnCreation { get; init; }

    protected override void OnCreated()
    {
        if (Template == null)
            Log.Error($"[AbstractObjectPooler] The template isn't assigned. Object pooler: {Node.Name}");
        else if (PrewarmOnCreation)
            Prewarm();
    }

    /// <summary>
    /// Adds to what is already pooled: a second call builds InitialSize more.
    /// </summary>
    public void Prewarm()
    {
        if (InitialSize == 0)
            Log.Warning($"[AbstractObjectPooler] Trying to prewarm but the initial size is set to 0. Object pooler: {Node.Name}");
        for (var i = 0; i < InitialSize; i++)
        {
            var item = SpawnInVisual();
            item.Node.Active = false;
            pool.Enqueue(item);
        }
    }

    public virtual TItem Get(Node parent)
    {
        TItem? item = null;
        // Items may have been destroyed while they waited. Those are dropped until a live one
        // turns up or the queue is empty, which leads to a new one being built.
        while (!item.Exists() && pool.TryDequeue(out item))
        {
        }
        if (!item.Exists())
            item = SpawnInVisual();
        item.Node.SetParent(parent);
        item.Node.Active = true;
        return item;
    }

    public void Return(TItem item)
    {
        // A second return is ignored, as otherwise two borrowers would get the same item. Contains
        // scans the queue, so the cost grows with the number of waiting items.
        if (!item.Exists() || pool.Contains(item))
            return;
        item.Node.Active = false;
        item.Node.SetParent(Node);
        pool.Enqueue(item);
    }

    protected virtual TItem SpawnInVisual()
    {
        if (Template == null)
            throw new InvalidOperationException($"{this} has no {nameof(Template)}. Give it a method that builds one item.");
        var item = Template(Node);
        item.Node.Wake();
        return item;
    }
}
