using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// An object of the scene: a name, a place, components and children. Adding only attaches. What was added to a
/// running scene wakes as a whole with <see cref="Wake"/>, at the latest in the next step; a component added to an
/// object that is awake wakes at once.
/// </summary>
public sealed partial class Node
{
    private readonly List<Component> components = [];
    private readonly List<Node> children = [];
    private bool active = true;

    internal Node(Session session, string name)
    {
        Session = session;
        Name = name;
    }

    public Session Session { get; }

    public string Name { get; set; }

    /// <summary>A word by which games tell kinds of objects apart.</summary>
    public string Tag { get; set; } = "";

    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => children;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

    /// <summary>Its created hooks ran, or would have if it were active.</summary>
    public bool IsAwake { get; private set; }

    /// <summary>This object's own switch.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            Session.TreeChanged();
            if (IsAwake && !IsDestroyed)
                RefreshTree();
        }
    }

    /// <summary>Active, and so are all objects above it.</summary>
    public bool ActiveInTree
    {
        get
        {
            for (var node = this; node != null; node = node.Parent)
            {
                if (!node.active)
                    return false;
            }
            return !IsDestroyed;
        }
    }

    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The top of this tree: the scene's root or the root of what stays.</summary>
    public Node Root
    {
        get
        {
            var node = this;
            while (node.Parent != null)
                node = node.Parent;
            return node;
        }
    }

    // ---- Building

    public Node Add(string name, Vector3 at = default)
    {
        var child = new Node(Session, name) { position = at };
        Attach(child, children.Count);
        if (IsAwake)
            Session.WakeLater(child);
        return child;
    }

    public T Add<T>(T component) where T : Component
    {
        if (component.Node != null)
            throw new InvalidOperationException($"{component} has an object already. Make a new one for {Path}.");
        component.Node = this;
        component.Hooks = HookTable.For(component.GetType());
        components.Add(component);
        if (component is Renderer)
            Session.TreeChanged();
        if (IsAwake)
            Refresh(component);
        return component;
    }

    /// <summary>Runs the created hooks of everything below that is active, then the enabled hooks.</summary>
    public Node Wake()
    {
        if (IsDestroyed || Parent is { IsAwake: false })
            return this;
        if (!IsAwake)
            MarkAwake();
        RefreshTree();
        return this;
    }

    internal void MarkAwake()
    {
        IsAwake = true;
        for (var i = 0; i < children.Count; i++)
            children[i].MarkAwake();
    }

    // ---- Looking around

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

    // ---- Moving in the tree

    /// <summary>Its place among its siblings; later ones are drawn on top.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent)
                return;
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(value, 0, parent.children.Count), this);
            Session.TreeChanged();
        }
    }

    /// <param name="keepWorld">Stay where it is on the screen; otherwise keep the local place, turn and size.</param>
    public void SetParent(Node parent, bool keepWorld = true)
    {
        if (parent == Parent)
            return;
        if (parent.IsBelow(this))
            throw new InvalidOperationException($"{Path} can't move below {parent.Path}: that is part of it.");
        var wasActive = ActiveInTree;
        var (place, angle, scale) = (WorldPosition, WorldAngle, WorldScale);
        Parent?.children.Remove(this);
        parent.Attach(this, parent.children.Count);
        if (keepWorld)
        {
            WorldPosition = place;
            WorldAngle = angle;
            SetWorldScale(scale);
        }
        // One that moves in its own created hook is not complete yet: it is looked after in this step's next round.
        if (IsAwake && ActiveInTree != wasActive)
            RefreshTree();
        else if (parent.IsAwake)
            Session.WakeLater(this);
    }

    /// <summary>Keeps this object when the scene changes.</summary>
    public void KeepAcrossScenes() => SetParent(Session.Kept);

    private void Attach(Node child, int index)
    {
        child.Parent = this;
        children.Insert(index, child);
        child.MarkMoved();
        Session.TreeChanged();
    }

    // ---- Life

    /// <summary>Removes it with all below at the end of the step.</summary>
    public void Destroy() => Session.DestroyLater(this);

    public void Destroy(float afterSeconds) => Session.DestroyLater(this, afterSeconds);

    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        Parent?.children.Remove(this);
        Session.TreeChanged();
        DisableTree();
        MarkDestroyed();
    }

    public void DestroyChildren()
    {
        foreach (var child in children.ToArray())
            child.DestroyNow();
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var component in components.ToArray())
            Session.Finish(component);
        foreach (var child in children.ToArray())
            child.MarkDestroyed();
    }

    internal void Remove(Component component)
    {
        if (component.IsDestroyed)
            return;
        Session.SetLive(component, false);
        components.Remove(component);
        Session.Finish(component);
        Session.TreeChanged();
    }

    /// <summary>Brings a component in line with its switches.</summary>
    internal void Refresh(Component component)
    {
        if (!IsAwake || component.IsDestroyed)
            return;
        var activeNow = ActiveInTree;
        if (activeNow)
            Session.Create(component);
        Session.SetLive(component, activeNow && component.IsEnabled);
    }

    // Everything is created before anything is enabled, so that references can run both ways.
    private void RefreshTree()
    {
        if (ActiveInTree)
        {
            CreateTree();
            EnableTree();
        }
        else
        {
            DisableTree();
        }
    }

    // Hooks may move, remove or add objects: each round goes over what was there when it began.
    private void CreateTree()
    {
        foreach (var component in components.ToArray())
            Session.Create(component);
        foreach (var child in children.ToArray())
        {
            if (child.Parent == this && child.active && child.IsAwake && !child.IsDestroyed)
                child.CreateTree();
        }
    }

    private void EnableTree()
    {
        if (!ActiveInTree)
            return;
        foreach (var component in components.ToArray())
        {
            if (component.IsEnabled && component.IsCreated)
                Session.SetLive(component, ActiveInTree);
        }
        foreach (var child in children.ToArray())
        {
            if (child.Parent == this && child.IsAwake)
                child.EnableTree();
        }
    }

    private void DisableTree()
    {
        foreach (var component in components.ToArray())
            Session.SetLive(component, false);
        foreach (var child in children.ToArray())
            child.DisableTree();
    }

    public override string ToString() => Path;
}
