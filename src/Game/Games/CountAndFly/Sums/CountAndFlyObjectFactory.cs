/*
 * Keeps a pool of spare parts for each EquationObjectType it is given. Init must come first, since
 * GetObject and ReturnObject look the type up in poolMap and a missing one throws. A new part
 * learns its factory and type in CreateInstance, so its own ReturnToFactory finds the way back
 * through ReturnObject.
 */
namespace Activities.CountAndFly;

/// <summary>Lends the parts of a sum, and has them back for one further up. What is not lent lies below it, out of the game.</summary>
public sealed class CountAndFlyObjectFactory : Component
{
    private readonly Dictionary<EquationObjectType, ComponentPool<Component>> poolMap = [];

    public void Init(params CountAndFlyObjectPool[] objectPools)
    {
        Node.Active = false;
        foreach (var pool in objectPools)
            poolMap[pool.Type] = new(parent => CreateInstance(pool, parent), pool.PrewarmCount, Node);
    }

    public T GetObject<T>(EquationObjectType type, Node parent, Vector2 at = default) where T : Component, ICountAndFlyPooledVisual
    {
        var visual = (T)poolMap[type].GetFromPool();
        // The parent comes first: position, scale and angle are then set relative to it, and
        // nothing is left from the sum before.
        visual.Node.SetParent(parent, keepWorld: false);
        (visual.Node.Position, visual.Node.Scale, visual.Node.Angle) = (at.WithZ(0), Vector3.One, 0);
        return visual;
    }

    public IReadOnlyList<T> GetObjects<T>(EquationObjectType type, Node parent, int count) where T : Component, ICountAndFlyPooledVisual =>
        [.. Enumerable.Range(0, count).Select(_ => GetObject<T>(type, parent))];

    public void ReturnObject<T>(EquationObjectType type, T visual) where T : Component, ICountAndFlyPooledVisual
    {
        // Reset before the pool has it, so that it is at rest when lent again.
        visual.ResetObject();
        visual.Node.SetParent(Node, keepWorld: false);
        poolMap[type].ReturnToPool(visual);
    }

    private Component CreateInstance(CountAndFlyObjectPool pool, Node parent)
    {
        var visual = pool.Prefab(parent);
        ((ICountAndFlyPooledVisual)visual).SetFactory(this, pool.Type);
        return visual;
    }
}
