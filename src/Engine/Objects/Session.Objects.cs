using System.Runtime.InteropServices;

namespace Wumbles.Engine;

/// <summary>The object tree's part of a session: waking, stepping and destroying.</summary>
public sealed partial class Session
{
    private readonly StepList steps = new();
    private readonly StepList lateSteps = new();
    private readonly StepList fixedSteps = new();
    private readonly List<Component> unstarted = [];
    private readonly List<Node> asleep = [];
    private readonly List<object> doomed = [];
    private readonly List<(Node Node, double At)> doomedLater = [];

    /// <summary>The running scene. Replaced as a whole when the scene changes.</summary>
    public Node Scene { get; private set; } = null!;

    /// <summary>The root of all that stays when the scene changes.</summary>
    public Node Kept { get; private set; } = null!;

    /// <summary>Grows with every change of the tree, so that orders and lists can be kept until it does.</summary>
    public int TreeVersion { get; private set; }

    /// <summary>The first active component of this type in the scene or among what stays.</summary>
    public T? Find<T>() where T : class => Scene.GetBelow<T>() ?? Kept.GetBelow<T>();

    internal void TreeChanged() => TreeVersion++;

    internal void WakeLater(Node node) => asleep.Add(node);

    internal void DestroyLater(object thing) => doomed.Add(thing);

    internal void DestroyLater(Node node, float seconds) => doomedLater.Add((node, Clock.Now + seconds));

    internal void Create(Component component)
    {
        if (component.IsCreated || component.IsDestroyed)
            return;
        component.IsCreated = true;
        Call(component, static component => component.OnCreated());
    }

    /// <summary>Switches a component on or off, with its hooks and its place in the step lists.</summary>
    internal void SetLive(Component component, bool live)
    {
        if (component.IsLive == live || live && (component.IsDestroyed || !component.IsCreated))
            return;
        component.IsLive = live;
        if (component is Renderer or IPickable or Camera or Canvas)
            TreeChanged();
        if (live)
        {
            if (!component.HasStarted)
                unstarted.Add(component);
            else
                Enlist(component);
        }
        else
        {
            steps.Remove(component);
            lateSteps.Remove(component);
            fixedSteps.Remove(component);
            component.StopRoutines();
        }
        if (live)
            Call(component, static component => component.OnEnabled());
        else
            Call(component, static component => component.OnDisabled());
    }

    internal void Finish(Component component)
    {
        if (component.IsDestroyed)
            return;
        SetLive(component, false); // a neighbour's last hook may have switched it on again, or added it
        component.IsDestroyed = true;
        if (component is Camera camera)
            Unregister(camera);
        if (component.IsCreated)
            Call(component, static component => component.OnDestroyed());
    }

    /// <summary>An exception ends only the hook it came from.</summary>
    private static void Call(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, component.ToString());
        }
    }

    private void Enlist(Component component)
    {
        if (component.Hooks.HasFlag(ComponentHooks.Step))
            steps.Add(component);
        if (component.Hooks.HasFlag(ComponentHooks.LateStep))
            lateSteps.Add(component);
        if (component.Hooks.HasFlag(ComponentHooks.FixedStep))
            fixedSteps.Add(component);
    }

    private void WakeNew()
    {
        for (var i = 0; i < asleep.Count; i++)
            asleep[i].Wake();
        asleep.Clear();
    }

    private void StartNew()
    {
        WakeNew();
        // Started hooks may add more; those start in the same step.
        for (var i = 0; i < unstarted.Count; i++)
        {
            var component = unstarted[i];
            if (!component.IsLive || component.HasStarted)
                continue;
            component.HasStarted = true;
            Call(component, static component => component.OnStarted());
            if (component.IsLive)
                Enlist(component);
            WakeNew();
        }
        unstarted.Clear();
    }

    private void DestroyDoomed()
    {
        for (var i = doomedLater.Count - 1; i >= 0; i--)
        {
            if (doomedLater[i].At > Clock.Now)
                continue;
            doomed.Add(doomedLater[i].Node);
            doomedLater.RemoveAt(i);
        }
        for (var i = 0; i < doomed.Count; i++)
        {
            if (doomed[i] is Node node)
                node.DestroyNow();
            else if (doomed[i] is Component { IsDestroyed: false } component)
                component.DestroyNow();
        }
        doomed.Clear();
    }

    private static void RunSteps(StepList list, Action<Component> hook)
    {
        list.Begin();
        var components = CollectionsMarshal.AsSpan(list.Items);
        for (var i = 0; i < components.Length; i++)
        {
            if (components[i] is { IsLive: true } component)
                Call(component, hook);
        }
        list.End();
    }

    /// <summary>Components in the order they were enabled. Changes during a round count from the next one.</summary>
    private sealed class StepList
    {
        private readonly List<Component> added = [];
        private bool running;
        private bool gaps;

        public List<Component> Items { get; } = [];

        public void Add(Component component) => (running ? added : Items).Add(component);

        public void Remove(Component component)
        {
            if (component.Hooks == ComponentHooks.None)
                return;
            added.Remove(component);
            var index = Items.IndexOf(component);
            if (index < 0)
                return;
            if (running)
            {
                Items[index] = null!;
                gaps = true;
            }
            else
            {
                Items.RemoveAt(index);
            }
        }

        public void Begin() => running = true;

        public void End()
        {
            running = false;
            if (gaps)
                Items.RemoveAll(static component => component == null);
            gaps = false;
            Items.AddRange(added);
            added.Clear();
        }
    }
}
