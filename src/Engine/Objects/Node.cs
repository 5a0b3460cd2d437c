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

    public Node Add(string name, Vector3 at = default)
    {
        var child = new Node(Session, name) { position = at };
        Attach(child);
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
        if (component is Camera camera)
            Session.Register(camera);
        if (component is Renderer)
            Session.TreeChanged();
        if (IsAwake)
            Refresh(component);
        return component;
    }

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
        parent.Attach(this);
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

    private void Attach(Node child)
    {
        child.Parent = this;
        children.Add(child);
        child.MarkMoved();
        Session.TreeChanged();
    }

    public override string ToString() => Path;
}
