namespace Wumbles.Engine;

/// <summary>Finding components and objects around this one.</summary>
public sealed partial class Node
{
    public T? Get<T>() where T : class
    {
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T found)
                return found;
        }
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add(new T());

    /// <summary>The first on this object or, depth first, below it.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !active)
            return null;
        if (Get<T>() is { } own)
            return own;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].GetBelow<T>(inactiveToo) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>The first on this object or one above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent)
        {
            if (node.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    public IEnumerable<T> AllBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !active)
            yield break;
        foreach (var component in components)
        {
            if (component is T found)
                yield return found;
        }
        foreach (var child in children)
        {
            foreach (var found in child.AllBelow<T>(inactiveToo))
                yield return found;
        }
    }

    public Node? Child(string name)
    {
        foreach (var child in children)
        {
            if (child.Name == name)
                return child;
        }
        return null;
    }

    public bool IsBelow(Node other)
    {
        for (var node = this; node != null; node = node.Parent)
        {
            if (node == other)
                return true;
        }
        return false;
    }
}
