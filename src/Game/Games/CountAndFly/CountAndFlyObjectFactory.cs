namespace Activities.CountAndFly;

public enum EquationObjectType
{
    None = 0,
    Flying = 1,
    Simple = 2,
    MathSymbol = 3,
    Equation = 4,
}

/// <summary>What one sum gives back and a later one gets.</summary>
public interface ICountAndFlyPooledVisual
{
    /// <summary>Nothing on it moves any more, and it holds nobody.</summary>
    void ResetObject();
}

/// <param name="Prefab">Makes one without a look of its own; an Init gives it that.</param>
/// <param name="PrewarmCount">How many there are from the beginning.</param>
public sealed record CountAndFlyObjectPool(EquationObjectType Type, Func<Node, Component> Prefab, int PrewarmCount = 3);

/// <summary>Lends the parts of a sum, and has them back for one further up. What is not lent lies below it, out of the game.</summary>
public sealed class CountAndFlyObjectFactory : Component
{
    private readonly Dictionary<EquationObjectType, ComponentPool<Component>> poolMap = [];

    public void Init(params CountAndFlyObjectPool[] objectPools)
    {
        Node.Active = false;
        foreach (var pool in objectPools)
            poolMap[pool.Type] = new(pool.Prefab, pool.PrewarmCount, Node);
    }

    public T GetObject<T>(EquationObjectType type, Node parent, Vector2 at = default) where T : Component, ICountAndFlyPooledVisual
    {
        var visual = (T)poolMap[type].GetFromPool();
        visual.Node.SetParent(parent, keepWorld: false);
        (visual.Node.Position, visual.Node.Scale, visual.Node.Angle) = (at.WithZ(0), Vector3.One, 0);
        return visual;
    }

    public IReadOnlyList<T> GetObjects<T>(EquationObjectType type, Node parent, int count) where T : Component, ICountAndFlyPooledVisual =>
        [.. Enumerable.Range(0, count).Select(_ => GetObject<T>(type, parent))];

    public void ReturnObject<T>(EquationObjectType type, T visual) where T : Component, ICountAndFlyPooledVisual
    {
        visual.ResetObject();
        visual.Node.SetParent(Node, keepWorld: false);
        poolMap[type].ReturnToPool(visual);
    }
}

internal static class PooledLooks
{
    /// <summary>Gives a thing the look of another drawing that is cut into the same parts.</summary>
    public static void Redraw(this Node picture, DrawingName drawing)
    {
        var drawings = picture.Session.Get<Drawings>();
        foreach (var part in picture.Children)
        {
            if (part.Get<SpriteRenderer>() is not { } renderer)
                continue; // what is written on it
            renderer.Sprite = drawings.Part(drawing, part.Name);
            part.Position = (renderer.Sprite.Offset / Sprite.PixelsPerUnit).WithZ(0);
        }
    }
}
