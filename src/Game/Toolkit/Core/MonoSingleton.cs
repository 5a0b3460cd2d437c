namespace Utility;

/// <summary>A component of which one exists at a time and that is made when first asked for.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    private sealed class Slot
    {
        public T? Instance;
    }

    public static T Instance
    {
        get
        {
            var session = Session.Current;
            var slot = session.Get<Slot>();
            if (slot.Instance.Exists())
                return slot.Instance;
            if (session.Find<T>() is { } found)
                return slot.Instance = found;
            var node = session.Scene.Add(typeof(T).Name);
            node.Wake();
            return slot.Instance = node.Add(new T());
        }
    }

    protected override void OnCreated()
    {
        var slot = Session.Get<Slot>();
        if (slot.Instance.Exists() && slot.Instance != this)
        {
            Node.DestroyNow();
            return;
        }
        slot.Instance = (T)this;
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
