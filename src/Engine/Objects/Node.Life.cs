namespace Wumbles.Engine;

/// <summary>Waking, switching on and off, and going.</summary>
public sealed partial class Node
{
    /// <summary>Runs the created hooks of everything below that is active, then the enabled hooks.</summary>
    public Node Wake()
    {
        if (IsDestroyed || Parent is { IsAwake: false } or { IsDestroyed: true })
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
}
