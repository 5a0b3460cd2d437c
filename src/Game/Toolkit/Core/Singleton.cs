namespace Utility;

/// <summary>A component that its scene places and of which one exists at a time: a second one removes itself.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    private sealed class Slot
    {
        public T? Instance;
    }

    /// <summary>The placed one, or null. Never creates it.</summary>
    public static T? Instance
    {
        get => Session.Current.Get<Slot>().Instance is { IsDestroyed: false } instance ? instance : null;
        private protected set => Session.Current.Get<Slot>().Instance = value;
    }

    protected override void OnCreated()
    {
        if (Instance is { } other && other != this)
        {
            Node.DestroyNow();
            return;
        }
        Session.Get<Slot>().Instance = (T)this;
        ValidAwake();
    }

    /// <summary>Runs once, when this one has become the instance.</summary>
    protected virtual void ValidAwake()
    {
    }

    protected override void OnDestroyed()
    {
        var slot = Session.Get<Slot>();
        if (slot.Instance == this)
            slot.Instance = null;
    }
}
