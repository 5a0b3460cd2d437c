namespace Wumbles.Engine;

/// <summary>
/// A behaviour on an object. Its life: created (its fields are set and its object has its place), enabled, started
/// (before its first step), stepped, disabled, destroyed.
/// </summary>
public abstract class Component
{
    private bool enabled = true;
    internal ComponentHooks Hooks;
    internal bool IsCreated;
    internal bool IsLive; // created, enabled, on an active object
    internal bool HasStarted;
    internal List<Routine>? Routines;

    /// <summary>The object this sits on.</summary>
    public Node Node { get; internal set; } = null!;

    public Session Session => Node.Session;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Off: no steps, no drawing, no touches.</summary>
    public bool IsEnabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Node != null)
                Node.Refresh(this);
        }
    }

    /// <summary>True while it takes part in the game: enabled, on an object that is active.</summary>
    public bool IsActiveAndEnabled => IsLive;

    /// <summary>Once, before anything else. The whole scene or template is built, so references can be followed.</summary>
    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    /// <summary>Once, before the first step, after everything around was created.</summary>
    protected internal virtual void OnStarted()
    {
    }

    protected internal virtual void OnStep()
    {
    }

    /// <summary>After all steps, routines and tweens: for what follows something that moved.</summary>
    protected internal virtual void OnLateStep()
    {
    }

    /// <summary>Together with physics, before <see cref="OnStep"/>.</summary>
    protected internal virtual void OnFixedStep()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    protected internal virtual void OnDestroyed()
    {
    }

    /// <summary>
    /// Runs a routine until it ends or this component is disabled or destroyed. Its first stretch runs inside this call.
    /// </summary>
    public Routine Run(IEnumerator<Wait?> routine) => Session.RunRoutine(this, routine);

    public void StopRoutines()
    {
        if (Routines == null)
            return;
        foreach (var routine in Routines.ToArray())
            routine.Stop();
    }

    /// <summary>Removes this component alone, at the end of the step.</summary>
    public void Destroy() => Session.DestroyLater(this);

    public void DestroyNow() => Node.Remove(this);

    public T? Get<T>() where T : class => Node.Get<T>();

    public override string ToString() => $"{GetType().Name} on {Node?.Path ?? "nothing"}";
}
